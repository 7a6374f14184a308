import type { Broadcast } from '@/core/events/broadcastOf'
import { forRun } from '@/core/storage/runMemory'

interface Change {
  fid: number | string
  sent_at?: number
}

interface OrderedBroadcast<Data> extends Broadcast<Data> {
  /** What was sent or heard last of a post, if it was since the given time. */
  newsOf: (fid: Change['fid'], since: number) => Data | undefined
}

/**
 * Broadcasts arrive late, twice or in the wrong order. Of those about one post, an older one is not heard once a newer
 * one was sent or heard: quick taps never make a like flicker.
 */
export function inOrder<Data extends Change>(broadcast: Broadcast<Data>): OrderedBroadcast<Data> {
  const memory = forRun(() => ({ lastTime: 0, newest: new Map<string, Data>() }))

  /** No two changes have the same time, and none goes back when the phone's clock does. */
  const now = () => {
    memory().lastTime = Math.max(Date.now(), memory().lastTime + 1)
    return memory().lastTime
  }

  const takeNewest = (change: Data) => {
    const { newest, lastTime } = memory()
    const { fid, sent_at = now() } = change
    if (sent_at < (newest.get(String(fid))?.sent_at ?? 0)) return undefined
    newest.set(String(fid), { ...change, sent_at })
    memory().lastTime = Math.max(lastTime, sent_at)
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
    newsOf(fid, since) {
      const change = memory().newest.get(String(fid))
      return (change?.sent_at ?? 0) >= since ? change : undefined
    },
  }
}
