import { mutate as mutateShared } from 'swr'
import { hearNetwork } from '@/core/device/hearNetwork'
import { forRun } from '@/core/storage/runMemory'

type Mutate = typeof mutateShared

/** Caches in which something has failed. */
const waiting = forRun(() => new Set<Mutate>())

/**
 * Once something has failed, all that the open pages show of that cache is asked for again when the network is back. The
 * phone has no event for it, as browsers do.
 */
export function askAgainOnline(mutate: Mutate = mutateShared, hear = hearNetwork) {
  const caches = waiting()
  if (caches.has(mutate)) return
  caches.add(mutate)
  if (caches.size > 1) return

  let isOffline = false
  const stop = hear(type => {
    const isOut = type === 'none' || type === 'unknown'
    if (isOffline && !isOut) {
      stop()
      // A page that was closed has taken its cache with it.
      for (const askAll of caches) askAll(() => true).catch(() => {})
      caches.clear()
    }
    isOffline = isOut
  })
}
