import { omit } from 'es-toolkit'
import { golden, type SubmitType } from '@/page/recruit/publish/data/formFields'
import type { JobParams } from '@/page/recruit/publish/data/jobParams'

/** A new position, or one that is there. */
export type FormType = 'publish' | 'edit'

interface Way {
  formType: FormType
  submitType: SubmitType
  /** Where the form was opened, and by what. */
  fr?: string
  source?: string
}

const amount = (thousands?: number) => (thousands ? Math.round(thousands * 1000) : '')

/** The form holds thousands, the server full amounts. */
export const formSalayData = (amount?: number) => (amount ? amount / 1000 : undefined)

/** The position as the server takes it. */
export function formatDataForSave(params: JobParams, { formType, submitType, fr = 'publish_v2', source }: Way) {
  const { position_type: levels, position_keyword: keywords = '', gold_select, salary_min, salary_max } = params
  return {
    ...omit(params, ['has_golden_job', 'gold_select', 'golden_job_unused', 'position_keyword']),
    salary_min: amount(salary_min),
    salary_max: amount(salary_max),
    form_type: formType,
    golden_tag: Number(gold_select === golden),
    position_type: typeof levels === 'object' ? Object.values(levels).join(',') : levels,
    // What a recommended position brings is joined as it is shown.
    position_key: typeof keywords === 'string' ? keywords.replaceAll('、', ',') : keywords.join(','),
    ...(submitType === 'publish' && fr === 'contact_recommend_talent_list' && { source }),
  }
}
