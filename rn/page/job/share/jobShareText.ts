import { AppConfig } from '@/core/config/AppConfig'
import { appendParams } from '@/core/util/urls'
import type { JobCardRecord } from '@/page/job/JobCardRecord'
import { getJobSalaryText } from '@/page/job/salaryTexts'

const salaryWords = (job: JobCardRecord, salary: string) =>
  job.is_hide_salary || !salary ? '薪资面议' : `薪资${salary}`

/** What a shared link says of a job. */
export function jobShareText(job: JobCardRecord) {
  const { company = '', position = '', salary_str, ejid } = job
  const title = `${company}正在寻找${position}`
  return {
    title,
    desc: `${title}，${salaryWords(job, salary_str || getJobSalaryText(job))} ，快来看看吧`,
    url: appendParams(`${AppConfig.public_web}jobs/job_detail`, { ejid, fr: 'kelto-job-share' }),
  }
}

/** The same as whoever put up the job would say it in a chat. */
export const jobChatText = (job: JobCardRecord) =>
  `${job.user?.company || job.company || ''}正在寻找${job.position ?? ''}，${salaryWords(job, getJobSalaryText(job))}，快来看看吧`
