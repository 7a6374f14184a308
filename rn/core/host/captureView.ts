import { askHost, inTime } from '@/core/host/askHost'
import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import { viewHandle } from '@/core/host/viewHandle'

/** Draws a mounted view into a JPEG file. Answers its path, or an empty text when that failed. */
export async function captureView(view: Parameters<typeof viewHandle>[0], quality = 1) {
  const node = viewHandle(view)
  if (!node) return ''
  return (await inTime(askHost(KeltoNative.captureView, node, toJson({ quality })))) ?? ''
}
