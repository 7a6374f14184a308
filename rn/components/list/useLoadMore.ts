import { useEffect, useRef, useState } from 'react'
import { usePrevious } from '@/components/hook/usePrevious'

export interface LoadMoreState {
  load_more_status?: 'fetching' | 'idle' | 'error'
  error_msg?: string
}

interface Options {
  /** How many rows the list has. */
  length: number
  canLoadMore?: boolean
  onLoadMoreData?: (done: (result?: LoadMoreState) => void) => void
}

/** Asks for one page after the other, and knows how the latest fared. */
export function useLoadMore({ length, canLoadMore, onLoadMoreData }: Options) {
  const [state, setState] = useState<LoadMoreState>({ load_more_status: 'idle' })
  const running = useRef<object>(undefined)

  const resetLoadMoreStatus = ({ load_more_status = 'idle', error_msg }: LoadMoreState = {}) => {
    running.current = load_more_status === 'fetching' ? {} : undefined
    setState({ load_more_status, error_msg })
  }

  const loadMore = () => {
    if (!canLoadMore || !onLoadMoreData || length === 0 || running.current) return
    resetLoadMoreStatus({ load_more_status: 'fetching' })
    const run = running.current
    onLoadMoreData(result => {
      if (running.current === run) resetLoadMoreStatus(result)
    })
  }

  // A caller that had another load on its way does not answer. New rows show that the page is here.
  const before = usePrevious(length) ?? 0
  useEffect(() => {
    if (!running.current || length <= before) return
    running.current = undefined
    setState({ load_more_status: 'idle' })
  }, [length, before])

  return { ...state, loadMore, resetLoadMoreStatus }
}
