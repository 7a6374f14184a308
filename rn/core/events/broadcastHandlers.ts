import { type Broadcast, hearAll } from '@/core/events/broadcastOf'

interface Handler {
  hear: () => () => void
  take: (payload: unknown, sentAs?: string) => void
}

/** What is done when a broadcast is heard. */
export const on = <Data>({ hear, read }: Broadcast<Data>, act: (data: Data) => void): Handler => ({
  hear: () => hear(act),
  take(payload, sentAs) {
    const data = read(payload, sentAs)
    if (data !== undefined) act(data)
  },
})

/** All that a store follows: `broadcastHandlers(on(feedDeleted, post => this.deleteFeed(post)), …)`. */
export const broadcastHandlers = (...handlers: Handler[]) => ({
  /** For a store that listens by itself. Answers how to stop. */
  listen: () => hearAll(...handlers.map(({ hear }) => hear())),
  /** For one whose page or list hands over what it has heard. Broadcasts without a tag are known by their action alone. */
  take(payload: unknown, sentAs?: string) {
    for (const { take } of handlers) take(payload, sentAs)
  },
})
