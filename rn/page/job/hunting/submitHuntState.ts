import { showProgressWithDefaultTips } from '@/core/message/progress'
import { toast as showToast } from '@/core/message/toast'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { saveHuntState } from '@/page/job/huntingPreferenceApi'
import type { JobPing } from '@/page/job/jobPing'

interface Submission {
  context?: object
  hunt_state: number
  /** The state in words. */
  name?: string
  toast?: string
  callback?: () => void
  ping: JobPing
}

/** Changes how open the member is for other work, and nothing else of the preference. */
export async function submitHuntState({ hunt_state, name, toast, callback, ping }: Submission) {
  try {
    await showProgressWithDefaultTips(saveHuntState({ id: hunt_state, value: name }))
  } catch (error) {
    return toast_error_handler(error)
  }
  if (toast) showToast(toast)
  callback?.()
  ping('jobs_accept_talk_finish_dialog_change_state', { newState: hunt_state })
}
