import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { asItCame, id, number, text } from '@/core/record/values'

/** Each reply names its fields in its own way, and none has all. */
const fields = record({
  webcid: id,
  name: text,
  /** As it is registered. */
  stdname: text,
  cname: text,
  title: text,
  clogo: text,
  logo: text,
  icon_url: text,

  stage: text,
  people: text,
  industry: text,
  honor: text,
  /** A number, often as text: its form is shown. */
  influence: asItCame<number | string>(),

  /** Open positions. */
  job_count: number,
  jobs_cnt: number,
  job_cnt: number,
  /** Members who work there, and those who follow it. */
  user_cnt: number,
  fans_cnt: number,
  asking_count: number,
  review_count: number,
  /** 1 when the member follows it. */
  concern_status: number,
})

/** A company as cards, headers and lists show it. */
export interface CompanyCardRecord extends Shaped<typeof fields> {}

export const companyCardRecord = fields
