import { KeltoNative } from '@/core/host/KeltoNative'
import { kel_get } from '@/core/request/kel_get'

/** What is new of this kind, such as "v2_job_push_state", has been seen. The host asks for its counts anew. */
export const clearDot = (type: string) =>
  kel_get('job/v3/job_sub/clean_red_dot', { type }).then(
    () => KeltoNative.syncBadgeModel?.(),
    () => undefined,
  )
