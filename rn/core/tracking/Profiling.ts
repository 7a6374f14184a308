import { describeError } from '@/core/tracking/ping'
import { trackEvent } from '@/core/tracking/trackEvent'

interface Opening {
  /** When the member opened it. */
  start: number
  asked?: number
  answered?: number
}

interface Page {
  store?: object
}

/** Tells how long the parts of the app take to open: one record of that name for each opening, by the store of its page. */
export function Profiling(event: string) {
  const openings = new WeakMap<object, Map<string, Opening>>()
  const openingOf = (key: string, store?: object) => store && openings.get(store)?.get(key)

  function end(key: string, store: object | undefined, fields?: object) {
    const opening = openingOf(key, store)
    if (!opening) return
    const { start, asked = start, answered = Date.now() } = opening
    const now = Date.now()
    trackEvent(event, { key, request: answered - asked, draw: now - answered, total: now - start, ...fields })
    openings.get(store as object)?.delete(key)
  }

  return {
    logStart(key: string, { store }: Page, start: number) {
      if (store) openings.set(store, new Map(openings.get(store)).set(key, { start }))
    },
    logGetDataBegin(key: string, store?: object) {
      const opening = openingOf(key, store)
      if (opening) opening.asked = Date.now()
    },
    logGetDataEnd(key: string, store?: object) {
      const opening = openingOf(key, store)
      if (opening) opening.answered = Date.now()
    },
    /** The opening is over: what the member tries next is none. */
    logGetDataEndWithError: (key: string, store: object | undefined, error: unknown) =>
      end(key, store, { error: describeError(error) }),
    logEnd: (key: string, store?: object) => end(key, store),
  }
}
