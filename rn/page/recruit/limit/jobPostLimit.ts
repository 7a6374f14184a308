import type { PageContextValue } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { number, text } from '@/core/record/values'

export const jobLimitNotice = record({
  limited: number,
  show_popup: number,
  limit_type: text,
  popup_title: text,
  title: text,
  popup_sub_title: text,
  sub_title: text,
  deadline_text: text,
  deadline_date: text,
  cancel_text: text,
  confirm_text: text,
  jump_url: text,
  jump_title: text,
  fr: text,
  frequency_key: text,
})
/** Why no more positions can be published, or that some will be taken down. */
export interface JobLimitNotice extends Shaped<typeof jobLimitNotice> {}

export interface NoticeOptions {
  eventName?: string
  /** The caller's records. Without it nothing is recorded. */
  dot?: (event_name: string, fields: object) => void
  sourcePage?: string
  ejid?: string
  context?: PageContextValue
  onCancel?: () => void
  onConfirm?: () => void
}

/** Whether the take-down notice is shown. Still to be built. */
export const showJobHoldNoticeDialog = (_reply: unknown = {}, _options: NoticeOptions = {}): boolean => false

/** Whether the notice of the publish limit is shown. Still to be built. */
export const showJobPostLimitDialog = (_reply: unknown = {}, _options: NoticeOptions = {}): boolean => false

/** The notice of the publish limit that a reply carries, if any. */
export const getJobPostLimit = (reply: unknown): JobLimitNotice | undefined => {
  const notice = record({ job_post_limit: jobLimitNotice })(reply)?.job_post_limit
  return notice?.limited === 1 ? notice : undefined
}
