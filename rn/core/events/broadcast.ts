import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'

export interface BroadcastOptions {
  evtName?: string
  action?: string
  from?: string
}

/** Tells every open page, web pages included, what has changed. */
export function broadcast(
  data: unknown,
  { evtName = 'broadcast_to_webview', action = 'broadcast_to_content', from = 'rn' }: BroadcastOptions = {},
) {
  const message = { action, from, data: typeof data === 'object' ? toJson(data) : data }
  KeltoNative.send_broadcast?.(evtName, toJson(message))
}
