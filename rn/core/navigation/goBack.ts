import { KeltoNative } from '@/core/host/KeltoNative'
import { toast } from '@/core/message/toast'
import { pageTrackOf } from '@/core/page/PageTrack'
import { forRun } from '@/core/storage/runMemory'
import { doubleTap } from '@/core/util/doubleTap'

interface Leaving {
  react_id: string
  err_msg?: string
  isTimeout?: boolean
  second?: number
}

/** Those that were told to close. They are drawn for a while yet, and can be tapped. */
export const leavingPages = forRun(() => new Set<string>())

const lastClosed = forRun(() => ({ page: '', at: 0 }))

/**
 * Shows the message, when there is one, and closes the page: at once, or after the delay. Many callers hand over one
 * record instead, with which a page waits only when `isTimeout` is set.
 */
export function goBack(page: string | Leaving, delay = 0, message = '') {
  if (typeof page === 'object') {
    const { react_id, err_msg, isTimeout, second = 1000 } = page
    goBack(react_id, isTimeout ? second : 0, err_msg)
    return
  }

  leavingPages().add(page)
  if (message) toast(message)
  if (delay <= 0) return close(page)
  const track = pageTrackOf(page)
  setTimeout(() => pageTrackOf(page) === track && close(page), delay)
}

/** The oldest hosts close whatever is in front: told twice, or of a page that has gone, they would take the next one. */
function close(page: string) {
  const last = lastClosed()
  const now = Date.now()
  if (last.page === page && Math.abs(now - last.at) < doubleTap) return
  Object.assign(last, { page, at: now })
  KeltoNative.close2({ react_id: page })
}
