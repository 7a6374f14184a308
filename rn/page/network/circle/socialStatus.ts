import { observable, runInAction } from 'mobx'
import { useEffect, useState } from 'react'
import { forRun } from '@/core/storage/runMemory'

/** How far the import of friends' groups into the friend feed is. */
export const CueStatus = {
  NO_GUIDE: 0,
  /** The member has yet to choose the groups, and may leave that for later. */
  CAN_SKIP: 1,
  IMPORTING: 2,
  IMPORTED: 3,
} as const

type Listener = (status: number, isClosed: boolean) => void

/** What all status bars share. */
const shared = forRun(() => ({
  listeners: new Set<Listener>(),
  isClosed: false,
  text: '',
  /** How often they were allowed to speak again. */
  reopened: observable.box(0),
}))

const isShown = (status: number) => status === CueStatus.IMPORTING || status === CueStatus.IMPORTED

/** Tells every status bar. Once the member has closed one, imports are no longer spoken of. */
export function updateSocialStatus(status: number, isClosed = false) {
  const state = shared()
  if (isClosed) state.isClosed = true
  if (state.isClosed && isShown(status)) return
  for (const listener of [...state.listeners]) listener(status, isClosed)
}

export function resetStatusBarClosedState() {
  const state = shared()
  if (state.isClosed) runInAction(() => state.reopened.set(state.reopened.get() + 1))
  state.isClosed = false
}

/** For an observer. A bar that was closed before this has changed is another one now. */
export const getReopenedCount = () => shared().reopened.get()

export function setStatusBarText(text: string) {
  shared().text = text
}

export const getStatusBarText = () => shared().text

/** What a status bar shows. */
export function useSocialStatusUpdate() {
  const [currentStatus, setStatus] = useState<number>(CueStatus.NO_GUIDE)
  const [isClosed, setClosed] = useState(false)

  useEffect(() => {
    const listen: Listener = (status, closes) => {
      setStatus(status)
      if (closes) setClosed(true)
    }
    const { listeners } = shared()
    listeners.add(listen)
    return () => void listeners.delete(listen)
  }, [])

  return {
    currentStatus,
    statusBarType: currentStatus === CueStatus.IMPORTED ? ('completed' as const) : ('upgrading' as const),
    shouldShowStatusBar: !isClosed && isShown(currentStatus),
    updateStatus: updateSocialStatus,
    setStatusBarText,
    getStatusBarText,
    closeStatusBar() {
      setClosed(true)
      shared().isClosed = true
    },
  }
}
