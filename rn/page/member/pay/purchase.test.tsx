/*
 * Runs whole purchases against a fake host: a page is opened, its buttons are pressed, and the
 * tests check events, toasts, open pages and the number of requests. `openOver` opens a route and
 * gathers what can be observed, `answerPayment` plays the payment app's sheet, and
 * `payFromBalance` goes through a purchase from the balance. Switches passed to the host replace
 * or hold back single server answers, which is how lost, late and refused replies are made.
 */
import { passTime } from '@test/clock'
import { hostRests } from '@test/hostRests'
import { openPage } from '@test/openPage'
import { startHost } from '@test/startHost'
import { fireEvent, waitFor, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { equityBought } from '@/core/events/equityBought'
import { membershipBought } from '@/core/events/membershipBought'
import { PayButtonBlock } from '@/page/member/pay/kind/PayButtonBlock'
import { watchDeal } from '@/page/member/pay/memberDeal'

type Switches = NonNullable<Parameters<typeof openPage>[1]>

/**
 * Matches the start only, because the price follows it, as in `立即支付 ￥19.9`.
 */
const textOfButton = /^立即支付/

/** Opens it over another page: the first one of the host stays. */
async function openOver(route: string, switches?: Switches) {
  const { host, openTop } = await openPage(null, switches)
  host.open(route)
  const page = await openTop()
  // Collects the purchase events in order, so comparing the whole list also shows that none came
  // twice.
  const bought: string[] = []
  membershipBought.hear(() => bought.push('membership'))
  equityBought.hear(({ equity_type }) => bought.push(`${equity_type}`))
  return {
    ...page,
    bought,
    isOpen: () => host.pages.pages.some(({ react_id }) => react_id === page.react_id),
    toast: () => host.overlays.toast?.text,
    // Counts logged requests by the end of their title. It is a running total since the host
    // started, not since the last check.
    asked: (end: string) => host.log.entries.filter(({ title }) => title.endsWith(end)).length,
  }
}

async function answerPayment({ host: { overlays } }: Awaited<ReturnType<typeof openPage>>, text: string) {
  // The payment sheet comes only after the order has been answered, so the error makes `waitFor`
  // try again until it is there.
  const overlay = await waitFor(() => {
    const [overlay] = overlays.shown
    if (overlay?.kind !== 'sheet') throw new Error('Nobody asks for money')
    return overlay
  })
  // A text that matches no option falls back to cancelling, so a misspelt choice acts like a
  // dismissed sheet.
  overlays.close(overlay, overlay.options.find(option => option.text === text)?.onPress ?? overlay.onCancel)
}

test('who begins to wait while the deal is asked for learns of its end too', async () => {
  // Holds the answers back, so that both watchers are waiting before either hears anything.
  const replies: (() => void)[] = []
  const done = { result: 'ok', memdeal: { st: 1 } }
  startHost({
    answer: (path, reply) =>
      path.includes('get_memdeal_data') ? new Promise(answer => replies.push(() => answer(done))) : reply,
  })
  const first = watchDeal('deal-1')
  await expect.poll(() => replies).toHaveLength(1)
  const second = watchDeal('deal-1')
  // The second watcher sends its own request while the first is still open; both are then answered
  // and both must resolve to true.
  await expect.poll(() => replies).toHaveLength(2)
  for (const reply of replies) reply()
  expect(await Promise.all([first, second])).toEqual([true, true])
})

test.each([
  ['MemberPayPop?type=2&equity_type=addfr', 'addfr'],
  ['MemberPayV2?target_mem_id=3', 'membership'],
])(
  '%s closes when WeChat tells only later that it is paid',
  async (route, goods) => {
    const page = await openOver(route)
    await page.findByText(textOfButton)
    fireEvent.click(page.getByText('微信支付'))
    fireEvent.click(page.getByText(textOfButton))
    fireEvent.click(await page.findByText('同意并继续'))
    await answerPayment(page, '成功，消息迟到')
    // The event comes only after the deal has been asked about, hence 15 seconds here and 30 for
    // the whole test, more than the runner's default.
    await expect.poll(() => page.bought, { timeout: 15_000 }).toEqual([goods])
    await expect.poll(page.isOpen).toBe(false)
    expect(page.toast()).toBeUndefined()
  },
  30_000,
)

test('who has paid by WeChat without a word is not asked again before the server had time to hear of it', async () => {
  // The answer below reads this variable on each request, so setting it to 1 later makes the next
  // question about the deal find it paid.
  let st = 0
  const page = await openOver('MemberPayV2?target_mem_id=3', {
    answer: (path, reply) => (path.includes('get_memdeal_data') ? { result: 'ok', memdeal: { st } } : reply),
  })
  await page.findByText(textOfButton)
  fireEvent.click(page.getByText('微信支付'))
  fireEvent.click(page.getByText(textOfButton))
  fireEvent.click(await page.findByText('同意并继续'))
  await answerPayment(page, '失败')
  // The payment sheet said it failed, yet the deal is asked about twice before the test goes on to
  // the second tap.
  await expect.poll(() => page.asked('get_memdeal_data'), { timeout: 15_000 }).toBe(2)
  await hostRests()
  passTime(1000)
  fireEvent.click(page.getByText(textOfButton))
  await hostRests()
  st = 1
  await expect.poll(() => page.bought, { timeout: 15_000 }).toEqual(['membership'])
  // Two taps have led to one `create_order`, and no payment sheet is left open: the second tap
  // waited for the first deal.
  expect([page.asked('create_order'), page.host.overlays.shown]).toEqual([1, []])
}, 30_000)

test('an order that finds its sheet opened anew asks nobody for money', async () => {
  let reply: (() => void) | undefined
  const page = await openPage(<PayButtonBlock mem_id={3} />, {
    // Only the order is held back. Its answer is kept in `reply` until the sheet has been closed
    // and opened again.
    answer: (path, answer) =>
      path.includes('to_pay') ? new Promise(resolve => (reply = () => resolve(answer))) : answer,
  })
  fireEvent.click(await page.findByText('立即开通'))
  const sheet = within(await page.findByRole('dialog'))
  fireEvent.click(await sheet.findByRole('checkbox'))
  fireEvent.click(await sheet.findByText(textOfButton))
  await expect.poll(() => reply).toBeDefined()
  fireEvent.click(sheet.getByLabelText('关闭'))
  await waitFor(() => expect(page.queryByRole('dialog')).toBeNull())
  passTime(1000)
  fireEvent.click(page.getByText('立即开通'))
  // Waits for the offers of the new sheet, so that the old order's answer surely arrives while
  // that sheet is open.
  await page.findByText('12个月')
  reply?.()
  await hostRests()
  expect(page.host.overlays.shown).toEqual([])
})

/** The server does what it is asked. Its answers to these paths get lost. */
const losing = (...paths: string[]): Switches => ({
  answer(path, reply) {
    // Without coupons the price stays at the 19.9 that `payFromBalance` looks for.
    if (path.includes('coupon_list')) return { result: 'ok', coupons: [] }
    // The reply has already been made when this throws, so a lost order has still lowered the
    // balance.
    if (paths.some(lost => path.includes(lost))) throw new Error('断网')
    return reply
  },
})

async function payFromBalance(switches: Switches) {
  const page = await openOver('MemberPayPop?target_mem_id=2', switches)
  fireEvent.click(await page.findByText('1个月'))
  // The label holds more than these words, so an exact match would not find it.
  fireEvent.click(await page.findByText('余额支付', { exact: false }))
  fireEvent.click(page.getByRole('checkbox'))
  // The full text makes the test wait until the one-month offer is the one being paid for.
  fireEvent.click(await page.findByText('立即支付 ￥19.9'))
  return page
}

test('what the balance has paid is bought, though the answer to the order is lost', async () => {
  const page = await payFromBalance(losing('to_pay'))
  // `spendFrom` reads the balance before and after the lost answer, finds it lower and reports the
  // purchase as made.
  await expect.poll(() => page.bought).toEqual(['membership'])
  await expect.poll(page.isOpen).toBe(false)
  expect([page.toast(), page.asked('to_pay')]).toEqual(['购买成功', 1])
})

test('without a connection nobody says that it has failed, and the next tap does not pay again', async () => {
  // Starts empty, so the balance can be read before the order. The first order then adds the
  // balance path, and the second look fails as well.
  const lost: string[] = []
  const { answer } = losing('to_pay')
  const page = await payFromBalance({
    answer(path, reply) {
      if (path.includes('to_pay')) lost.push('api/balance')
      if (lost.some(end => path.includes(end))) throw new Error('断网')
      return answer?.(path, reply)
    },
  })
  await expect.poll(page.toast).toMatch(/^网络异常，暂时无法确认/)
  // The connection is back. On the next tap the balance is below the one remembered, so
  // `spendFrom` answers as bought without ordering again, and `to_pay` stays at 1.
  lost.length = 0
  passTime(1000)
  fireEvent.click(page.getByText(textOfButton))
  await expect.poll(() => page.bought).toEqual(['membership'])
  expect(page.asked('to_pay')).toBe(1)
})

test('an order that the server refuses has failed', async () => {
  const page = await payFromBalance({
    answer: (path, reply) => {
      if (path.includes('coupon_list')) return { result: 'ok', coupons: [] }
      // The balance is 50 on each look, so nothing seems to have been taken and the refusal counts
      // as a failure.
      return path.includes('api/balance') ? { result: 'ok', balance: 50 } : path.includes('to_pay') ? refused : reply
    },
  })
  await expect.poll(page.toast).toBe('支付失败，请稍后重试')
  expect(page.bought).toEqual([])
})
/**
 * Declared below the test that uses it, which works because the callback reads it only when the
 * test runs.
 */
const refused = { result: 'error', error_msg: '这个套餐已下架' }
