import { AppConfig } from '@/core/config/AppConfig'
import type { PaymentMethods } from '@/core/host/methods/PaymentMethods'
import { appendParams } from '@/core/util/urls'
import type { HostParts } from './HostParts'
import { networkOf } from './methods/requests'

interface Gift {
  id: number
  name: string
  kel_dian: number
  /** So many lie in the member's bag. */
  left: number
}

interface Reply {
  result?: string
  error_msg?: string
  kelcoin?: number
  gifts?: Gift[]
}

interface Receiver {
  to: string
  /** What somebody wrote: then the gift is for that. */
  content: string
  source: string
  /** The gift that lies in front. */
  gift: string
}

/** The host's gifts, for a member or for what somebody wrote. One out of the bag costs nothing more. */
export async function showGifts(
  host: HostParts,
  { to, content, source, gift: first }: Receiver,
  done: Parameters<PaymentMethods['sendGift']>[8],
) {
  const ask = (path: string, params: object = {}): Promise<Reply> =>
    networkOf(host)(appendParams(`${AppConfig.online_url}gift/${path}`, params), { add_common_params: true })
      .then(response => response.json())
      .catch(() => ({ error_msg: '网络连接失败，请检查网络' }))

  const give = async ({ id: gift_id }: Gift) => {
    const { result, error_msg } = await (content
      ? ask('give', { content_type: source === 'gossip' ? 2 : 1, content_id: content, gift_id })
      : ask('give_member', { dst_uid: to, gift_id }))
    done(result === 'ok' ? { send_success: 1 } : { send_success: 0, reason: error_msg })
  }

  const { kelcoin = 0, gifts = [], error_msg } = await ask('offer')
  if (gifts.length === 0) return done({ send_success: 0, reason: error_msg })
  const inOrder = [...gifts].sort((one, other) => Number(String(other.id) === first) - Number(String(one.id) === first))
  host.overlays.show({
    kind: 'sheet',
    title: '送礼物',
    message: `${content ? `送给内容 ${content}` : `收礼人 ${to}`}\n栖点余额 ${kelcoin}`,
    options: [
      ...inOrder.map(gift => ({
        text: `${gift.name}，${gift.left ? `背包有 ${gift.left} 件` : `${gift.kel_dian} 栖点`}`,
        onPress: () => void give(gift),
      })),
      { text: '失败', onPress: () => done({ send_success: 0 }) },
    ],
  })
}
