/*
 * Checks the rules of the pay model that need no screen: which pay type an order asks for, which
 * action its reply leads to, how countdowns are cut into parts, and what a click on an offer
 * records. A host is started where the result depends on its abilities or its log, and the clock
 * stands still for the countdowns.
 */
import { startHost } from '@test/startHost'
import { expect, test, vi } from 'vitest'
import {
  getCountdown,
  getCountdownParts,
  getDiscountCountdown,
  parseDateTimeText,
} from '@/page/member/pay/model/countdown'
import { getOfferPingParams, pingOfferClick } from '@/page/member/pay/model/payPings'
import { getPayActionByPayType, getPayTypeByPayMethod, PayAction, PayMethod } from '@/page/member/pay/model/payTypes'

test('a renewal is signed with WeChat in the way that the host knows', () => {
  startHost()
  expect(getPayTypeByPayMethod(PayMethod.Wx, 1)).toBe('wx_app_renewal_sign')
  // `requested` looks at `KeltoNative.wx_renewal` on every call, so a host started later changes
  // the answer.
  startHost({ without: ['wx_renewal'] })
  expect(getPayTypeByPayMethod(PayMethod.Wx, 1)).toBe('wxpaysign')
  // HuaBei has no branch of its own in `requested` and falls through to the pair of Alipay.
  expect(getPayTypeByPayMethod(PayMethod.HuaBei, 1)).toBe(getPayTypeByPayMethod(PayMethod.Ali, 1))
})

test.each([
  ['balance', PayAction.Unknown],
  ['ali_app_sign_pay', PayAction.NativeAlipayAutoRenew],
  ['wx_app_sign', PayAction.WxWebPay],
  ['bank', undefined],
])('an order that answers "%s" is paid by: %s', (pay_type, action) => {
  expect(getPayActionByPayType(pay_type)).toBe(action)
})

test('times run over midnight, and hours over the day', () => {
  vi.useFakeTimers({ now: new Date(2024, 0, 31, 12, 0, 0) })
  expect(parseDateTimeText('2024-01-31 24:00:00')).toBe(new Date(2024, 1, 1).getTime())
  // Four days and four hours after noon: 96 + 4 = 100 hours, which padding to two digits does not
  // cut.
  expect(getCountdownParts('2024-02-04 16:00:05')).toEqual({ hours: '100', minutes: '00', seconds: '05' })
  expect(getCountdown('2024-02-02 14:00:00')).toEqual({ done: false, text: '50：00：00' })
  expect(getCountdown('2024-01-01 00:00:00')).toEqual({ done: true, text: '00：00：00' })
  // A month of one digit does not match the form. `done` stays false, so an unreadable end does
  // not pass for one that is over.
  expect(getCountdown('2024-1-31 14:00:00')).toEqual({ done: false, text: '' })
  expect(getCountdownParts('2024-01-31T14:00:00')).toBeUndefined()
  // 3,661,250 ms are 1 h, 1 min, 1 s and 250 ms; the text drops the hour and keeps 2 tenths.
  expect(getDiscountCountdown(Date.now() + 3_661_250)).toMatchObject({ h: 1, string: '01:01.2', is_expired: false })
  // Expiry counts whole seconds, so 999 ms are expired while the text still shows .9.
  expect(getDiscountCountdown(Date.now() + 999)).toMatchObject({ string: '00:00.9', is_expired: true })
})

test('a pack of rights is not recorded as an offer', () => {
  const { log } = startHost()
  expect(getOfferPingParams({ cnt: 1 }, 'equity', { fr: 'me' })).toEqual({})
  expect(getOfferPingParams({ cnt: 1, cost: 30, cost_ar: 25, is_auto_renew: 1 }, '', { mem_id: 3 })).toMatchObject({
    price: 25,
    is_student: 0,
    mem_id: 3,
  })
  pingOfferClick({ cnt: 1 }, 'equity')
  expect(log.entries).toEqual([])
})
