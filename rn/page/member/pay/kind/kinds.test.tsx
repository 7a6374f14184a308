/*
 * Drives the pay components through a simulated host: pages are opened by route or as elements,
 * the member's taps are fired, and the payment sheet is answered by the text of its option. What
 * counts is what the member sees, which purchases are broadcast, and which requests the host has
 * logged. The clock is moved by hand, so waits and expiries take no real time.
 */
import { passTime } from '@test/clock'
import { hostRests } from '@test/hostRests'
import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, waitFor, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { equityBought } from '@/core/events/equityBought'
import { membershipBought } from '@/core/events/membershipBought'
import { PayButtonBlock } from '@/page/member/pay/kind/PayButtonBlock'
import { PayCom } from '@/page/member/pay/kind/PayCom'
import { PayComType } from '@/page/member/pay/model/payTypes'

type Page = Awaited<ReturnType<typeof openPage>>

const textOfButton = /^立即支付/

/**
 * Matches the end of the logged title, so a short name like `to_pay` is enough.
 */
const requests = ({ host }: Page, end: string) => host.log.entries.filter(({ title }) => title.endsWith(end))

/**
 * Waits until the first overlay is a sheet and closes it with the handler of the option that bears
 * `text`. A text that no option bears counts as cancelling.
 */
async function answerPayment({ host: { overlays } }: Page, text: string) {
  const overlay = await waitFor(() => {
    const [overlay] = overlays.shown
    if (overlay?.kind !== 'sheet') throw new Error('Nobody asks for money')
    return overlay
  })
  overlays.close(overlay, overlay.options.find(option => option.text === text)?.onPress ?? overlay.onCancel)
}

/**
 * The click toggles the agreement, so the box has to be unticked beforehand. A second try on the
 * same sheet must tap the button alone.
 */
async function buy(page: Page) {
  const button = await page.findByText(textOfButton)
  fireEvent.click(page.getByRole('checkbox'))
  fireEvent.click(button)
  passTime(1000)
}

/** Over another page: the first one of the host stays. */
async function openOver(route: string, switches?: Parameters<typeof openPage>[1]) {
  const page = await openPage(null, switches)
  page.host.open(route)
  const top = await page.openTop()
  // Looks the page up by its id at each call, so a test can poll it.
  const isOpen = () => page.host.pages.pages.some(({ react_id }) => react_id === top.react_id)
  return { ...top, isOpen }
}

/**
 * Hears purchases from the call on, so it has to come before the buying. The same array grows with
 * each one: "membership", or the type of the right, such as "addfr".
 */
function hearPurchases() {
  const bought: string[] = []
  membershipBought.hear(() => bought.push('membership'))
  equityBought.hear(({ equity_type }) => bought.push(`${equity_type}`))
  return bought
}

test('a page that sells one kind closes once it is bought', async () => {
  const page = await openOver('SinglePayPage?target_mem_id=5')
  const bought = hearPurchases()
  await buy(page)
  await answerPayment(page, '成功')
  await expect.poll(() => bought).toEqual(['membership'])
  await expect.poll(page.isOpen).toBe(false)
  // Exactly one order, though the purchase was both confirmed and broadcast.
  expect(requests(page, 'to_pay')).toHaveLength(1)
}, 30_000)

test('an order that finds its page closed asks nobody for money', async () => {
  let reply: (() => void) | undefined
  const page = await openOver('SinglePayPage?target_mem_id=3', {
    // Holds back the reply to `to_pay` until the test calls `reply`; other requests are answered
    // at once. That leaves time to close the page between order and answer.
    answer: (path, answer) =>
      path.includes('to_pay') ? new Promise(resolve => (reply = () => resolve(answer))) : answer,
  })
  await buy(page)
  await expect.poll(() => reply).toBeDefined()
  fireEvent.click(page.getByLabelText('返回'))
  await expect.poll(page.isOpen).toBe(false)
  reply?.()
  // The late answer has to work its way through first, or the check for overlays would pass too
  // early.
  await hostRests()
  expect(page.host.overlays.shown).toEqual([])
})

test('a kind that nobody sells says so, and its page learns that there is no list', async () => {
  const hidden: boolean[] = []
  const page = await openPage(
    <PayCom type={PayComType.Package} mem_id={77} onHideOfferList={isHidden => hidden.push(isHidden)} />,
  )
  await page.findByText('暂无可购买的套餐')
  // Told once, not twice: the list is hidden while it loads and stays hidden when it turns out
  // empty, so `isHidden` doesn't change.
  expect(hidden).toEqual([true])
})

test('of two tabs the one in front is sold; a tick for a pack is none for a membership that renews itself', async () => {
  const page = await openPage('MemberPayPop?type=6&target_mem_id=3&equity_type=addfr')
  fireEvent.click(await page.findByText('连续包月'))
  await page.findByText('立即支付 ￥78.4')
  fireEvent.click(page.getByRole('tab', { name: '加好友' }))
  await page.findByText('立即支付 ￥19.99')
  // The renewal terms belong to the membership chosen on the first tab and must not show beside a
  // pack.
  expect(page.queryByText('《自动续费协议》')).toBeNull()
  fireEvent.click(page.getByRole('checkbox'))
  fireEvent.click(page.getByRole('tab', { name: 'VIP会员' }))
  await page.findByText('《自动续费协议》')
  expect(page.getByRole('checkbox').getAttribute('aria-checked')).toBe('false')

  fireEvent.click(page.getByRole('tab', { name: '加好友' }))
  const bought = hearPurchases()
  await buy(page)
  await answerPayment(page, '成功')
  await expect.poll(() => bought).toEqual(['addfr'])
  // Packs aren't ordered through `to_pay`, so an entry here would mean that the membership of the
  // other tab was sold.
  expect(requests(page, 'to_pay')).toEqual([])
})

