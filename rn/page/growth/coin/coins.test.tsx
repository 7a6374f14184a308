/*
 * Drives the coin pages and the payment functions beneath them against a simulated host. The page
 * tests press buttons as a member would, let `answerHost` play how the payment went, and then read
 * the balance, the toast and the request log. The others start a host first and call
 * `fetchProductList`, `buyCoins` or a shop's payment function directly. The balance starts at 30
 * coins, so an expected 90 stands for 60 coins bought.
 */
import { answerHost } from '@test/answerHost'
import { hostRests } from '@test/hostRests'
import { openPage } from '@test/openPage'
import { startHost } from '@test/startHost'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, waitFor } from '@testing-library/react'
import { NativeModules } from 'react-native'
import { expect, test, vi } from 'vitest'
import { AppConfig } from '@/core/config/AppConfig'
import { kel_get } from '@/core/request/kel_get'
import { buyCoins } from '@/page/growth/coin/buyCoins'
import { fetchProductList, payRoad } from '@/page/growth/coin/coinMenu'
import { payByGooglePlay, payByIap } from '@/page/growth/coin/payForCoins'

/**
 * The sheet for a price of 100 coins, which is more than the 30 at hand.
 */
const sheet = 'KelcoinModal?title=栖点余额不足&min_balance=100'
/**
 * The log entries whose title holds the path. Tests count them to see how many orders were made.
 */
const askedFor = ({ log }: ReturnType<typeof startHost>, path: string) =>
  log.entries.filter(({ title }) => title.includes(path))

test.each(['支付宝支付', '微信支付'])(
  '%s: a cancelled payment leaves the button, a paid one the coins',
  async method => {
    const page = await openPage('KelcoinRechargePage')
    fireEvent.click(await page.findByText(method))
    fireEvent.click(page.getByText('680'))
    fireEvent.click(page.getByText('立即充值'))
    // The button now shows that a payment is running. This press must not make a second order,
    // which the count of one below proves.
    fireEvent.click(page.getByText('充值中...'))
    await answerHost(page.host, '失败')
    expect(askedFor(page.host, 'get_kelcoin_order')).toHaveLength(1)
    // Waits up to 3 seconds, because `findByText` gives up after 1 second by default.
    const again = await page.findByText('立即充值', {}, { timeout: 3000 })
    // WeChat tells only of a success.
    expect(page.host.overlays.toast?.text).toBe(method === '微信支付' ? undefined : '支付失败，请稍后重试')
    fireEvent.click(again)
    await answerHost(page.host, '成功')
    // The 30 coins from before and the 680 bought.
    await page.findByText('710')
    expect(page.host.overlays.toast?.text).toBe('充值成功')
    expect(page.getByText('立即充值')).toBeTruthy()
  },
)

test.each([{ platform: 'ios' }, { account: 'googlePlay' }] as const)(
  "the phone's own shop sells coins: %o",
  async phone => {
    const page = await openPage('KelcoinRechargePage', phone)
    fireEvent.click(await page.findByText('立即充值'))
    expect(page.queryByText('微信支付')).toBeNull()
    await answerHost(page.host, '成功')
    await page.findByText('90')
  },
)

test('who has paid, but was not heard, pays no second time', async () => {
  const page = await openPage('KelcoinRechargePage')
  const orders = () => askedFor(page.host, 'get_kelcoin_order').length
  fireEvent.click(await page.findByText('微信支付'))
  fireEvent.click(page.getByText('立即充值'))
  await waitFor(() => expect(page.host.overlays.shown).toHaveLength(1))
  // Faked only once the payment overlay is up, so that the opening of the page runs on real
  // timers. With `shouldAdvanceTime` the faked clock also moves along with real time between the
  // manual steps.
  vi.useFakeTimers({ shouldAdvanceTime: true, toFake: ['setTimeout', 'clearTimeout'] })
  await answerHost(page.host, '成功，很晚才确认')
  await hostRests()
  fireEvent.click(page.getByText('充值中...'))
  // Four steps of 2000 ms give the purchase 8 seconds to hear of the late confirmation.
  for (let question = 0; question < 4; question += 1) {
    await vi.advanceTimersByTimeAsync(2000)
    await hostRests()
  }
  await page.findByText('90')
  expect(orders()).toBe(1)
})

