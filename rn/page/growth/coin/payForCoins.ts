import { AppConfig } from '@/core/config/AppConfig'
import { askHostJson } from '@/core/host/askHost'
import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import { readAs, record } from '@/core/record/record'
import { asItCame, id } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { isPaidInApp, payInApp } from '@/page/member/pay/payInApp'

// Each resolves when the payment is over, however it went. Only one that went through calls `onSuccess`.

type Paid = () => void

export async function payByGooglePlay(productId: string, onSuccess: Paid) {
  const { responseCode } = await askHostJson<[string], { responseCode?: number | string }>(
    {},
    KeltoNative.googlePay,
    toJson({ productId, productType: 'inapp' }),
  )
  if (String(responseCode) === '0') onSuccess()
}

export async function payByIap(identifier: string, onSuccess: Paid) {
  const { result } = await askHostJson<[string], { result?: number | string }>(
    {},
    KeltoNative.iap,
    toJson({ products: [{ identifier, order_id: String(Date.now()) }] }),
  )
  if (String(result) === '1') onSuccess()
}

const order = record({ orderid: id, pay_info: asItCame<unknown>() })

export const createPayOrder = (product_id: string, pay_type: string) =>
  kel_get('kelcoin/get_kelcoin_order', { product_id, pay_type }, AppConfig.online_url, { outlivesPage: true }).then(
    readAs(order),
  )

/**
 * Rejects when there is no order. Nobody is asked for money that is no longer wanted when the order comes. Answers why it
 * was not paid, where somebody has said so.
 */
export async function payByOrder(product_id: string, pay_type: string, onSuccess: Paid, isWanted = () => true) {
  const { pay_info } = await createPayOrder(product_id, pay_type)
  if (!isPaidInApp(pay_type) || !pay_info || !isWanted()) return undefined
  const { isPaid, refusal } = await payInApp(pay_type, pay_info)
  if (isPaid) onSuccess()
  return refusal
}
