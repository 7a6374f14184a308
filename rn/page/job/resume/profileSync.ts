import { readAs, record } from '@/core/record/record'
import { flag, number, text } from '@/core/record/values'
import { kt_get, kt_post } from '@/core/request/kt_get'

const popup = record({ show: flag, sync_id: text, expire_ts: number, reason: text })

/** An offer to bring what a resume says into the profile. */
export interface ResumeProfileSyncPopup {
  show: boolean
  sync_id: string
  /** When it runs out. */
  expire_ts: number
  reason: string
}

export const getResumeProfileSyncPopup = (): Promise<ResumeProfileSyncPopup> =>
  kt_get('job/v3/resume_profile_sync/popup')
    .then(readAs(popup))
    .then(
      ({ show, sync_id = '', expire_ts = 0, reason = '' }) => ({ show: Boolean(show), sync_id, expire_ts, reason }),
      () => ({ show: false, sync_id: '', expire_ts: 0, reason: 'request_failed' }),
    )

/** Takes the offer, or refuses it. */
export const operateResumeProfileSync = (action: string, sync_id: string) =>
  kt_post('job/v3/resume_profile_sync/operate', { action, sync_id })

/** How much there is to bring over, by the part of the profile. */
export const getResumeProfileSyncModuleCounts = (sync_id: string): Promise<Record<string, unknown>> =>
  kt_get('job/v3/resume_profile_sync/module_counts', { sync_id }).catch(() => ({}))
