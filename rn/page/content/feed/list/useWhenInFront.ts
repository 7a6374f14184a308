import { useCallback, useRef } from 'react'
import { useAppState } from '@/core/page/useAppState'

/**
 * A list that is covered, or lies in a hidden pane, asks for nothing. Runs what it is given at once, or when the list is
 * in front again: then only the latest.
 */
export function useWhenInFront() {
  const list = useRef<{ isInFront: boolean; waiting?: () => void }>({ isInFront: true }).current
  useAppState({
    onAppStateChange(state) {
      list.isInFront = state === 'running'
      if (!list.isInFront) return
      const { waiting } = list
      list.waiting = undefined
      waiting?.()
    },
  })
  return useCallback(
    (act: () => void) => {
      if (list.isInFront) act()
      else list.waiting = act
    },
    [list],
  )
}
