import type { Broadcast } from '@/core/events/broadcastOf'
import { forRun } from '@/core/storage/runMemory'

interface Change {
  fid: number | string
  sent_at?: number
}

/**
 * Broadcasts arrive late, twice or in the wrong order. Of those about one post, an older one is not heard once a newer
 * one was sent or heard: quick taps never make a like flicker.
 */
export function inOrder<Data extends Change>(broadcast: Broadcast<Data>): Broadcast<Data> {
  const clock = forRun(() => ({ last: 0, newest: new Map<string, number>() }))

  /** No two changes have the same time, and none goes back when the phone's clock does. */
  const now = () => {
    clock().last = Math.max(Date.now(), clock().last + 1)
    return clock().last
  }

  const takeNewest = (change: Data) => {
    const { newest, last } = clock()
    const { fid, sent_at = now() } = change
    if (sent_at < (newest.get(String(fid)) ?? 0)) return undefined
    newest.set(String(fid), sent_at)
    clock().last = Math.max(last, sent_at)
    return change
  }

  return {
    send: data => broadcast.send(takeNewest({ ...data, sent_at: now() }) as Data),
    hear: handler =>
      broadcast.hear(data => {
        if (takeNewest(data)) handler(data)
      }),
    read(payload) {
      const data = broadcast.read(payload)
      return data && takeNewest(data)
    },
  }
}
