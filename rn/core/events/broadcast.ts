import { asText, sendNativeBroadcast } from '@/core/events/sendNativeBroadcast'

interface BroadcastOptions {
  evtName?: string
  action?: string
  from?: string
}

/** Tells every open page, web pages included, what has changed. */
export const broadcast = (
  data: unknown,
  { evtName = 'broadcast_to_webview', action = 'broadcast_to_content', from = 'rn' }: BroadcastOptions = {},
) => sendNativeBroadcast(evtName, { action, from, data: asText(data) })
