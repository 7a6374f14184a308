/*
 * Plays whole purchases on the pages around unlocks, from the tap on a pack through the order and
 * the paying app to the message that the member reads. `openSale` brings the sale page to where a
 * pack is chosen, `answerPayment` stands for the app that takes the money, and `asked` reads from
 * the host's log what was requested. The later tests turn to the sheet about unlocks, its texts,
 * the refill list and the promotion. Where a test expects that nothing happens, it lets the host
 * come to rest first.
 */
import { passTime } from '@test/clock'
import { hostRests } from '@test/hostRests'
import { type OpenedPage, openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { visitEquityBought } from '@/core/events/visitEquityBought'
import { PayComType } from '@/page/member/pay/model/payTypes'
import { formatEquityLeft } from '@/page/member/unlock/EquityLeftNum'
import { getBannerInfo, getModalConfig, getModalSubtitle } from '@/page/member/unlock/unlockOffers'

type Switches = Parameters<typeof openPage>[1]

/**
 * Matches the end of a log title, so 'package_pre_pay' finds the orders and 'sku_page' the loads
 * of the sale. The length of the result tells how often each was asked for.
 */
const asked = ({ host }: OpenedPage, end: string) => host.log.entries.filter(({ title }) => title.endsWith(end))

/** What comes of the other app that asks for the money. */
async function answerPayment({ host: { overlays } }: OpenedPage, text: string) {
  // The sheet comes only after the order has been answered. Throwing makes `waitFor` try again
  // until then, and narrows the overlay to a sheet for the lines below.
  const overlay = await waitFor(() => {
    const [overlay] = overlays.shown
    if (overlay?.kind !== 'sheet') throw new Error('Nobody asks for money')
    return overlay
  })
  // A text that no option bears ends like a cancelled sheet, so a misspelt answer does not fail
  // here but in what the test expects later.
  overlays.close(overlay, overlay.options.find(option => option.text === text)?.onPress ?? overlay.onCancel)
}

/**
 * Listens for purchases before anything can be paid, so `bought` holds those of the whole test.
 * `isOpen` and `toast` are functions because they must read the host at the moment of asking, not
 * when the page was opened.
 */
async function openSale(switches?: Switches) {
  const { host, openTop } = await openPage(null, switches)
  host.open('BuyOneUnlockPage?fr=search')
  const page = await openTop()
  const bought: unknown[] = []
  visitEquityBought.hear(purchase => bought.push(purchase))
  fireEvent.click(await page.findByText('10次人脉解锁'))
  // The price is part of the button's text, so this throws unless the pack of ten is the chosen
  // one. Each tap then moves the clock on by a second.
  const buy = () => {
    fireEvent.click(page.getByText('立即支付 ￥68'))
    passTime(1000)
  }
  // Compares the id of this very page, so another page of the same kind would not count as it.
  const isOpen = () => host.pages.pages.some(({ react_id }) => react_id === page.react_id)
  return { page, bought, buy, isOpen, toast: () => host.overlays.toast?.text }
}

// Between the two taps nothing is awaited, so the reply to the first order cannot have been
// handled when the second tap comes. One order in the log and one purchase in `bought` show that
// the second tap did nothing.
test('the pack on the button is ordered once for two taps; every page hears of it, and the sale closes', async () => {
  const { page, bought, buy, isOpen, toast } = await openSale()
  fireEvent.click(page.getByText(/^支付宝支付/))
  buy()
  buy()
  await answerPayment(page, '成功')
  await expect.poll(() => bought).toEqual([{ fr: 'search' }])
  await waitFor(() => expect(isOpen()).toBe(false))
  expect(toast()).toContain('购买成功')
  const orders = asked(page, 'package_pre_pay')
  expect(orders).toHaveLength(1)
  expect(asked(page, 'mem_buy_btn.show').map(({ detail }) => detail)).toEqual([
    expect.objectContaining({ price: '低至 5.6 元/次', fr: 'search' }),
  ])
  const reply = { pay_type: 'ali_app', pay_info: { subject: '10次人脉解锁', amount: 68 } }
  expect(orders[0]).toMatchObject({ detail: { reply } })
})

// The first two orders are accepted but cannot be paid: one names a way that `useVisitEquityPay`
// does not list, the other lacks `pay_info`. The third is refused by the server, which is why its
// text differs.
test.each([
  ['an order for a way that packs do not know', { pay_type: 'ali_app_sign', pay_info: {} }, '订单生成失败，请稍后重试'],
  ['an order without anything to pay', { pay_type: 'wx_app' }, '订单生成失败，请稍后重试'],
  ['a refused order', { result: 'fail', error_msg: '已下架' }, '支付失败，请稍后重试'],
])('%s buys nothing, and says so', async (_order, reply, text) => {
  const { page, bought, buy, toast } = await openSale({
    // The row is spread after 'ok', so a row with its own `result` replaces it. Other requests
    // keep the reply they were given.
    answer: (path, given) => (path.includes('package_pre_pay') ? { result: 'ok', ...reply } : given),
  })
  buy()
  await expect.poll(toast).toBe(text)
  // A second tap must order again: had the failure left the page marked as ordering, the count
  // would stay at one.
  buy()
  await expect.poll(() => asked(page, 'package_pre_pay')).toHaveLength(2)
  expect([bought, page.host.overlays.shown]).toEqual([[], []])
})

// The late word from WeChat reaches `bought`, yet the page stays open and shows no toast, because
// `toPay` had already answered false. Alipay's refusal is certain, so it is told, and the count of
// purchases stays at one.
test('whom Alipay refuses is told; a silent WeChat is not called a failure, and may still tell of the money', async () => {
  const { page, bought, buy, isOpen, toast } = await openSale()
  buy()
  await answerPayment(page, '成功，消息迟到')
  await expect.poll(() => bought).toHaveLength(1)
  expect([isOpen(), toast()]).toEqual([true, undefined])

  fireEvent.click(page.getByText(/^支付宝支付/))
  buy()
  await answerPayment(page, '失败')
  await expect.poll(toast).toBe('支付失败，请稍后重试')
  expect(bought).toHaveLength(1)
})

// Holds the reply back until the page is gone. `arrive` is replaced when the order is sent, so its
// differing from `none` is the sign that the page may now be closed; closing earlier would test a
// page that never ordered.
test('an order that finds the page closed asks nobody for money', async () => {
  let arrive = () => {}
  const { page, buy } = await openSale({
    answer: (path, reply) =>
      path.includes('package_pre_pay') ? new Promise(resolve => (arrive = () => resolve(reply))) : reply,
  })
  const none = arrive
  buy()
  await expect.poll(() => arrive).not.toBe(none)
  page.host.pages.close()
  arrive()
  // That no sheet appears cannot be waited for, so everything started by the reply must have run
  // before the check.
  await hostRests()
  expect(page.host.overlays.shown).toEqual([])
})

// Counts three loads: the broken first one, the retry that succeeds, and the broken one which the
// purchase event sets off. After the third the number from the second must still stand.
test('what is on sale stays when it cannot be loaded anew', async () => {
  let isBroken = true
  const page = await openPage('BuyOneUnlockPage', {
    answer: (path, reply) => (isBroken && path.includes('sku_page') ? { result: 'error' } : reply),
  })
  const retry = await page.findByText('点击重试')
  isBroken = false
  fireEvent.click(retry)
  await page.findByText('当前剩余 1 次')
  isBroken = true
  visitEquityBought.send({})
  await expect.poll(() => asked(page, 'sku_page')).toHaveLength(3)
  await hostRests()
  // `getByText` throws when the text is gone, so the call is itself the check.
  page.getByText('当前剩余 1 次')
})

test('a shop that forbids the ways to pay for packs sells none, and still memberships', async () => {
  const page = await openPage('BuyOneUnlockPage', { account: 'googlePlay' })
  await page.findByText('暂无可购买的解锁包')
  expect(page.queryByText(/支付/)).toBeNull()
  fireEvent.click(page.getByText('购买会员'))
  await waitFor(() => expect(page.host.pages.front?.target).toBe('MemberPayPop'))
})

// The last column is the page that opens in the first row, but a text to be found in the other
// rows; hence the two ways of waiting below.
test.each([
  ['paying', '购买', 'BuyOneUnlockPage'],
  ['business', '升级', /^人脉解锁剩余\d+次，升级会员/],
  ['lapsed', '立即续费', '续费商务会员'],
  ['member', '立即开通', '开通商务会员'],
] as const)('the sheet about unlocks offers to %s: %s', async (account, button, end) => {
  const page = await openPage('MemberSearchUnlockPop?animation_disabled=1&transparent=1', { account })
  fireEvent.click(await page.findByText(button))
  if (end === 'BuyOneUnlockPage') await waitFor(() => expect(page.host.pages.front?.target).toBe(end))
  else await page.findByText(end)
})

// With 3 left, kind 2 is offered membership 3, while kind 8 keeps its own kind and is offered more
// unlocks. For kinds 1 and 9 the records are empty, so the banner has no text and the subtitle no
// '3次'.
test.each([
  [2, true, PayComType.ModalWithPackage, 3, undefined],
  [8, true, PayComType.ModalWithEquity, 8, 'search_unlock'],
  [1, false, undefined, undefined, undefined],
  [9, false, undefined, undefined, undefined],
])('kind %i with few unlocks left', (kind, isOffered, type, mem_id, equityType) => {
  const config = getModalConfig(kind, 3, true)
  expect([config.type, config.mem_id, config.equityType]).toEqual([type, mem_id, equityType])
  expect([Boolean(getBannerInfo(kind).desc), config.subtitle?.includes('3次') ?? false]).toEqual([isOffered, isOffered])
})

// Numbers below 100,000 stay as they are; from there on they are told in ten thousands with one
// decimal, so 123,456 becomes 12.3万 and 100,050 still reads 10.0万.
test('texts of what is left and of what is recommended', () => {
  expect([99_999, 100_000, 100_050, 123_456].map(formatEquityLeft)).toEqual([99_999, '10.0万', '10.0万', '12.3万'])
  expect(getModalSubtitle('addfr', '加好友')).toBe('为您推荐加好友方案')
  expect(getModalSubtitle('addfr')).toBe('为您推荐方案')
})

/**
 * Replaces only the member's record. The 100,000 left of the first right gives the text '10.0万',
 * by which the tests find and tap it.
 */
const refill = (platform: 'ios' | 'android') =>
  openPage('enterpriseRecruitmentMember', {
    platform,
    answer: (path, reply) =>
      path.includes('get_is_member_info')
        ? {
            result: 'ok',
            mem_info: {
              equity_list: [
                { type: 'addfr', name: '加好友', left: 100_000 },
                { type: 'coupon', name: '优惠券', left: 1 },
              ],
            },
          }
        : reply,
  })

test('a right is picked from the list to buy more of it; iPhones list no coupons', async () => {
  const page = await refill('android')
  await page.findByText('优惠券')
  fireEvent.click(page.getByText('10.0万'))
  await page.findByText('为你推荐加好友充值方案')

  const phone = await refill('ios')
  await phone.findByText('10.0万')
  expect(phone.queryByText('优惠券')).toBeNull()
})

// The second opening differs only in an end that has long passed. Its request must be in the log
// before the missing button means anything, as the button is also missing while the promotion
// loads.
test('a promoted right is sold from the top of the page until the promotion ends', async () => {
  const page = await openPage('enterpriseRecruitmentMember')
  fireEvent.click(await page.findByText('立即抢购'))
  await page.findByText('购买人脉解锁券加油包，持续畅览人脉！')

  const later = await openPage('enterpriseRecruitmentMember', {
    answer: (path, reply) =>
      path.includes('equity_hero') ? { ...(reply as object), expire_time: '2020-01-01 00:00:00' } : reply,
  })
  await later.findByText('我的权益')
  await expect.poll(() => asked(later, 'get_equity_hero')).toHaveLength(1)
  await hostRests()
  expect(later.queryByText('立即抢购')).toBeNull()
})

testDamagedReplies(answer => openPage('BuyOneUnlockPage', { answer }))
testDamagedReplies(answer => openPage('MemberSearchUnlockPop?transparent=1', { answer }))
