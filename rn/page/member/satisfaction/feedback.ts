import { AppConfig } from '@/core/config/AppConfig'
import { kt_get } from '@/core/request/kt_get'
import { ping_by_key } from '@/core/tracking/ping'

export interface Feedback {
  satisfaction_key: string
  /** Where the member is asked. */
  fr: string
  /** Names the records. Without it there are none. */
  event_name?: string
  ping_params?: object
}

/** 1 is content, 0 is not, and -1 does not want to say. */
export const submitFeedback = (chosen: -1 | 0 | 1, satisfaction_key: string) =>
  kt_get('sdk/member/satisfaction/insert', { chosen, satisfaction_key }, AppConfig.node)

export function feedbackPing({ satisfaction_key, fr, event_name, ping_params }: Feedback, action: string) {
  if (!event_name) return
  const asked = { target_type: 'search_feedback_card', action, render_project: 'rn', satisfaction_key, fr }
  ping_by_key(event_name, { ...asked, ...ping_params })
}
