import type { LoadStatus } from '@/core/list/LoadStatus'

/** What the end of a list says, where its state lies in several fields. */
export function getLoadMoreStatus(
  status: string,
  isLoading: boolean,
  hasFailed: boolean,
  hasData: boolean,
): LoadStatus {
  if (status === 'empty') return 'empty'
  if (isLoading) return 'loading'
  if (hasFailed) return 'error'
  return hasData ? 'success' : 'empty'
}
