import type { LoadStatus } from '@/core/list/LoadStatus'

interface Asked {
  data?: unknown
  error?: unknown
}

/** How a list stands whose rows come from the cache. */
export const listStatus = ({ data, error }: Asked, count: number): LoadStatus => {
  if (count > 0) return 'success'
  if (data === undefined) return error ? 'error' : 'loading'
  return 'empty'
}
