import { isPlainObject } from 'es-toolkit'
import type { JobCardRecord } from '@/page/job/JobCardRecord'

const usualMonths = 12

export function getJobSalaryText(job: JobCardRecord, separator = '·') {
  if (job.is_hide_salary) return '薪资面议'
  const { salary_str, salary_info, salary_share = 0 } = job
  const salary = (salary_str || salary_info || '').replace('/月', '')
  return salary_share > usualMonths ? `${salary}${separator}${salary_share}薪` : salary
}

/** A job that is shown before it has loaded. Its salary is, when the record says whether it may be. */
export function sanitizeJobSalaryForPreload<Job extends JobCardRecord>(job = {} as Job): Job {
  if (!isPlainObject(job) || job.is_hide_salary === 0 || job.is_hide_salary === 1) return job
  return { ...job, salary_info: '', salary_str: '', salary_share: 0 }
}

/** A salary as it came, with how many months are paid a year, whatever their number. */
export const formatSalary = (salary = '', share = 0) => (share > 0 ? `${salary}·${share}薪` : salary)
