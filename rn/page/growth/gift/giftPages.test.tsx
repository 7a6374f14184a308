/*
 * Runs the gift pages and their helpers against a test host. A test opens a screen, taps as a
 * member would, answers what the host is asked, and then reads the texts, the toast and the log of
 * requests. Replies can be replaced on their way, which is how lost answers and a lost connection
 * are played. The smaller tests call the fetchers and formatters directly.
 */
import { answerHost } from '@test/answerHost'
import { passTime } from '@test/clock'
import { openPage } from '@test/openPage'
import { startHost } from '@test/startHost'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { daysLeft } from '@/page/growth/gift/daysLeft'
import { fetchGiftHistory, fetchGiftList, getAllData } from '@/page/growth/gift/giftApi'
import { memberTarget } from '@/page/growth/gift/memberTarget'
import { recordTime } from '@/page/growth/recordTime'

type Page = Awaited<ReturnType<typeof openPage>>

/**
 * The log entries whose title contains the path, in the order they were logged. Their number shows
 * whether something was asked twice.
 */
const asked = ({ host }: Pick<Page, 'host'>, path: string) =>
  host.log.entries.filter(({ title }) => title.includes(path))

/**
 * Has to match the toast in `useGiftMall` word for word.
 */
const bought = '购买成功，已放入背包，有效期1年'

/**
 * The name may stand on the page more than once, so the first one is tapped. The clock moves on
 * between choosing and buying, while the two taps on the button follow at once and make a double
 * tap.
 */
async function buy(page: Page, gift: string) {
  fireEvent.click((await page.findAllByText(gift))[0] as Element)
  passTime(1000)
  fireEvent.click(page.getByText('购买'))
  fireEvent.click(page.getByText('购买'))
}

// 9 is less than 10, so the first attempt opens the top-up and never reaches the server. After it
// the balance is 69, and one purchase of 10 leaves 59.
test('with 9 coins a gift of 10 leads to the top-up; after that the mall sells it, once for two taps', async () => {
  const mall = await openPage('GiftMallPage', { account: 'hiring' })
  await mall.findByText('9')
  await buy(mall, '一杯咖啡')
  const sheet = await mall.openTop()
  // The query is read back from a link, so the price is the text '10' and not a number.
  expect(mall.host.pages.front?.req).toMatchObject({
    component: 'KelcoinModal',
    query: { title: '栖点余额不足', min_balance: '10', fr: 'gift_mall' },
  })
  fireEvent.click(await sheet.findByText('立即充值'))
  await answerHost(mall.host, '成功')
  await mall.findByText('69')
  expect(asked(mall, 'buy_gift')).toEqual([])

  // The mall must be in front again before the next taps.
  await waitFor(() => expect(mall.host.pages.front?.react_id).toBe(mall.react_id))
  await buy(mall, '一杯咖啡')
  await mall.findByText('59')
  expect(mall.host.overlays.toast?.text).toBe(bought)
  expect(asked(mall, 'buy_gift')).toHaveLength(1)
  // Asks for the bag directly, so the purchase is checked apart from what the page shows.
  expect((await getAllData({ u: 1025 })).bagCount).toBe(1)
})

// Each row holds a gift, a reply put in place of the known one, and the toast to expect. The same
// lost answer ends in success for the coffee and in the error for the bell, so the error alone
// does not decide.
test.each([
  ['一杯咖啡', undefined, bought],
  ['一只铃铛', undefined, '这个礼物已售罄'],
  ['一个公文包', undefined, '购买失败'],
  // The gifts have come, though the answer was lost.
  ['一杯咖啡', { result: 'error', error_msg: '网络开小差了' }, bought],
  ['一只铃铛', { result: 'error', error_msg: '网络开小差了' }, '网络开小差了'],
  // Nobody knows the balance: nobody is sent to pay for it.
  ['一枚火箭', 'no balance', '栖点余额不足'],
])('%s, %o: "%s"', async (gift, reply, text) => {
  const page = await openPage('GiftMallPage', {
    account: 'lapsed',
    answer: (path, known) => {
      // `getAllData` asks for the balance too, so this failure touches both records of the mall.
      // With the balance unknown `buy` sends the request, and the refusal comes as a toast instead
      // of the top-up page.
      if (reply === 'no balance') return path.includes('kelcoin/balance') ? { result: 'error' } : known
      return reply && path.includes('buy_gift') ? reply : known
    },
  })
  // Waits until the balance is known, since `buy` takes another way without it. Where it cannot be
  // read, this text would never come.
  if (reply !== 'no balance') await page.findByText('10')
  await buy(page, gift)
  await waitFor(() => expect(page.host.overlays.toast?.text).toBe(text))
})

