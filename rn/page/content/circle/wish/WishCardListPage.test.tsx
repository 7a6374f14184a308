/*
 * Opens the wish wall in a test host and drives it the way a member does, by text and label. A
 * test may pass an answer hook, which sees each request path and can count it or replace the usual
 * reply. Toasts and share sheets are read from the host's overlays, other results from the page or
 * from the page opened on top.
 */
import { type OpenedPage, openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { act, fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { gossipDeleted } from '@/page/post/actions/gossipBroadcasts'

const screen = 'WishCardListPage?isComboCircle=1'

/**
 * Leaves the writer open when the text is refused, so a caller can go on with the same input.
 */
const write = async (page: OpenedPage, wish: string) => {
  fireEvent.click(await page.findByText('发愿望'))
  fireEvent.change(await page.findByLabelText('我的愿望'), { target: { value: wish } })
  fireEvent.click(page.getByText('确定'))
}

test('a wish is published once, and the guide follows the first one alone', async () => {
  let published = 0
  const page = await openPage(screen, {
    answer(path, reply) {
      if (path.includes('gossip/v3/publish')) published += 1
      return reply
    },
  })
  await page.findByText('上岸锦鲤')
  // One character more than the limit of 25: the toast comes, the input stays, and nothing is
  // counted as published.
  await write(page, '一'.repeat(26))
  await expect.poll(() => page.host.overlays.toast?.text).toBe('愿望最多25个字')

  fireEvent.change(page.getByLabelText('我的愿望'), { target: { value: '每天都有好天气' } })
  const confirm = page.getByText('确定')
  // The second tap comes before the first request has been answered, and must not publish again.
  fireEvent.click(confirm)
  fireEvent.click(confirm)
  fireEvent.click(await page.findByText('知道了'))
  await waitFor(() => expect(page.queryByText('知道了')).toBeNull())
  expect(page.getByText('每天都有好天气')).toBeTruthy()
  expect(published).toBe(1)

  await write(page, '周末不加班')
  await page.findByText('周末不加班')
  await expect.poll(() => published).toBe(2)
  expect(page.queryByText('知道了')).toBeNull()
})

test('the ranking tells how the member does, and leads to a share', async () => {
  let asked = 0
  const page = await openPage(screen, {
    account: 'paying',
    answer(path, reply) {
      if (path.includes('get_wish_card_ranking')) asked += 1
      return reply
    },
  })
  const tab = await page.findByText('排行榜')
  fireEvent.click(tab)
  // By now the ranking is loading, so this tap returns early in changeTab and the count stays at
  // 1.
  fireEvent.click(tab)
  fireEvent.click(await page.findByText('去邀请'))
  fireEvent.click(await (await page.openTop()).findByText('微信好友'))
  await expect.poll(() => page.host.overlays.shown).toMatchObject([{ kind: 'share' }])
  expect(page.getByText('3430')).toBeTruthy()
  expect(asked).toBe(1)
})

test('a wall that was opened by a wish of the interns takes part in their campaign', async () => {
  const page = await openPage('WishCardListPage?gid=74502')
  fireEvent.click(await page.findByText('发愿望'))
  expect(await page.findByLabelText('我的愿望')).toBeTruthy()
  expect(page.getByText('排行榜')).toBeTruthy()
})

test('a wall whose last wish is deleted says that there is none', async () => {
  // Without has_more this page is the last one, so deleting its only card leaves a complete, empty
  // list and not one that still loads.
  const reply = { result: 'ok', data: { cards: [{ id: 5, egid: 'e5', text: '不加班' }], webcid: '9' } }
  const page = await openPage('WishCardListPage?webcid=9', {
    answer: (path, usual) => (path.includes('get_all_wish_cards') ? reply : usual),
  })
  await page.findByText('不加班')
  // The broadcast changes the store outside a React event; act lets the page render before the
  // next query.
  await act(async () => gossipDeleted.send({ id: 5 }))
  await page.findByText('暂无许愿或祝福卡')
})

test('when the campaign is over there are winners, and nobody wishes any more', async () => {
  const page = await openPage(screen, { account: 'newcomer' })
  expect(await page.findByText('获奖名单')).toBeTruthy()
  expect(page.queryByText('发愿望')).toBeNull()
  fireEvent.click(page.getAllByText('活动详情 ›')[0] as Element)
  const detail = await page.openTop()
  expect(await detail.findByText('活动已经结束')).toBeTruthy()
  expect(detail.getByText('第 9～15 名')).toBeTruthy()
})

testDamagedReplies('intern/get_wish_cards', answer => openPage(screen, { answer }))
