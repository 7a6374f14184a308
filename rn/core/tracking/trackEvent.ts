import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'

/** One tracking record, handed to the host at once. Nobody waits for it. */
export const trackEvent = (event: string, params: object = {}) =>
  KeltoNative.log_v2_track_event?.(event, toJson(params))
