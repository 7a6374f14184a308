import type { LoadStatus } from '@/core/list/LoadStatus'

/** How a list stands whose rows come from the cache: absent until there is an answer. */
export const listStatus = (entries: readonly unknown[] | undefined, hasFailed: unknown): LoadStatus => {
  if (entries) return entries.length > 0 ? 'success' : 'empty'
  return hasFailed ? 'error' : 'loading'
}
