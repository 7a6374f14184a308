/*
 * Makes three decisions on a resume with one helper; they share an address and differ in field and
 * `ptype`.
 */
import type { WebButton, WebPages } from './WebButton'

const decide = (text: string, ptype: number, field: string): WebButton => ({
  text,
  // The field's name becomes the key, as in `&mark_not_fit=1`.
  ask: ({ uid = '', ejid = '' }) => `sdk/jobs/jobs_resume_process?uid2=${uid}&ejid=${ejid}&${field}=1`,
  tell: ({ uid, ejid }) => ({ action: 'broadcast_process_resume_detail', data: { uid, ejid, ptype } }),
})

const pages: WebPages = {
  'jobs/resume': [
    decide('通过初筛', 1, 'pass_primary_filter'),
    decide('不合适', 2, 'mark_not_fit'),
    decide('恢复初筛', 3, 'recover_pass_filter'),
  ],
}

export default pages
