import { startHost } from '@test/startHost'
import { waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { handleFullScreenDialog } from '@/page/profile/guide/handleFullScreenDialog'
import { showCompleteDialog } from '@/page/profile/guide/showCompleteDialog'

/** Presses the right button of the dialog that comes. */
async function agree({ overlays }: ReturnType<typeof startHost>) {
  const dialog = await waitFor(() => {
    const [shown] = overlays.shown
    if (shown?.kind !== 'dialog') throw new Error('No dialog')
    return shown
  })
  overlays.close(dialog, dialog.buttons.at(-1)?.onPress)
}

test.each([
  ['110', 'CompleteBusinessCard'],
  [111, 'createcontact'],
  [undefined, 'createcontact'],
])('a card with status %s is completed on %s', async (status, page) => {
  const host = startHost()
  showCompleteDialog({ mycard: { status } })
  await agree(host)
  await expect.poll(() => host.pages.front?.target).toContain(page)
})

test('a member without a name is asked for it, unless one is under review', async () => {
  const uinfo = { realname: '未命名用户' }
  const host = startHost({ answer: (_path, reply) => ({ ...(reply as object), sus_realname: '林' }) })
  await handleFullScreenDialog({ uinfo })
  expect(host.overlays.shown).toEqual([])

  const other = startHost()
  await handleFullScreenDialog({ uinfo: { realname: '未命名 ' } })
  expect(other.overlays.shown).toEqual([])
  await handleFullScreenDialog({ uinfo })
  await agree(other)
  await expect.poll(() => other.pages.front?.target).toBe('EditBusinessCard')
})
