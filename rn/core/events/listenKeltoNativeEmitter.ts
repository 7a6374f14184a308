import { addBroadcastListener } from '@/core/events/addBroadcastListener'
import { formatData } from '@/core/events/formatData'

/** Hears a host event with its payload decoded. An event without such a text is the payload itself. */
export const listenKeltoNativeEmitter = <Payload extends object = Record<string, unknown>>(
  name: string,
  handler: (payload: Payload) => void,
) =>
  addBroadcastListener<string>(event => {
    const payload = typeof event.data === 'string' ? formatData(event.data) : event
    handler(payload as Payload)
  }, name)
