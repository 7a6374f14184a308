import { forRun } from '@/core/storage/runMemory'
import { trackEvent } from '@/core/tracking/trackEvent'

const spans = forRun(() => new Map<string, { start: number; params: object }>())

const spanOf = (event: string, key: string) => `${event} ${key}`

/** Opens a timed span, such as a card's time on the screen. The flag means nothing here; callers pass false. */
export const trackBeginEvent = (event: string, key: string, params: object = {}, _flag = false) => {
  spans().set(spanOf(event, key), { start: Date.now(), params })
}

/** Closes the span and records it, with its `duration` in milliseconds. */
export function trackEndEvent(event: string, key: string, params: object = {}) {
  const span = spans().get(spanOf(event, key))
  if (!span) return
  spans().delete(spanOf(event, key))
  trackEvent(event, { ...span.params, ...params, duration: Date.now() - span.start })
}
