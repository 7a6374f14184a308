import { expect } from 'vitest'
import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import type { startHost } from './startHost'

interface Post {
  text: string
  hash: string
  target: string
}

/** Writes a post in the host's editor and sends it off. From then on it stands in the host's queue. */
export async function writePost({ overlays }: ReturnType<typeof startHost>, { text, hash, target }: Post) {
  KeltoNative.showPublish?.('1', toJson({ target, extra_infomation: toJson({ hash }) }))
  await expect.poll(() => overlays.shown).toHaveLength(1)
  const [editor] = overlays.shown
  if (editor?.kind !== 'editor') throw new Error('No editor')
  overlays.close(editor, () => editor.onSend(text))
}
