import { shareSubscription } from '@/core/events/shareSubscription'
import { KeltoNative } from '@/core/host/KeltoNative'
import { forRun } from '@/core/storage/runMemory'

const topics = forRun(() => new Map<string, ReturnType<typeof shareSubscription>>())

/** Has the network push what happens under a topic, while at least one page wants it. Answers how to stop. */
export function subscribeTopic(topic: string) {
  let subscribe = topics().get(topic)
  if (!subscribe) {
    subscribe = shareSubscription(() => {
      KeltoNative.subscribeLongConnection?.(topic)
      return { remove: () => KeltoNative.unsubscribeLongConnection?.(topic) }
    })
    topics().set(topic, subscribe)
  }
  return subscribe().remove
}