test('packs that did not come can be asked for again, beside memberships that did', async () => {
  let isBroken = true
  const page = await openPage('MemberPayPop?type=6&target_mem_id=3&equity_type=addfr', {
    // Reads `isBroken` at each request, so setting it to false mends the next try. Just the pack
    // list fails; the memberships keep their price of 244.6.
    answer: (path, reply) => (isBroken && path.includes('get_equity_offer_list') ? { result: 'error' } : reply),
  })
  await page.findByText('立即支付 ￥244.6')
  fireEvent.click(page.getByRole('tab', { name: '加好友' }))
  await page.findByText('点击重试')
  fireEvent.click(page.getByRole('tab', { name: 'VIP会员' }))
  await page.findByText('立即支付 ￥244.6')
  fireEvent.click(page.getByRole('tab', { name: '加好友' }))
  isBroken = false
  passTime(1000)
  fireEvent.click(await page.findByText('点击重试'))
  await page.findByText('立即支付 ￥19.99')
})

test('a button sells its own kind over a list of another, which comes back when the sheet closes', async () => {
  const page = await openPage(
    <>
      <PayCom type={PayComType.Package} mem_id={3} />
      <PayButtonBlock />
    </>,
  )
  await page.findByText('立即支付 ￥244.6')
  // Two `PayCom`s stand on the page, yet one request was made: the button's offers wait for the
  // tap.
  expect(requests(page, 'pay_h5_info')).toHaveLength(1)
  fireEvent.click(await page.findByText('立即开通'))
  // The list behind has a pay button as well, so the search is kept within the sheet.
  const sheet = within(await page.findByRole('dialog'))
  await sheet.findByText('开通商务会员')
  await sheet.findByText('立即支付 ￥33.73')
  fireEvent.click(sheet.getByLabelText('关闭'))
  // Both share one store: the sheet put its 33.73 in front, and closing it must give the list its
  // 244.6 back.
  await page.findByText('立即支付 ￥244.6')
})

test('the right that is offered at once can be bought as long as its price holds', async () => {
  const page = await openOver('MemberPayPop?type=7&fr=popup')
  await page.findByText('立即支付 ￥9.9')
  await page.findByLabelText(/^距优惠结束 00:0/)
  // The label began with 00:0, so less than ten minutes were left, and eleven are past the end.
  passTime(11 * 60_000)
  await expect.poll(page.isOpen).toBe(false)
})

test('where nothing is offered at once, the sheet says so', async () => {
  const page = await openPage('MemberPayPop?type=7')
  await page.findByText('暂无可购买的套餐')
})

test.each([
  ['Google Play', { account: 'googlePlay' }],
  ['an iPhone', { platform: 'ios' }],
] as const)(
  'the shop of %s takes the money: no coupons, no other methods, and a refusal buys nothing',
  async (_name, switches) => {
    const page = await openPage('MemberPayPop?target_mem_id=3', switches)
    const bought = hearPurchases()
    // The tests above show 244.6 for the same kind; bought from the shop, it stands at 20 more.
    await page.findByText('立即支付 ￥264.6')
    expect(page.queryByText('支付宝支付')).toBeNull()
    expect(page.queryByText('优惠券')).toBeNull()
    await buy(page)
    await answerPayment(page, '失败')
    await expect.poll(() => page.host.overlays.toast?.text).toBe('支付失败，请稍后重试')
    expect(bought).toEqual([])
    // Not `buy` again: the box is ticked from the first try, and another click would untick it.
    fireEvent.click(page.getByText(textOfButton))
    await answerPayment(page, '成功')
    await expect.poll(() => bought).toEqual(['membership'])
    // The shop takes the money itself, so no order is made through `to_pay`, neither by the
    // refused try nor by the paid one.
    expect(requests(page, 'to_pay')).toEqual([])
  },
)

test('on an iPhone a pack costs coins; who has too few buys some first', async () => {
  const page = await openPage('MemberPayPop?type=2&equity_type=addfr', { platform: 'ios' })
  const bought = hearPurchases()
  await page.findByText('立即支付 19.99栖点')
  // The coins at hand don't reach for 50, so the button offers to buy coins; going back to 20
  // makes it a purchase again.
  fireEvent.click(page.getByText('50次加好友'))
  await page.findByText('栖点不足，去充值')
  fireEvent.click(page.getByText('20次加好友'))
  await buy(page)
  await expect.poll(() => bought).toEqual(['addfr'])
  // Lets a possible second request arrive before they are counted, since coins must be spent once.
  await hostRests()
  expect(requests(page, 'purchase_equity')).toHaveLength(1)
})

// Damaged replies are tried on a page that sells memberships and on the sheet of the single right,
// which draw on different data.
testDamagedReplies(answer => openPage('SinglePayPage?target_mem_id=3', { answer }))
testDamagedReplies(answer => openPage('MemberPayPop?type=7&fr=popup', { answer }))
