import { answerHost } from '@test/answerHost'
import { openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { GiftRecordBlock } from '@/page/growth/GiftRecordBlock'
import { getContentGiftRecord } from '@/page/growth/getContentGiftRecord'

test('a gift names its giver; one that could not be sent says why, and changes nothing', async () => {
  const sent = vi.fn()
  const { getByText, host } = await openPage(
    <GiftRecordBlock type="realname" contentId={7} recordUser={[{}, {}]} sendGiftSuccess={sent} />,
  )
  for (const [text, toast] of [
    ['失败', '栖点余额不足'],
    ['成功', '送礼成功'],
  ] as const) {
    fireEvent.click(getByText('送礼物'))
    await answerHost(host, text)
    await vi.waitFor(() => expect(host.overlays.toast?.text).toBe(toast))
  }
  expect(sent).toHaveBeenCalledTimes(1)
  expect(await getContentGiftRecord({ content_type: 1, content_id: 7 })).toMatchObject({
    data: { list: [{ id: 1001, name: '林晚' }], received_gift_count: 1 },
  })
})

test('nobody gives gifts to himself', async () => {
  const { queryByText } = await openPage(<GiftRecordBlock isOwner type="gossip" giftCount={3} />)
  expect(queryByText('送礼物')).toBeNull()
})
