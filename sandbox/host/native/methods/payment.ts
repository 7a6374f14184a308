/*
 * Plays the payment apps and shops of a phone: a sheet lets the user choose how a payment ends.
 * `charge` takes the page from the front, reports a success to the network, puts the page back in
 * front and then answers. Each payment method turns that answer into the callback or event its
 * page waits for, delayed if the result is to be late. `describe` and `readOrder` accept an order
 * as a record or as JSON text.
 */
import { AppConfig } from '@/core/config/AppConfig'
import { readJson, toJson } from '@/core/host/Json'
import type { PaymentMethods } from '@/core/host/methods/PaymentMethods'
import { appendParams } from '@/core/util/urls'
import type { Confirmation } from '../../../world/memberOrders'
import { broadcast } from '../broadcast'
import type { HostParts } from '../HostParts'
import { showGifts } from '../showGifts'
import { networkOf } from './requests'

export function paymentMethods(host: HostParts): PaymentMethods {
  const { overlays, emit, pages } = host
  const network = networkOf(host)
  // Failures are swallowed, so a refused report does not keep `end` from bringing the page back
  // and answering.
  const tell = (path: string, params: object) =>
    network(appendParams(`${AppConfig.node}bizmember/buy/${path}`, params), { add_common_params: true }).catch(() => {})

  /** Nobody asks the server whether it knows what the phone's shop has sold. Where it learns of it late, the pages are told. */
  function sell(product_id: string, confirms: Confirmation) {
    const handOver = () => tell('product', { product_id })
    // Returning the promise makes `end` wait for the report, so the page is answered after it.
    if (confirms === 'soon') return handOver()
    // The timer is not awaited: the page hears of the payment first, and ten seconds later the
    // product is reported and then the broadcast sent. With 'never' neither line runs.
    if (confirms === 'late') setTimeout(() => handOver().then(() => broadcast(emit, 'member_iap_complete', {})), 10_000)
  }

  /** Another app asks for the money: ours is not in front until that is over. */
  function charge(title: string, info: unknown, answer: (isPaid: boolean, isLate?: boolean) => void) {
    const { order, product_id, coins } = readOrder(info)
    // Makes the handler for one outcome. Only what the order holds is reported, one after the
    // other. `confirms` goes along with the order and the coins, but for a product it decides here
    // when the report is made.
    const end =
      (isPaid: boolean, confirms: Confirmation = 'soon', isLate = false) =>
      async () => {
        if (isPaid && order) await tell('paid', { order, confirms })
        if (isPaid && coins) await tell('coins', { coins, confirms })
        if (isPaid && product_id) await sell(product_id, confirms)
        // The page is back in front before it is answered, so what it does in reply no longer
        // meets the state set for the other app.
        pages.setInFront(true)
        answer(isPaid, isLate)
      }
    // The options and `onCancel` all lead through `end`, which undoes this. A new way out of the
    // sheet must do so too.
    pages.setInFront(false)
    overlays.show({
      kind: 'sheet',
      title,
      message: `${describe(info)}\n只有真机能做到，请选择结果。`,
      options: [
        { text: '成功', onPress: end(true) },
        { text: '成功，消息迟到', onPress: end(true, 'soon', true) },
        { text: '成功，很晚才确认', onPress: end(true, 'late') },
        { text: '成功，一直不确认', onPress: end(true, 'never') },
        { text: '失败', onPress: end(false) },
      ],
      onCancel: end(false),
    })
  }
  /** Some learn of it only after they have stopped waiting. */
  const later = (isLate: boolean | undefined, run: () => void) => (isLate ? setTimeout(run, 4000) : run())

  return {
    wx_renewal: true,
    wx_pay: pay_info =>
      charge('微信支付', pay_info, (isPaid, isLate) => {
        // Here a failed payment emits nothing, while `zfb_pay` reports its failure with a result
        // of 0.
        if (isPaid) later(isLate, () => emit('WeXin_Pay_Suc', {}))
      }),
    zfb_pay: (pay_info, done) =>
      charge('支付宝', pay_info, (isPaid, isLate) => {
        // The callback and the event carry this same text, 1 for paid and 0 for not.
        const result = toJson({ result: isPaid ? (1 as const) : (0 as const) })
        later(isLate, () => {
          done(result)
          emit('action.alipy.callback', { data: result })
        })
      }),
    iap(order, done) {
      // Only the first product is charged. With an empty list the id is undefined and `charge`
      // reports no product.
      const { products = [] } = readJson<{ products?: { identifier: string }[] }>(order, {})
      charge('应用内购买', { product_id: products[0]?.identifier }, (isPaid, isLate) =>
        later(isLate, () => done(toJson({ result: Number(isPaid) }))),
      )
    },
    googlePay(order, done) {
      const { productId } = readJson<{ productId?: string }>(order, {})
      // Success is 0 here, the reverse of `iap`, where it is 1.
      charge('Google Play', { product_id: productId }, (isPaid, isLate) =>
        later(isLate, () => done(toJson({ responseCode: isPaid ? 0 : 1 }))),
      )
    },
    iap_keliicon_pay: (_react_id, done) => charge('购买栖点', { coins: 100 }, (_isPaid, isLate) => later(isLate, done)),
    sendGift: (_react_id, _from, to, content, _tab, _isCompany, source, gift, done) =>
      void showGifts(host, { to, content, source, gift }, done),
  }
}

const readOrder = (order: unknown) =>
  (typeof order === 'string' ? readJson<object>(order, {}) : order) as {
    order?: string
    product_id?: string
    coins?: number
  }

/** An order comes as a record or its JSON text: a line for each field. */
function describe(order: unknown) {
  const record = typeof order === 'string' ? readJson<unknown>(order, order) : order
  if (!record || typeof record !== 'object') return String(record)
  // A nested value is written as JSON, since plain text would make it '[object Object]'. The
  // record { coins: 100 } gives the line 'coins  100'.
  return Object.entries(record)
    .map(([name, value]) => `${name}  ${typeof value === 'object' ? toJson(value) : value}`)
    .join('\n')
}
