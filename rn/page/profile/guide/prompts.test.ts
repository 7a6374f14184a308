/*
 * Tests two prompts against a simulated host: which page the completion dialog leads to, and when
 * a member is asked for a name.
 */
import { answerHost } from '@test/answerHost'
import { startHost } from '@test/startHost'
import { expect, test } from 'vitest'
import { handleFullScreenDialog } from '@/page/profile/guide/handleFullScreenDialog'
import showCompleteDialog from '@/page/profile/guide/showCompleteDialog'

// The string '110' must work like the number; 111 and a missing status both lead to creating a
// card.
test.each([
  ['110', 'CompleteBusinessCard'],
  [111, 'createcontact'],
  [undefined, 'createcontact'],
])('a card with status %s is completed on %s', async (status, page) => {
  const host = startHost()
  showCompleteDialog({ mycard: { status } })
  await answerHost(host)
  await expect.poll(() => host.pages.front?.target).toContain(page)
})

test('a member without a name is asked for it, unless one is under review', async () => {
  const uinfo = { realname: '未命名用户' }
  // Adds a name under review to each reply, which must suppress the dialog.
  const host = startHost({ answer: (_path, reply) => ({ ...(reply as object), sus_realname: '林' }) })
  await handleFullScreenDialog({ uinfo })
  expect(host.overlays.shown).toEqual([])

  const other = startHost()
  // The trailing space makes this differ from the placeholder, so no dialog may appear.
  await handleFullScreenDialog({ uinfo: { realname: '未命名 ' } })
  expect(other.overlays.shown).toEqual([])
  await handleFullScreenDialog({ uinfo })
  await answerHost(other)
  await expect.poll(() => other.pages.front?.target).toBe('EditBusinessCard')
})
