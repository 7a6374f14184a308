/*
 * Hands a text to the host app for copying, then shows a toast.
 */
import { KeltoNative } from '@/core/host/KeltoNative'
import { toast } from '@/core/message/toast'

export default function copyAction(text: string) {
  KeltoNative.copy_text?.(text)
  toast('已复制')
}
