/*
 * Checks the rules by which a job card is worded and opened: salary texts, the status shown to
 * owner and seeker, the query for the detail page, and applications reported by a web page. The
 * first three tests call plain functions, while the last two need an open page and its host.
 */
import { openPage } from '@test/openPage'
import { expect, test } from 'vitest'
import { readJson } from '@/core/host/Json'
import { followJobs } from '@/page/job/card/followJobs'
import type { JobCardRecord } from '@/page/job/JobCardRecord'
import { formatSalary, getJobStatus } from '@/page/job/jobStatus'
import { open_job_detail } from '@/page/job/open_job_detail'
import { getJobSalaryText } from '@/page/job/salaryTexts'

// The hiding flag wins over a given salary, and a share of 12 adds nothing where 13 adds ·13薪.
test.each<[JobCardRecord, string]>([
  [{ is_hide_salary: 1, salary_str: '20k-30k' }, '薪资面议'],
  [{ salary_info: '20k-30k/月', salary_share: 12 }, '20k-30k'],
  [{ salary_str: '20k-30k/月', salary_share: 13 }, '20k-30k·13薪'],
])('the salary of %j reads %s', (job, text) => {
  expect(getJobSalaryText(job)).toBe(text)
})

// 8900 is cut down to 8, not rounded to 9, so both ends of the second range are equal and merge
// into a single 8k.
test('a range of salaries is told in whole thousands', () => {
  expect([formatSalary(15_000, 20_000, 14), formatSalary(8000, 8900)]).toEqual(['15k-20k·14薪', '8k'])
})

// The first row has judge 0 and is closed all the same, because status is looked at before judge.
// In the last row can_repet_send undoes the delivered state.
test.each<[JobCardRecord, isOwner: boolean, string]>([
  [{ status: 2, judge: 0 }, true, 'closed'],
  [{ status: 1, judge: 0 }, true, 'in_censor'],
  [{ status: 1, judge: 5 }, true, 'not_verify'],
  [{ status: 1, judge: 3 }, true, 'normal'],
  [{ deliver_status: 1 }, false, 'delivered'],
  [{ deliver_status: 1, can_repet_send: 1 }, false, 'not_deliver'],
])('%j stands, for its owner %s, as %s', (job, isOwner, status) => {
  expect(getJobStatus(job, isOwner)).toBe(status)
})

test('a job opens with what its card knew, but for a salary that may be hidden', async () => {
  const { host, react_id } = await openPage('CoreChecks')
  const value = { id: 7, ejid: 'e7', uid: 3, position: '架构师', degree: '本科', salary_info: '20k' }
  open_job_detail({ react_id, value, extraQuery: { fr: 'list' } })
  await expect.poll(() => host.pages.front?.target).toBe('JobDetailMain')
  // withData is JSON text, so it is taken out and compared once parsed.
  const { withData, ...query } = host.pages.front?.req.query ?? {}
  expect(query).toMatchObject({ ejid: 'e7', jid: '7', u2: '3', fr: 'list' })
  expect(readJson(withData as string, {})).toEqual({
    job: {
      id: 7,
      jid: 7,
      ejid: 'e7',
      position: '架构师',
      degree: '本科',
      degree_str: '本科',
      salary_info: '',
      salary_str: '',
      salary_share: 0,
    },
  })
})

test('a resume that a web page has sent is known to lists that open later', async () => {
  const { host } = await openPage(null)
  const stop = followJobs(() => {})
  // One follower has to be listening when the message arrives; it stops before the second one
  // starts, which must still learn of job-5.
  host.raise('action.to.webview', { action: 'delivered_resume', data: ['job-5'] })
  stop()
  const jobs: JobCardRecord[] = [{ ejid: 'job-5' }, { ejid: 'job-6' }]
  followJobs(apply => apply(jobs))()
  expect(jobs.map(job => getJobStatus(job))).toEqual(['delivered', 'not_deliver'])
})
