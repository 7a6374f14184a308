import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, id, listOf, number, text } from '@/core/record/values'
import { contactCardData } from '@/page/record/person/ContactCardData'

/** The states by which orders are listed. */
export enum DealStatus {
  all = -1,
  inProgress = 2,
  completed = 3,
  closed = 4,
}

const job = record({ position: text, company: text, salary_str: text, city: text })
const school = record({ school: text, major: text, degree_str: text })
const work = record({ company: text, position: text })

export interface DealJob extends Shaped<typeof job> {}
export interface DealSchool extends Shaped<typeof school> {}
export interface DealWork extends Shaped<typeof work> {}

export const jobPushDeal = record(
  {
    id,
    user: contactCardData,
    edu_exp_list: listOf(school),
    work_exp_list: listOf(work),
    job_info: job,
    ejid: text,
    /** Who refers the member, and who advises him. 0 for nobody. */
    uid2: number,
    expert_uid: number,

    // How an order stands: the fields are ours until the server's own are known.
    status: number,
    status_text: text,
    is_suspended: flag,
    /** The job hardly suits the member, who is asked whether to go on. */
    is_low_match: flag,
  },
  'id',
)

/** The member pays somebody of the hiring company to be referred to a job. */
export interface JobPushDeal extends Shaped<typeof jobPushDeal> {}

export const isInProgress = ({ status }: Pick<JobPushDeal, 'status'>) => status === DealStatus.inProgress

/** Who has somebody at work for him says why he wants the money back. */
export const hasStaff = ({ uid2 = 0, expert_uid = 0 }: Pick<JobPushDeal, 'uid2' | 'expert_uid'>) =>
  uid2 > 0 || expert_uid > 0

type Standing = Pick<JobPushDeal, 'status' | 'status_text' | 'is_suspended'>

export const statusText = ({ status, status_text, is_suspended }: Standing) =>
  status_text || (isInProgress({ status }) && is_suspended ? '已暂停' : statusNames[status ?? 0]) || ''

const statusNames: Partial<Record<number, string>> = { 2: '进行中', 3: '已完成', 4: '已关闭' }
