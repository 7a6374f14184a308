import { choice } from '@/core/member/professionPath'
import { record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { asItCame, filledText, flag, id, listOf, number, text, textIfAny } from '@/core/record/values'

/** Skills come as a list, or as a text with commas. */
export const tagNames = (value: unknown) =>
  typeof value === 'string' ? value.split(',').filter(Boolean) : names(value)
const names = listOf(filledText)

/** What a field check answers of a value: refused when it is there and nothing, also as null or "". */
const checked = asItCame<unknown>()

/** Where there is no month, 0 comes, or a date of zeros. */
export const month: Shape<string> = value => {
  const read = text(value)
  return read?.startsWith('0') ? '' : read
}

/** What jobs and studies have in common. */
export const experienceFields = {
  id,
  /** Months such as "2019-3" or "2019-03". */
  start_date: month,
  /** "至今" for what goes on. */
  end_date: month,
  department: text,
  description: text,
  tags: tagNames,
  /** 1 for the one that the member's card shows. */
  cur: number,
  /** How the verification stands: 0 for none, 1 for verified. */
  judge: number,
  status: number,
  profession: choice,
  major: choice,
  major2: choice,
  /** Values that the server holds for review. */
  sus_department: textIfAny,
  sus_description: textIfAny,
  /** How often a value has failed the review. */
  sensor_times: number,
  refill_department: flag,
  refill_desc: flag,
}

const workExp = record({
  ...experienceFields,
  company: text,
  cid: id,
  position: text,
  /** 1 for who works alone. */
  freelance: number,
  profession2: choice,
  subMajors: listOf(record({ tag_name: text, mj_code: text })),
  hasSubMajor: flag,
  /** The category of the position. */
  lv3_code: text,
  lv3_name: text,
  clogo: text,
  company_info: record({ logo: text }),
  sus_company: textIfAny,
  sus_position: textIfAny,
  refill_company: flag,
  refill_position: flag,
  company_ret: checked,
  position_ret: checked,
  work_department_ret: checked,
  work_desc_ret: checked,
  isSceneNew: flag,
})

/** One job of a member. It is new while its id is missing or not above 0. */
export interface WorkExp extends Shaped<typeof workExp> {}

export const readWorkExp = workExp
