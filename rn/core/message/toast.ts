import { KeltoNative } from '@/core/host/KeltoNative'
import { isKeptFromToast } from '@/core/message/keepFromToast'
import { forRun } from '@/core/storage/runMemory'

export function toast(text = '') {
  if (!isKeptFromToast(text)) KeltoNative.toast?.(text)
}

/** About as long as a toast stays in sight. */
const throttleTime = 2000
const last = forRun(() => ({ text: '', at: 0 }))

/** For a message that repeated taps lead to: the same text is not shown again while it may still be in sight. */
export function toastThrottle(text = '') {
  const now = Date.now()
  if (text === last().text && Math.abs(now - last().at) < throttleTime) return
  Object.assign(last(), { text, at: now })
  toast(text)
}
