/*
 * A position recommended by the server is turned into form values and offered in a dialog. The
 * values reach the store only when the member presses the second button.
 */
import { showDialog } from '@/core/message/showDialog'
import { formSalayData } from '@/page/recruit/publish/data/formatDataForSave'
import { type JobParams, jobParams } from '@/page/recruit/publish/data/jobParams'
import type { PublishStore } from '@/page/recruit/publish/data/PublishStore'
import type { OfferTexts, RecommendedJob } from '@/page/recruit/publish/data/publishApi'

/** What the form takes from a position that the server recommends. */
export function dealRecommendJobInfo(job: RecommendedJob = {}): JobParams {
  // Without this, the salary and keyword keys below would exist even for an empty job, and
  // fillRecommendModal, which counts keys, would offer nothing as something.
  if (Object.keys(job).length === 0) return {}
  const { position_keywords: words, salary_min, salary_max, ...fields } = job
  // "双休,餐补" becomes "双休、餐补"; words that start with a comma stay as they are.
  const isList = words?.includes(',') && !words.startsWith(',')
  return {
    ...jobParams(fields),
    salary_min: formSalayData(salary_min),
    salary_max: formSalayData(salary_max),
    position_keyword: isList ? words?.replaceAll(',', '、') : words,
  }
}

/** Offers to fill in a whole position, and says whether it did. */
export function fillRecommendModal(store: PublishStore, values: JobParams, texts: OfferTexts = {}) {
  const { formType, preCheckError, dot } = store
  // Values without texts, or texts without values, open no dialog.
  const isEmpty = [values, texts].some(given => Object.keys(given).length === 0)
  if (formType === 'edit' || preCheckError || isEmpty) return false
  const { tip_text, no_button_text, yes_button_text } = texts
  const fill = () => {
    dot('publish_job_form.one_click_fill.click', { type: 2 })
    store.set(values)
  }
  const buttons = [
    { text: no_button_text || '不需要', onPress: () => dot('publish_job_form.not_needed.click') },
    { text: yes_button_text || '一键填写', onPress: fill },
  ]
  dot('publish_job_form.quick_pub.show')
  showDialog(tip_text || '是否填入推荐的职位？', '', buttons, true)
  return true
}
