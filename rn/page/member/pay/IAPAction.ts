/*
 * Asks the host to buy a product in the phone's shop and reduces the two shops' different answers
 * to one question, whether it is paid.
 */
import { isIOS } from '@/core/device/isIOS'
import { askHostJson } from '@/core/host/askHost'
import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import { paymentFailure } from '@/page/member/pay/nativePayAction'

const buyOnIPhone = async (identifier: string) => {
  const answer = await askHostJson<[string], { result: number | string }>(
    { result: 0 },
    KeltoNative.iap,
    toJson({ products: [{ identifier, order_id: '' }] }),
  )
  // The host may answer with a number or a string, so '1' counts as 1. Here 1 means paid.
  return { answer, isPaid: Number(answer.result) === 1 }
}

const buyOnGooglePlay = async (productId: string) => {
  const answer = await askHostJson<[string], { responseCode: number | string }>(
    { responseCode: -1 },
    KeltoNative.googlePay,
    toJson({ productId, productType: 'inapp' }),
  )
  // Here 0 is the success, the opposite of the iPhone's answer, which is why the answer given
  // above for comparison starts at -1 and not at 0.
  return { answer, isPaid: Number(answer.responseCode) === 0 }
}

/** Buys a product in the phone's shop. Answers what that says once it is paid; else it rejects with a `PaymentFailure`. */
export async function IAPAction(product_id: string) {
  // Whatever is not iOS goes to Google Play, so the caller has to know that the phone has one of
  // the two shops.
  const { answer, isPaid } = await (isIOS() ? buyOnIPhone : buyOnGooglePlay)(product_id)
  if (!isPaid) throw paymentFailure()
  return answer
}
