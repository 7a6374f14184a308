import { KeltoNative } from '@/core/host/KeltoNative'
import { toast } from '@/core/message/toast'
import { forRun } from '@/core/storage/runMemory'

interface Leaving {
  react_id: string
  err_msg?: string
  isTimeout?: boolean
  second?: number
}

/** Those that were told to close. They are drawn for a while yet, and can be tapped. */
export const leavingPages = forRun(() => new Set<string>())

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
  const close = () => KeltoNative.close2({ react_id: page })
  if (delay > 0) setTimeout(close, delay)
  else close()
}
