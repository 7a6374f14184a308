import type { Broadcast } from '@/core/events/broadcastOf'
import { forRun } from '@/core/storage/runMemory'

type Id = number | string

interface Sent {
  sent_at?: number
}

interface OrderedBroadcast<Data> extends Broadcast<Data> {
  /** What was sent or heard last of a record, if it was since the given time. */
  newsOf: (id: Id, since: number) => Data | undefined
  /** The same news came by another way: it counts as heard now. */
  note: (data: Data) => void
}

/**
 * Broadcasts arrive late, twice or in the wrong order. Of those about one record, which the named field tells, an older
 * one is not heard once a newer one was sent or heard: quick taps never make a state flicker.
 */
export function inOrder<Data extends object>(
  field: keyof Data & string,
  broadcast: Broadcast<Data>,
): OrderedBroadcast<Data> {
  const memory = forRun(() => ({ lastTime: 0, newest: new Map<string, Data & Sent>() }))

  /** No two changes have the same time, and none goes back when the phone's clock does. */
  const now = () => {
    memory().lastTime = Math.max(Date.now(), memory().lastTime + 1)
    return memory().lastTime
  }

  const takeNewest = (change: Data & Sent) => {
    const { newest, lastTime } = memory()
    const { sent_at = now() } = change
    const id = String(change[field])
    if (sent_at < (newest.get(id)?.sent_at ?? 0)) return undefined
    newest.set(id, { ...change, sent_at })
    memory().lastTime = Math.max(lastTime, sent_at)
    return change
  }

  return {
    send: data => broadcast.send(takeNewest({ ...data, sent_at: now() }) as Data),
    hear: handler =>
      broadcast.hear(data => {
        if (takeNewest(data)) handler(data)
      }),
    read(payload, sentAs) {
      const data = broadcast.read(payload, sentAs)
      return data && takeNewest(data)
    },
    newsOf(id, since) {
      const change = memory().newest.get(String(id))
      return (change?.sent_at ?? 0) >= since ? change : undefined
    },
    note: takeNewest,
  }
}
