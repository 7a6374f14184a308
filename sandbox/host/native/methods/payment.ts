import { AppConfig } from '@/core/config/AppConfig'
import { readJson, toJson } from '@/core/host/Json'
import type { PaymentMethods } from '@/core/host/methods/PaymentMethods'
import { appendParams } from '@/core/util/urls'
import type { HostParts } from '../HostParts'
import { type Outcome, showOutcomes } from '../showOutcomes'
import { networkOf } from './requests'

export function paymentMethods(host: HostParts): PaymentMethods {
  const { overlays, emit } = host
  const ask = (title: string, order: unknown, answer: (outcome: Outcome) => void) =>
    showOutcomes(overlays, title, describe(order), answer)

  const network = networkOf(host)
  /** The content's readers see who gave. */
  const giveTo = (content_id: string, source: string) => {
    const content_type = source === 'gossip' ? 2 : 1
    const url = appendParams(`${AppConfig.online_url}gift/give`, { content_type, content_id })
    return network(url, { add_common_params: true }).catch(() => {})
  }
  const giveToMember = (dst_uid: string) =>
    network(appendParams(`${AppConfig.online_url}gift/give_member`, { dst_uid }), { add_common_params: true }).catch(
      () => {},
    )

  return {
    wx_renewal: true,
    wx_pay: pay_info => ask('微信支付', pay_info, outcome => outcome === 'success' && emit('WeXin_Pay_Suc', {})),
    zfb_pay: (pay_info, done) =>
      ask('支付宝', pay_info, outcome => {
        const result = toJson({ result: outcome === 'success' ? (1 as const) : (0 as const) })
        done(result)
        emit('action.alipy.callback', { data: result })
      }),
    iap: (order, done) => ask('应用内购买', order, outcome => done(toJson({ result: Number(outcome === 'success') }))),
    googlePay: (order, done) =>
      ask('Google Play', order, outcome =>
        done(toJson({ responseCode: { success: 0, cancel: 1, failure: 6 }[outcome] })),
      ),
    iap_keliicon_pay: (_react_id, done) => ask('购买栖点', '栖点会存入当前账号。', done),
    sendGift: (_react_id, _from, to, content, _tab, _isCompany, source, _gift, done) =>
      ask('送礼物', content ? `送给内容 ${content}` : `收礼人 ${to}`, async outcome => {
        if (outcome === 'cancel') return
        if (outcome === 'success') await (content ? giveTo(content, source) : giveToMember(to))
        done({ send_success: Number(outcome === 'success'), reason: '栖点余额不足' })
      }),
  }
}

/** An order comes as a record or its JSON text: a line for each field. */
function describe(order: unknown) {
  const record = typeof order === 'string' ? readJson<unknown>(order, order) : order
  if (!record || typeof record !== 'object') return String(record)
  return Object.entries(record)
    .map(([name, value]) => `${name}  ${typeof value === 'object' ? toJson(value) : value}`)
    .join('\n')
}
