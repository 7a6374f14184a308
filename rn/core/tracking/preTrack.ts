import type { PageContextValue } from '@/core/page/PageContext'
import { forRun } from '@/core/storage/runMemory'
import { trackEvent } from '@/core/tracking/trackEvent'

type Page = Pick<PageContextValue, 'req'>

/** What pages tracked that were opened ahead of being shown, by screen. */
const queues = forRun(() => new Map<string, { event: string; params: object }[]>())
/** The host never takes `is_preload` back: these pages are shown now. */
const shown = new WeakSet<object>()

/** Sends a record, once the page is really shown. */
export function preTrack(page: Page | undefined, event: string, params: object = {}) {
  const req = page?.req
  if (!req?.is_preload || shown.has(req)) return trackEvent(event, params)

  const queue = queues().get(req.component) ?? []
  queues().set(req.component, [...queue, { event, params }])
}

/** The page is shown: what it has tracked so far goes out. */
export function endTrack({ req }: Page) {
  const queue = queues().get(req.component) ?? []
  queues().delete(req.component)
  shown.add(req)
  for (const { event, params } of queue) trackEvent(event, params)
}

/** The page has closed. If nobody has seen it, the next one of its screen does not speak for it. */
export function dropTrack({ req }: Page) {
  if (req.is_preload && !shown.has(req)) queues().delete(req.component)
}

/** The preloaded pages were discarded. */
export const clearTrack = () => queues().clear()
