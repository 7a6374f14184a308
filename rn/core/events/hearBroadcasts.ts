import { addBroadcastListener } from '@/core/events/addBroadcastListener'
import { formatData, readRecord } from '@/core/events/formatData'
import { shareSubscription } from '@/core/events/shareSubscription'
import { reportCaughtError } from '@/core/tracking/reportCaughtError'

/** Shared by all who hear it: nobody changes it. */
export interface BroadcastMessage<Data = Record<string, unknown>> {
  readonly action?: string
  readonly from?: string
  readonly data?: Readonly<Data>
}

type Listener = (message: BroadcastMessage, sent: Readonly<Record<string, unknown>>) => void

const listeners = new Set<Listener>()

const subscribe = shareSubscription(() =>
  addBroadcastListener(({ data }) => {
    const sent = readRecord(data)
    const message = formatData(sent)
    for (const hear of [...listeners]) {
      try {
        hear(message, sent)
      } catch (error) {
        // One page's mistake keeps no other from hearing.
        reportCaughtError('broadcast', error, { action: sent.action })
      }
    }
  }),
)

/**
 * For components, of which a list may hold hundreds: they share one native subscription, and each message is decoded
 * once for all of them. `sent` is the message before its `data` was decoded. Answers how to stop.
 */
export function hearBroadcasts(listener: Listener) {
  listeners.add(listener)
  const subscription = subscribe()
  return () => {
    listeners.delete(listener)
    subscription.remove()
  }
}
