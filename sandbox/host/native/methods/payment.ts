import { AppConfig } from '@/core/config/AppConfig'
import { readJson, toJson } from '@/core/host/Json'
import type { PaymentMethods } from '@/core/host/methods/PaymentMethods'
import { appendParams } from '@/core/util/urls'
import type { HostParts } from '../HostParts'
import { showGifts } from '../showGifts'
import { type Outcome, showOutcomes } from '../showOutcomes'
import { networkOf } from './requests'

export function paymentMethods(host: HostParts): PaymentMethods {
  const { overlays, emit, pages } = host
  const ask = (title: string, order: unknown, answer: (outcome: Outcome) => void) =>
    showOutcomes(overlays, title, describe(order), answer)

  const network = networkOf(host)
  const tell = (path: string, params: object) =>
    network(appendParams(`${AppConfig.node}bizmember/buy/${path}`, params), { add_common_params: true }).catch(() => {})

  /** Another app asks for the money: ours is not in front until that is over. */
  function charge(title: string, info: unknown, answer: (isPaid: boolean, isLate?: boolean) => void) {
    const { order, product_id } = readOrder(info)
    const end =
      (isPaid: boolean, confirms = 'soon', isLate = false) =>
      async () => {
        if (isPaid && order) await tell('paid', { order, confirms })
        if (isPaid && product_id) await tell('product', { product_id })
        pages.setInFront(true)
        answer(isPaid, isLate)
      }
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
        if (isPaid) later(isLate, () => emit('WeXin_Pay_Suc', {}))
      }),
    zfb_pay: (pay_info, done) =>
      charge('支付宝', pay_info, (isPaid, isLate) => {
        const result = toJson({ result: isPaid ? (1 as const) : (0 as const) })
        later(isLate, () => {
          done(result)
          emit('action.alipy.callback', { data: result })
        })
      }),
    iap(order, done) {
      const { products = [] } = readJson<{ products?: { identifier: string }[] }>(order, {})
      charge('应用内购买', { product_id: products[0]?.identifier }, isPaid => done(toJson({ result: Number(isPaid) })))
    },
    googlePay(order, done) {
      const { productId } = readJson<{ productId?: string }>(order, {})
      charge('Google Play', { product_id: productId }, isPaid => done(toJson({ responseCode: isPaid ? 0 : 1 })))
    },
    iap_keliicon_pay: (_react_id, done) =>
      ask('购买栖点', '成功时，当前账号多 100 栖点。', async outcome => {
        if (outcome === 'success') await tell('coins', {})
        done()
      }),
    sendGift: (_react_id, _from, to, content, _tab, _isCompany, source, gift, done) =>
      void showGifts(host, { to, content, source, gift }, done),
  }
}

const readOrder = (order: unknown) =>
  (typeof order === 'string' ? readJson<object>(order, {}) : order) as { order?: string; product_id?: string }

/** An order comes as a record or its JSON text: a line for each field. */
function describe(order: unknown) {
  const record = typeof order === 'string' ? readJson<unknown>(order, order) : order
  if (!record || typeof record !== 'object') return String(record)
  return Object.entries(record)
    .map(([name, value]) => `${name}  ${typeof value === 'object' ? toJson(value) : value}`)
    .join('\n')
}
