/*
 * Ties a HostLog to React, gathering its notices into one animation frame before the entries are
 * read again.
 */
import { useCallback, useSyncExternalStore } from 'react'
import type { HostLog, LogEntry } from '../HostLog'

/**
 * One shared array: useSyncExternalStore compares snapshots by identity, and a new `[]` at each
 * read would look like a change each time.
 */
const none: readonly LogEntry[] = []

/** The phone's log, drawn at most once a frame however much passes. */
export function useLog(log?: HostLog) {
  const subscribe = useCallback(
    (changed: () => void) => {
      let frame = 0
      const stop = log?.subscribe(() => {
        frame ||= requestAnimationFrame(() => {
          frame = 0
          changed()
        })
      })
      return () => {
        stop?.()
        cancelAnimationFrame(frame)
      }
    },
    [log],
  )
  return useSyncExternalStore(subscribe, () => log?.entries ?? none)
}
