import { useEffect } from 'react'
import { mutate as mutateShared, useSWRConfig } from 'swr'
import { hearNetwork } from '@/core/device/hearNetwork'
import { forRun } from '@/core/storage/runMemory'

type Mutate = typeof mutateShared

/** Caches in which something has failed, and how to stop hearing of the network for them. */
const waiting = forRun(() => ({ caches: new Set<Mutate>(), stop: undefined as (() => void) | undefined }))

/**
 * Once something has failed, all that the open pages show of that cache is asked for again when the network is back. The
 * phone has no event for it, as browsers do.
 */
export function askAgainOnline(mutate: Mutate = mutateShared, hear = hearNetwork) {
  const state = waiting()
  state.caches.add(mutate)
  if (state.stop) return

  let isOffline = false
  state.stop = hear(type => {
    const isOut = type === 'none' || type === 'unknown'
    if (isOffline && !isOut) {
      const failed = [...state.caches]
      failed.forEach(forget)
      for (const askAll of failed) askAll(() => true).catch(() => {})
    }
    isOffline = isOut
  })
}

function forget(mutate: Mutate) {
  const state = waiting()
  state.caches.delete(mutate)
  if (state.caches.size > 0) return
  state.stop?.()
  state.stop = undefined
}

/** For a page that has a cache of its own, within that: it takes it with it when it closes. */
export function useOwnCache() {
  const { mutate } = useSWRConfig()
  useEffect(() => () => forget(mutate), [mutate])
}
