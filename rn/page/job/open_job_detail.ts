import { pick } from 'es-toolkit'
import { toJson } from '@/core/host/Json'
import { type Opener, openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import type { JobCardRecord } from '@/page/job/JobCardRecord'
import { sanitizeJobSalaryForPreload } from '@/page/job/salaryTexts'

interface Opening {
  react_id: Opener
  value: JobCardRecord
  /** Goes before the fields of the job. */
  extraQuery?: object
  /** What its page is handed beside the query, such as the list around the job. */
  data?: object
}

const shownAtOnce = [
  'position',
  'province',
  'city',
  'type',
  'salary_share',
  'salary_info',
  'degree',
  'company',
  'worktime',
  'user',
  'judge',
  'id',
  'ejid',
  'is_hide_salary',
] as const

/** Opens a job, which shows at once what its card knew. */
export function open_job_detail({ react_id, value, extraQuery, data }: Opening) {
  const { ejid, traceid, id: jid, uid: u2, recid, degree: degree_str, worktime: work_time_str } = value
  const job = sanitizeJobSalaryForPreload({ ...pick(value, shownAtOnce), degree_str, work_time_str, jid })
  const query = { ejid, traceid, jid, u2, recid, withData: toJson({ job }), ...extraQuery }
  openSchemaThrottle(react_id, screenRoute('JobDetailMain', query), data)
}
