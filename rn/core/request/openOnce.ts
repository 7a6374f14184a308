import { forRun } from '@/core/storage/runMemory'

/** By name, until when each dialog counts as open. */
const dialogs = forRun(() => new Map<string, number>())

/** The host does not tell when the member leaves a dialog by the back button. */
const forgotten = 10_000

/**
 * Any number of requests may fail for the same reason at once: the member gets one dialog. `open` is handed what to call
 * when it closes, and says whether it could open. One that has to be answered stays open until it is. Answers whether
 * the member has the dialog before them.
 */
export function openOnce(name: string, open: (onClose: () => void) => boolean, mustAnswer = false) {
  const now = Date.now()
  if (now < (dialogs().get(name) ?? 0)) return true

  const close = () => dialogs().delete(name)
  dialogs().set(name, mustAnswer ? Number.POSITIVE_INFINITY : now + forgotten)
  const isOpen = open(close)
  if (!isOpen) close()
  return isOpen
}
