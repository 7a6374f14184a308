import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import { withoutCredentials } from '@/core/request/withoutCredentials'

/** One tracking record, handed to the host at once. Nobody waits for it, and it never fails to its sender. */
export function trackEvent(event: string, params?: object | null) {
  const send = KeltoNative.log_v2_track_event
  if (!send) return
  try {
    send(event, withoutCredentials(toJson(params ?? {})))
  } catch {
    // Fields that cannot be written as text, such as records that hold themselves.
  }
}
