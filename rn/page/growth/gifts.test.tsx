/*
 * Checks the block that offers a gift for a piece of content: what the member reads after each
 * answer of the host, and what is recorded.
 */
import { answerHost } from '@test/answerHost'
import { openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { GiftRecordBlock } from '@/page/growth/GiftRecordBlock'
import { getContentGiftRecord } from '@/page/growth/getContentGiftRecord'

// Each row holds the host's answer, the toast and the givers recorded afterwards. The length of
// that list also says how often `sendGiftSuccess` is called: 0 after a failure, 1 after a gift.
test.each([
  ['一枚火箭，199 栖点', '栖点余额不足', []],
  ['失败', '送礼失败', []],
  ['一杯咖啡，背包有 8 件', '送礼成功', [{ id: 1001, name: '林晚' }]],
])('a double tap offers one gift; after %s the member reads "%s"', async (text, toast, list) => {
  const sent = vi.fn()
  const { getByText, host } = await openPage(
    <GiftRecordBlock type="realname" contentId={7} recordUser={[{}, {}]} sendGiftSuccess={sent} />,
  )
  fireEvent.click(getByText('送礼物'))
  fireEvent.click(getByText('送礼物'))
  await answerHost(host, text)
  await vi.waitFor(() => expect(host.overlays.toast?.text).toBe(toast))
  // Two taps, but the host is asked once.
  expect(host.log.entries.filter(({ title }) => title === 'sendGift')).toHaveLength(1)
  expect(sent).toHaveBeenCalledTimes(list.length)
  // Read from the server's record and not from the block, so a gift that was merely shown would
  // not pass.
  const { data } = await getContentGiftRecord({ content_type: 1, content_id: 7 })
  expect(data).toMatchObject({ list, received_gift_count: list.length })
})

// A count of 3 is there, yet the owner gets no button.
test('nobody gives gifts to himself', async () => {
  const { queryByText } = await openPage(<GiftRecordBlock isOwner type="gossip" giftCount={3} />)
  expect(queryByText('送礼物')).toBeNull()
})
