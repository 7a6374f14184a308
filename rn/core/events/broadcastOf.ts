import { hearBroadcasts } from '@/core/events/hearBroadcasts'
import { asText, sendNativeBroadcast } from '@/core/events/sendNativeBroadcast'
import type { Shape } from '@/core/record/Shape'

/** What open pages tell one another, web pages included. */
export interface Broadcast<Data> {
  send: (data: Data) => void
  /** Hears it from every sender, this page included. What it hears is shared: nobody changes it. Answers how to stop. */
  hear: (handler: (data: Data) => void) => () => void
  /** Its data out of a message that another listener has decoded, or nothing when that is another broadcast. */
  read: (payload: unknown, sentAs?: string) => Data | undefined
}

interface Address<Data> {
  /** A group of tags, or the event itself. */
  action?: string
  /** The event's name within its group. It alone decides: it is heard in whatever group it was sent. */
  tag?: string
  /** Some receivers ask who speaks: "rn". */
  from?: string
  /** The data travels as its JSON text: some web pages read no other form. */
  packed?: boolean
  /** Puts right what others send. What it refuses is not heard. */
  data?: Shape<Data>
}

/**
 * Declares a broadcast, once: `broadcastOf({ tag: 'feed_deleted', data: record({ fid: id }, 'fid') })`. Without a
 * description the data is heard as it came.
 */
export function broadcastOf<Data>({ action = 'broadcast_to_content', tag, from, packed, data: shape }: Address<Data>) {
  const event: Broadcast<Data> = {
    send(data) {
      const told = tag ? { ...data, tag } : data
      sendNativeBroadcast('broadcast_to_webview', { action, from, data: packed ? asText(told) : told })
    },

    hear: handler =>
      hearBroadcasts((_message, { action }, payload) => {
        const data = event.read(payload, action as string)
        if (data !== undefined) handler(data)
      }),

    read(payload = {}, sentAs) {
      const isMeant = tag ? (payload as { tag?: unknown } | null)?.tag === tag : sentAs === action
      if (!isMeant) return undefined
      return shape ? shape(payload) : (payload as Data)
    },
  }
  return event
}

/** Hears several, and stops them together. */
export const hearAll =
  (...stops: (() => void)[]) =>
  () => {
    for (const stop of stops) stop()
  }
