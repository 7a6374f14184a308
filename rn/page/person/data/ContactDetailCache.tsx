import { type ReactNode, useEffect } from 'react'
import { SWRConfig, useSWRConfig } from 'swr'
import { useOwnCache } from '@/core/page/askAgainOnline'
import { askAfterChange, closedCaches } from '@/page/person/data/askAfterChange'

/**
 * The answers that one open profile shares among its modules. Another profile has its own, and one that is opened again
 * begins anew. A request that fails is made once more.
 */
const settings = {
  provider: () => new Map(),
  shouldRetryOnError: true,
  errorRetryCount: 1,
  errorRetryInterval: 4000,
  // A module that is drawn later takes what is there.
  revalidateIfStale: false,
  use: [askAfterChange],
}

export const ContactDetailCache = ({ children }: { children: ReactNode }) => (
  <SWRConfig value={settings}>
    <NoteEnd />
    {children}
  </SWRConfig>
)

/** What is answered after the profile has closed changes nothing. */
function NoteEnd() {
  const { cache } = useSWRConfig()
  useOwnCache()
  useEffect(() => {
    closedCaches.delete(cache)
    return () => void closedCaches.add(cache)
  }, [cache])
  return null
}