test('the sheet offers what covers the price, and goes when the coins are there; other pages follow', async () => {
  const below = await openPage('KelcoinRechargePage')
  await below.findByText('30')
  below.host.open(sheet)
  const top = await below.openTop()
  await top.findByText('当前余额 30 栖点，需要 100 栖点')
  // With 30 of 100 coins, 70 are missing, so a product of 60 would not do. The one bought here
  // brings 300, hence the 330 at the end.
  expect(top.queryByText('60')).toBeNull()
  fireEvent.click(top.getByText('立即充值'))
  await answerHost(top.host, '成功')
  // The sheet has closed by itself when the page below is in front again.
  await waitFor(() => expect(below.host.pages.front?.react_id).toBe(below.react_id))
  await below.findByText('330')
})

test('a refused order is told, and nobody is asked for money', async () => {
  const page = await openPage(sheet, {
    answer: (path, reply) =>
      path.includes('get_kelcoin_order') ? { result: 'error', error_code: 1, error_msg: '这个套餐已下架' } : reply,
  })
  fireEvent.click(await page.findByText('立即充值'))
  await waitFor(() => expect(page.host.overlays.toast?.text).toBe('这个套餐已下架'))
  // No payment overlay came up, so the refusal ended the purchase before any payment was asked
  // for.
  expect(page.host.overlays.shown).toEqual([])
  await page.findByText('立即充值')
})

// Each row holds the function, the native method it calls, the codes that count as paid, those
// that do not, and the field they come in. Codes are compared as strings, so 0 and '0' both pass
// for Google Play, while `true` is not '1' for the other shop.
test.each([
  [payByGooglePlay, 'googlePay', [0, '0'], [1, null, ''], 'responseCode'],
  [payByIap, 'iap', [1, '1'], [0, null, true], 'result'],
] as const)('only what the shop calls paid is paid: %#', async (pay, method, paid, unpaid, field) => {
  startHost({ account: 'googlePlay' })
  const outcomes = [...paid, ...unpaid].map(code => JSON.stringify({ [field]: code }))
  const onSuccess = vi.fn()
  // Text that does not parse and JSON without the field must neither throw nor count as paid. Of
  // the seven answers in a row, two are paid.
  for (const outcome of [...outcomes, 'not JSON', '[]']) {
    const answer = (_order: string, done: (text: string) => void) => done(outcome)
    Object.assign(NativeModules.KeltoNative, { [method]: answer })
    await pay('coins', onSuccess)
  }
  expect(onSuccess).toHaveBeenCalledTimes(2)
})

test('a host of Google Play has its own menu on every phone; a least balance of 0 is not sent', async () => {
  const paths: string[] = []
  const answer = (path: string, reply: unknown) => {
    paths.push(path)
    return reply
  }
  // The platform is iOS, yet the road must be Google's, because `payRoad` looks at the host's
  // Google payment before the platform.
  startHost({ account: 'googlePlay', platform: 'ios', answer })
  expect(payRoad()).toBe('google_pay')
  expect(await fetchProductList(payRoad(), 0)).toMatchObject({ kelcoin: 30, products: { length: 6 } })
  await fetchProductList(payRoad(), 100)
  const [all, dear] = paths.filter(path => path.includes('kelcoin/google_menu'))
  expect(all).not.toContain('min_balance')
  expect(dear).toContain('min_balance=100')
})

test('a payment that seemed to have failed is not paid for again once its coins are there', async () => {
  startHost()
  const pay = vi.fn(async () => undefined)
  const buy = () => buyCoins({ road: 'android', pay })
  expect(await buy()).toBe(false)
  // Brings the coins of the first attempt, which had looked like a failure. The next `buy` then
  // answers true without calling `pay`.
  await kel_get('bizmember/buy/coins', {}, AppConfig.node)
  expect(await buy()).toBe(true)
  expect(pay).toHaveBeenCalledTimes(1)
})

// The page and the sheet must both withstand damaged replies.
testDamagedReplies(answer => openPage('KelcoinRechargePage', { answer }))
testDamagedReplies(answer => openPage(sheet, { answer }))
