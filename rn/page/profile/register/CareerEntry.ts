import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { id, listOf, number, text } from '@/core/record/values'

/** What somebody enters of his job or his studies. */
export const careerEntry = record({
  company: text,
  cid: id,
  /** The words for the industry, and the codes of its levels. */
  profession: text,
  professionId: text,
  position: text,
  positionId: id,
  lv3_name: text,
  lv3_code: text,
  first_work_time: text,
  /** The names that he has kept although the server doubted them. */
  suspect_pass_list: listOf(text),
  /** What he has chosen himself: nothing guesses it any more. */
  ownChoices: listOf(text),

  school: text,
  department: text,
  degree: number,
  start_date: text,
  end_date: text,
})

export interface CareerEntry extends Shaped<typeof careerEntry> {}
