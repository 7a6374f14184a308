import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { asItCame, filledText, flag, id, idIfAny, listOf, number, present, text } from '@/core/record/values'

export const jobCardRecord = record({
  id: number,
  /** Names the job in requests. */
  ejid: filledText,
  /** Who put it up. */
  uid: id,
  /** Of a headhunter's job there is none. */
  cid: idIfAny,
  clogo: text,
  company: text,
  company_stage: text,
  company_scale: text,
  position: text,
  /** Both once more, with the words of a search marked. */
  render_position: text,
  render_company: text,
  province: text,
  city: text,
  degree: text,
  worktime: text,
  /** The same in words. */
  degree_str: filledText,
  work_time_str: filledText,
  type: number,
  /** How the review stands. */
  judge: asItCame<number | string>(),
  /** 1 open, 2 closed. For the owner only a number counts. */
  status: asItCame<number | string>(),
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
  stags_list: listOf(present<unknown>()),
  /** Those who help to fill it. */
  job_referral_agents: record({ agents: record({ total_cnt: number }) }),
  /** What a headhunter's job has. */
  hunter_corner: asItCame<unknown>(),
  similar_job: asItCame<unknown>(),
  user: record({
    avatar: text,
    name: text,
    company: text,
    position: text,
    judge: id,
    position_judge: id,
    creator_login_time: text,
  }),
  /** Who recommends the job, and with what words. */
  rec_user: record({ avatar: text }),
  rec_text: text,
  /** A paid place at the top, and where its views and taps are counted. */
  super_exposure_info: record({ is_super_exposure: flag, show_ping: text, click_ping: text }),
  /** The same of an invitation's job. */
  is_super_exposure: flag,
  click_ping: text,
  /** The words of a ranking on which the company stands. */
  billboard_feed_text: text,
  /** 1 for a job that the platform has picked. */
  golden_tag: number,
  description: text,
  config: record({ click_pings: listOf(text) }),
  common: record({ action_bar: record({ collection_pings: listOf(text) }) }),
  /** The member has read it. */
  isSeen: flag,
  /** The member does not want it: it draws nothing. */
  hidden: flag,
  /** Whether a search among the company's jobs may show it: 0 where it may. */
  not_view: number,
  /** The company has pinned it. */
  isstick: flag,
  /** Its number, where `id` is that of the invitation that brought it. */
  jid: number,
  /** When what became of the member's resume was last told, and whether that is news. */
  time: text,
  isNew: flag,
  /** When it was pushed to a subscriber, and whether that is news. */
  job_push_desc: text,
  new_green_state: number,
  /** When its recruiter was last here. */
  active_state: text,
})

/** A job as the cards of lists draw it. */
export interface JobCardRecord extends Shaped<typeof jobCardRecord> {}
