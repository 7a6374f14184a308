/*
 * Passes non-empty text to the host, if it offers copy_text.
 */
import { KeltoNative } from '@/core/host/KeltoNative'

export function copyTextToClipboard(text?: string) {
  if (text) KeltoNative.copy_text?.(text)
}
