import { addBroadcastListener } from '@/core/events/addBroadcastListener'
import { BroadcastEvent_ToWebview } from '@/core/events/eventNames'
import { readRecord } from '@/core/events/formatData'
import { getBroadcastData } from '@/core/events/getBroadcastData'
import { KeltoLiteEmitter } from '@/core/events/KeltoLiteEmitter'
import { shareSubscription } from '@/core/events/shareSubscription'

const onMessage = '__onMessage__'

/** Hands a broadcast on to whoever listens through `addCallback`. */
export const decodeBroadcast = (event: { data?: unknown }) => KeltoLiteEmitter.emit(onMessage, readRecord(event.data))

const sources = new Map<string, ReturnType<typeof shareSubscription>>()

/** Lets `addCallback` hear the event. However many pages ask for it, each broadcast is handed on once. */
export function setupGlobalEmitter(name: string = BroadcastEvent_ToWebview) {
  const subscribe = sources.get(name) ?? shareSubscription(() => addBroadcastListener(decodeBroadcast, name))
  sources.set(name, subscribe)
  return subscribe()
}

/** Hears what the broadcasts with this tag carry, once `setupGlobalEmitter` has been called. */
export function addCallback(
  tag: string,
  callback: (data: Record<string, unknown>) => void,
  action = 'broadcast_to_webview',
) {
  const hear = (message: unknown) => {
    const data = getBroadcastData({ data: message }, tag, action)
    if (data) callback(data)
  }
  KeltoLiteEmitter.on(onMessage, hear)
  return { remove: () => KeltoLiteEmitter.off(onMessage, hear) }
}
