/*
 * Drives the batch popup from end to end, over a page that holds a single add-friend button. The
 * popup must tell that button which people were asked, and must close only when the request is
 * accepted.
 */
import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'
import { fromQuery } from '@/core/util/query'
import { AddFriendButton } from '@/page/network/AddFriendButton'

testDamagedReplies('batch_add_list', answer => openPage('BatchAddFriendPopupPage', { answer }))

const refusal = { result: 'error', error_msg: '今天的好友申请已达上限' }

// A taken request leaves one page and turns the caller's button to 已申请; a refused one keeps the
// popup open, so two pages remain and the button still offers 加好友.
test.each([
  ['taken', undefined, '已向8人发送好友申请', 1, '已申请'],
  ['refused', refusal, refusal.error_msg, 2, '加好友'],
])('several people are asked at once, but for who is left out: %s', async (_case, answer, toast, pages, button) => {
  const asked: Record<string, string>[] = []
  const caller = await openPage(<AddFriendButton contact={{ id: 1102 }} />, {
    answer(path, reply) {
      const [address = '', query = ''] = path.split('?')
      if (!address.endsWith('init_multi')) return reply
      asked.push(fromQuery(query))
      // The taken case has no answer of its own, so the prepared reply passes through.
      return answer ?? reply
    },
  })
  caller.host.open('BatchAddFriendPopupPage')
  const popup = await caller.openTop()
  const [first] = await popup.findAllByRole('checkbox')
  fireEvent.click(first as HTMLElement)
  const send = popup.getByText('添加8人为好友')
  fireEvent.click(send)
  fireEvent.click(send)

  await expect.poll(() => caller.host.overlays.toast?.text).toBe(toast)
  await expect.poll(() => caller.host.pages.pages.length).toBe(pages)
  await expect.poll(() => caller.container.textContent).toBe(button)
  // Two taps on send must give one request, and the pattern wants 1102 plus seven more ids, the
  // eight people of the label.
  expect(asked).toMatchObject([{ jtk: 'batch-1', us: expect.stringMatching(/^1102(,\d+){7}$/) }])
})
