import type { ReactNode } from 'react'
import { SWRConfig } from 'swr'
import { askAfterChange } from '@/page/person/data/askAfterChange'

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
  <SWRConfig value={settings}>{children}</SWRConfig>
)
