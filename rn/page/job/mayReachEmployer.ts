import { AppConfig } from '@/core/config/AppConfig'
import { getMyInfoPromise } from '@/core/member/getMyInfoPromise'
import { worksAt } from '@/core/member/worksAt'
import { isAgreed } from '@/core/message/showDialog'
import { readAs, record } from '@/core/record/record'
import { kel_get } from '@/core/request/kel_get'
import { isLoginExpired } from '@/core/request/loginExpired'
import type { RequestError } from '@/core/request/RequestError'
import { type JobCardRecord, jobCardRecord } from '@/page/job/JobCardRecord'

export const getJob = (ejid: string) =>
  kel_get('sdk/jobs/get_job_detail', { ejid }, AppConfig.node, { outlivesPage: true })
    .then(readAs(record({ job: jobCardRecord })))
    .then(({ job = {} }) => job)

/** Not every page knows more of the job than its number. Answers nothing after an expired login. */
const employerOf = async (job: JobCardRecord): Promise<JobCardRecord | undefined> =>
  job.company
    ? job
    : getJob(job.ejid ?? '').catch(({ err_code }: RequestError) => (isLoginExpired(err_code) ? undefined : {}))

/**
 * One tap must not tell the own company that the member looks for work. `deed` is what the employer would notice; whoever
 * cannot be told apart from the own company is asked about too.
 */
export async function mayReachEmployer(job: JobCardRecord, deed: string) {
  const [member, employer] = await Promise.all([getMyInfoPromise('mayReachEmployer'), employerOf(job)])
  // The way to the login is open by then: a question over it would lead nowhere.
  if (!employer) return false
  const { company, cid } = employer
  if (!member || (company && !worksAt(member, { company, cid }))) return true
  const question = company ? `「${company}」是你现在的公司，确定${deed}吗？` : `没有查到招聘的公司，确定${deed}吗？`
  return isAgreed('', question)
}
