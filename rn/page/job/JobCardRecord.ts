import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, id, listOf, number, text } from '@/core/record/values'

export const jobCardRecord = record({
  id: number,
  /** Names the job in requests. */
  ejid: text,
  /** Who put it up. */
  uid: id,
  /** Of a headhunter's job there is none. */
  cid: id,
  clogo: text,
  company: text,
  company_stage: text,
  company_scale: text,
  position: text,
  province: text,
  city: text,
  degree: text,
  worktime: text,
  degree_str: text,
  work_time_str: text,
  type: number,
  /** How the review stands. */
  judge: number,
  /** 1 open, 2 closed. */
  status: number,
  /** 1 once the member has sent a resume. */
  deliver_status: number,
  /** 1 when the member may send another one. */
  can_repet_send: number,
  salary_str: text,
  salary_info: text,
  /** How many months are paid a year. */
  salary_share: number,
  /** 1 when the salary is to be talked about. */
  is_hide_salary: number,
  recid: text,
  traceid: text,
  share_url: text,
  is_new_job: flag,
  stags_list: listOf(record({})),
  user: record({ avatar: text, name: text }),
})

/** A job as the cards of lists draw it. */
export interface JobCardRecord extends Shaped<typeof jobCardRecord> {}