// The purchase goes through but nothing can be read afterwards, so the toast says it cannot be
// confirmed. Back online, the second attempt finds the first one paid: 30 falls to 20, with one
// request in the log.
test('a gift whose answer is lost with the connection is not paid for again', async () => {
  let isOffline = false
  const mall = await openPage('GiftMallPage', {
    answer: (path, reply) => {
      // Set before the reply is chosen, so the answer to the purchase itself is already lost.
      if (path.includes('buy_gift')) isOffline = true
      return isOffline ? { result: 'error' } : reply
    },
  })
  await mall.findByText('30')
  await buy(mall, '一杯咖啡')
  await waitFor(() => expect(mall.host.overlays.toast?.text).toContain('无法确认'))
  isOffline = false
  await buy(mall, '一杯咖啡')
  await mall.findByText('20')
  expect(mall.host.overlays.toast?.text).toBe(bought)
  expect(asked(mall, 'buy_gift')).toHaveLength(1)
})

// Three pages are open at once: the gift is given on the profile, and the bag and the history
// behind it have to follow.
test('a gift given on a profile is gone from the bag, and stands among the sent ones', async () => {
  const bag = await openPage('GiftBag')
  await bag.findAllByText('一杯咖啡')
  bag.host.open('GiftHistory')
  const history = await bag.openTop()
  fireEvent.click(await history.findByText('送出的礼物'))
  await history.findAllByText(/送给/)
  // Reads the number out of the text on the page. It is NaN when the text has no number.
  const sent = async () => Number((await history.findByText(/送出 \d+ 件/)).textContent?.match(/送出 (\d+)/)?.[1])
  const before = await sent()
  expect(history.queryByText('唐小满')).toBeNull()
  bag.host.open('ContactDetail?uid=1008&dstu=1008')
  const friend = await bag.openTop()
  fireEvent.click(await friend.findByText('去送礼>'))
  await answerHost(bag.host, '一杯咖啡，背包有 8 件')
  await history.findByText('唐小满')
  await expect.poll(sent).toBe(before + 1)
  // Once when the bag was opened and once after the gift. The direct call below comes later, so it
  // does not count here.
  await waitFor(() => expect(asked(bag, 'get_gifts')).toHaveLength(2))
  expect(await fetchGiftList(2)).toMatchObject([{ list: { length: 4 }, remain: false }, 3])
})

// 86,400 seconds become 86,400,000 milliseconds. A reply without `has_more` means that nothing
// remains.
test('the bag keeps when a gift ends in milliseconds', async () => {
  startHost({ answer: () => ({ result: 'ok', gifts: [{ gift_id: 1, exp_time: 86_400 }] }) })
  expect(await fetchGiftList(0)).toEqual([{ list: [{ gift_id: 1, exp_time: 86_400_000 }], remain: false }, 1])
  const day = 86_400_000
  // `left &&` keeps undefined as it is, for a gift without an end. Two and a half days are rounded
  // down to 2, and the half leaves room for the time that passes between the two readings of the
  // clock.
  const texts = [undefined, -1, day / 2, day * 2.5].map(left => daysLeft(left && Date.now() + left))
  expect(texts).toEqual(['', '已过期', '剩余不足1天', '剩余2天'])
})

