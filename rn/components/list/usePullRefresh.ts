import { useRef, useState } from 'react'

export interface RefreshResult {
  /** Shown for a moment when the refresh ends. */
  refreshTip?: string
}

export type PullRefresh = (action: string, done: (result?: RefreshResult) => void) => void

/** Loads a list anew, and knows whether that is under way and what the latest has brought. */
export function usePullRefresh(onPullRefreshData: PullRefresh | undefined, onEnd: () => void) {
  const [state, setState] = useState({ refreshing: false, refreshTips: '' })
  const running = useRef<object>(undefined)

  const refresh = (action: string) => {
    if (!onPullRefreshData) return
    const run = {}
    running.current = run
    setState({ refreshing: true, refreshTips: '' })
    onPullRefreshData(action, ({ refreshTip = '' } = {}) => {
      // Another refresh may have begun since, with another filter.
      if (running.current !== run) return
      setState({ refreshing: false, refreshTips: refreshTip })
      onEnd()
    })
  }
  return { ...state, refresh }
}
