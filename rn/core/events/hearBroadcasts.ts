import { addBroadcastListener } from '@/core/events/addBroadcastListener'
import { formatData, readRecord } from '@/core/events/formatData'
import { shareSubscription } from '@/core/events/shareSubscription'
import { tellAll } from '@/core/events/tellAll'
import { reportCaughtError } from '@/core/tracking/reportCaughtError'

/** Shared by all who hear it: nobody changes it. */
export interface BroadcastMessage<Data = Record<string, unknown>> {
  readonly action?: string
  readonly from?: string
  readonly data?: Readonly<Data>
}

type Sent = Readonly<Record<string, unknown>>

type Listener = (message: BroadcastMessage, sent: Sent, payload: unknown) => void

const listeners = new Set<Listener>()

const subscribe = shareSubscription(() =>
  addBroadcastListener(({ data }) => {
    const sent = readRecord(data)
    // Whoever has sent it cannot know.
    if (data && Object.keys(sent).length === 0) reportCaughtError('broadcast', new Error('No record was sent'))
    const message = formatData(sent)
    const payload = payloadOf(message, sent)
    tellAll(String(sent.action), [...listeners], message, sent, payload)
  }),
)

/** Senders put the data into `data` as a record, as its JSON text or as a bare text, or write its fields beside it. */
function payloadOf(message: BroadcastMessage, { action, from, data, ...beside }: Sent) {
  const read: unknown = message.data ?? data
  if (read === undefined || read === null || read === '') return beside
  return typeof read === 'object' && !Array.isArray(read) ? { ...beside, ...read } : read
}

/**
 * For components, of which a list may hold hundreds: they share one native subscription, and each message is decoded
 * once for all of them. `sent` is the message before its `data` was decoded, `payload` the data in whichever way it was
 * sent. Answers how to stop.
 */
export function hearBroadcasts(listener: Listener) {
  listeners.add(listener)
  const subscription = subscribe()
  return () => {
    listeners.delete(listener)
    subscription.remove()
  }
}
