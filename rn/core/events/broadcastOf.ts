import { type BroadcastMessage, hearBroadcasts } from '@/core/events/hearBroadcasts'
import { sendNativeBroadcast } from '@/core/events/sendNativeBroadcast'
import type { Shape } from '@/core/record/Shape'

/** What open pages tell one another, web pages included. */
export interface Broadcast<Data> {
  send: (data: Data) => void
  /** Hears it from every sender, this page included. What it hears is shared: nobody changes it. Answers how to stop. */
  hear: (handler: (data: Data) => void) => () => void
  /** Its data out of a payload that another listener has decoded, or nothing when that is of another broadcast. */
  read: (payload: unknown) => Data | undefined
}

interface Address<Data> {
  /** A group of tags, or the event itself. */
  action?: string
  /** The event's name within its group. It alone decides: it is heard in whatever group it was sent. */
  tag?: string
  /** Some receivers ask who speaks: "rn". */
  from?: string
  /** Puts right what others send. What it refuses is not heard. */
  data?: Shape<Data>
}

/**
 * Declares a broadcast, once: `broadcastOf({ tag: 'feed_deleted', data: record({ fid: id }, 'fid') })`. Without a
 * description the data is heard as it came.
 */
export function broadcastOf<Data>({ action = 'broadcast_to_content', tag, from, data: shape }: Address<Data>) {
  const event: Broadcast<Data> = {
    send: data => sendNativeBroadcast('broadcast_to_webview', { action, from, data: tag ? { ...data, tag } : data }),

    hear: handler =>
      hearBroadcasts((message, sent) => {
        if (!tag && sent.action !== action) return
        const data = event.read(payloadOf(message, sent))
        if (data !== undefined) handler(data)
      }),

    read(payload) {
      if (tag && (payload as { tag?: unknown } | undefined)?.tag !== tag) return undefined
      return shape ? shape(payload) : (payload as Data)
    },
  }
  return event
}

/** Senders put the data into `data` as a record, as its JSON text or as a bare text, or write its fields beside it. */
function payloadOf(message: BroadcastMessage, { action, from, data, ...beside }: Readonly<Record<string, unknown>>) {
  const read: unknown = message.data ?? data
  if (read === undefined) return beside
  return read && typeof read === 'object' && !Array.isArray(read) ? { ...beside, ...read } : read
}

/** Hears several, and stops them together. */
export const hearAll =
  (...stops: (() => void)[]) =>
  () => {
    for (const stop of stops) stop()
  }