// The reply claims there is more but has no records, and so no id to go on from: the list ends all
// the same.
test('the history asks for nicknames only when they are chosen, and ends without a next id', async () => {
  const paths: string[] = []
  const reply = { result: 'ok', has_more: 1, data: [] }
  const answer = (path: string) => {
    paths.push(path)
    return reply
  }
  startHost({ answer })
  expect(await fetchGiftHistory(0, { nameType: 0 })).toEqual([{ list: [], extra: {}, remain: false }, 0])
  await fetchGiftHistory(7, { category: 'sent', nameType: 2 })
  // In the order of the calls: the first without a category, the second with nicknames.
  const [all = '', nicknames] = paths
  expect(all).toContain('category=&')
  expect(all).not.toContain('username_type')
  expect(nicknames).toContain('username_type=2')
})

// With both a uid and a guid the link carries the guid alone, so it does not tell who is behind
// the nickname.
test('who shows under a nickname is met under it alone', () => {
  expect(memberTarget({ uid: 5, guid: 'a b' }, 1)).toBe('vornkelto://rct?component=GossipProfile&guid=a%20b')
  expect(memberTarget({ uid: 5, trackable_token: 't' }, 1)).toBe(
    'vornkelto://rct?component=ContactDetail&uid=5&dstu=5&self_uid=1&trackable_token=t',
  )
  expect(memberTarget(undefined, 1)).toBe('')
})

test('times are as short as they can be', () => {
  // Months count from 0, so this is 20 June 2024, 18:00. Only the date is faked, and timers run
  // on.
  vi.useFakeTimers({ now: new Date(2024, 5, 20, 18), toFake: ['Date'] })
  expect(recordTime('2024-06-20 09:05:00')).toBe('09:05')
  expect(recordTime('2024-03-03 09:05:00')).toBe('03-03 09:05')
  // A number is taken as seconds, hence the division by 1000.
  expect(recordTime(new Date(2023, 2, 3, 9, 5).getTime() / 1000)).toBe('2023-03-03 09:05')
  expect(['', undefined, 'soon'].map(recordTime)).toEqual(['', '', ''])
})

test('the wall is hidden and shown from the history', async () => {
  const page = await openPage('GiftHistory')
  const wall = await page.findByRole('switch')
  // The switch has to show the server's state first, or the tap could turn it the wrong way.
  await waitFor(() => expect(wall.getAttribute('aria-checked')).toBe('true'))
  fireEvent.click(wall)
  await waitFor(() => expect(page.getByRole('switch').getAttribute('aria-checked')).toBe('false'))
  expect(asked(page, 'set-gift-wall')).toHaveLength(1)
})

// The podium has three places, so one free place means two members and three mean none. No rows
// follow in either case, which is why the text for an empty list appears.
test.each([
  ['newcomer', 1],
  ['lapsed', 3],
] as const)('a short ranking leaves places free: %s', async (account, free) => {
  const page = await openPage('GiftRankingPage', { account })
  await page.findByText('更多名次，等你来送')
  expect(page.getAllByText('虚位以待')).toHaveLength(free)
})

// The count is awaited first: before the ranking has come, the button would be missing anyway.
test('a host that has no gifts offers none to give', async () => {
  const page = await openPage('GiftRankingPage', { without: ['sendGift'] })
  await page.findByText('24 件礼物')
  expect(page.queryByText(/^送礼/)).toBeNull()
})

// The new count comes from the refresh that `giftsChanged` sets off, with no tap to reload.
test('the first of the ranking gets a gift, and the ranking follows', async () => {
  const page = await openPage('GiftRankingPage')
  fireEvent.click(await page.findByText('送礼给榜首贺知遥'))
  await answerHost(page.host, '一朵玫瑰，背包有 9 件')
  await page.findByText('25 件礼物')
})

// Each screen is also opened with damaged replies.
for (const screen of ['GiftMallPage', 'GiftBag', 'GiftHistory', 'GiftRankingPage']) {
  testDamagedReplies(answer => openPage(screen, { answer }))
}
