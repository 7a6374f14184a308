/*
 * Runs `nativePayAction` against the test host and checks how a payment settles when the member
 * pays, fails, cancels, comes back without an answer or starts another one. `isGuessed` is what
 * separates the failures: false where the host refuses at once, true where only the end of a wait
 * or a newer payment speaks for it.
 */
import { startHost } from '@test/startHost'
import { expect, test, vi } from 'vitest'
import { PayAction } from '@/page/member/pay/model/payTypes'
import { nativePayAction } from '@/page/member/pay/nativePayAction'

const info = { order: 'deal-1' }
/**
 * Answers the first sheet in the list. A text that no option bears ends in `onCancel`, as if the
 * member had cancelled.
 */
const chosen = (host: ReturnType<typeof startHost>, text: string) => {
  const [sheet] = host.overlays.shown
  if (sheet?.kind !== 'sheet') throw new Error('Nobody asks for money')
  host.overlays.close(sheet, sheet.options.find(option => option.text === text)?.onPress ?? sheet.onCancel)
}

// WeChat reports nothing but success, so a failure and a cancellation both end by the timer that
// starts on the return to the app.
test.each([
  ['成功', 'paid'],
  ['失败', { isGuessed: true }],
  ['取消', { isGuessed: true }],
  // The news came after the wait: the deal tells.
  ['成功，消息迟到', { isGuessed: true }],
])('WeChat: %s', async (outcome, end) => {
  const host = startHost()
  host.open('MineView')
  const payment = nativePayAction(PayAction.NativeWxPay, info).then(
    () => 'paid',
    failure => failure,
  )
  await expect.poll(() => host.overlays.shown).toHaveLength(1)
  chosen(host, outcome)
  if (typeof end === 'string') expect(await payment).toBe(end)
  else expect(await payment).toMatchObject(end)
})

test('WeChat that does not come to the front has failed; a host without it says so at once', async () => {
  startHost({ without: ['wx_pay'] })
  await expect(nativePayAction(PayAction.WxAppRenewalSign, info)).rejects.toMatchObject({ isGuessed: false })

  const host = startHost()
  // The app never leaves the front, so no move resets the first timer, and it runs its full 5000 +
  // 1000 ms.
  vi.spyOn(host.pages, 'setInFront').mockReturnValue()
  vi.useFakeTimers()
  // The expectation is attached before the clock moves, so the rejection finds a handler waiting.
  const payment = expect(nativePayAction(PayAction.NativeWxPay, info)).rejects.toMatchObject({ isGuessed: true })
  await vi.advanceTimersByTimeAsync(6000)
  await payment
})

test('a new payment ends the wait for the one before', async () => {
  const host = startHost()
  const first = expect(nativePayAction(PayAction.NativeWxPay, info)).rejects.toMatchObject({ isGuessed: true })
  // Starting this one calls `giveUp` of the first straight away, which rejects it as guessed. Its
  // sheet stays open, hence two below.
  const second = nativePayAction(PayAction.NativeAliPay, info)
  await first
  await expect.poll(() => host.overlays.shown).toHaveLength(2)
  // The late answer belongs to the replaced payment and must leave the wait for Alipay alone.
  chosen(host, '失败')
  chosen(host, '成功')
  await second
})

test('a payment on a web page has failed as far as anybody knows, once the member is back', async () => {
  const host = startHost()
  host.open('MineView')
  const { react_id } = host.pages.front ?? {}
  Object.assign(console, { kt_react_id: react_id })
  const payment = expect(nativePayAction(PayAction.WxWebPay, 'https://web.kelto.example/pay/wechat?order=1')).rejects
  // The web page has to be in front before it is closed: `onHostResume` gives up only after a
  // pause.
  await expect.poll(() => host.pages.front?.react_id).not.toBe(react_id)
  host.pages.close()
  await payment.toMatchObject({ isGuessed: true })
})

test('a host that loses the answer of Alipay keeps nobody waiting', async () => {
  const host = startHost()
  host.open('MineView')
  host.modules.KeltoNative.zfb_pay = () => {}
  vi.useFakeTimers()
  const payment = expect(nativePayAction(PayAction.NativeAliPay, info)).rejects.toMatchObject({ isGuessed: true })
  // The patience of 30,000 ms starts on the return to the front, so the app must leave and come
  // back before the clock is moved 31,000 ms.
  host.pages.setInFront(false)
  host.pages.setInFront(true)
  await vi.advanceTimersByTimeAsync(31_000)
  await payment
})
