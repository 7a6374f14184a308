import { useRef } from 'react'
import { kelcoinChanged } from '@/core/events/kelcoinChanged'
import { useBroadcast } from '@/core/events/useBroadcast'
import { useSending } from '@/core/form/useSending'
import { useRecord } from '@/core/list/useRecord'
import { toast } from '@/core/message/toast'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { ping } from '@/core/tracking/ping'
import {
  buyGiftServer,
  fetchMall,
  type GiftWallet,
  getAllData,
  getBalance,
  type MallGift,
} from '@/page/growth/gift/giftApi'
import { giftsChanged } from '@/page/growth/gift/giftsChanged'

/** What the mall sells, what the member has, and the purchase. */
export function useGiftMall() {
  const page = usePageContext()
  const { u } = page.auth_info
  const mall = useRecord({ fetcher: fetchMall })

  const known = useRef<{ balance?: number; wallet?: GiftWallet }>({})
  const coins = useRecord({
    fetcher: async () => {
      const { balance = {} } = await getBalance({ u })
      known.current.balance = balance.kelcoin
      return balance
    },
  })
  const wallet = useRecord({
    fetcher: async () => {
      known.current.wallet = await getAllData({ u })
      return known.current.wallet
    },
  })
  useBroadcast(kelcoinChanged, ({ balance }) => {
    if (balance !== undefined && balance === known.current.balance) return
    // Unknown until the server has said it: nobody is sent to pay by an older one.
    known.current.balance = balance
    void coins.retry()
  })
  useBroadcast(giftsChanged, ({ bagCount }) => {
    if (bagCount === undefined || bagCount !== known.current.wallet?.bagCount) void wallet.retry()
  })

  const { isSending, send } = useSending(async (gift: MallGift, count: number) => {
    const before = known.current.wallet?.bagCount ?? Number.POSITIVE_INFINITY
    const buying = buyGiftServer({ gift_id: gift.id, count })
    tellTap(gift, count)
    const { failure, isBought, reason } = await buying.then(
      ({ result, success, reason }) => ({ failure: undefined, isBought: result === 'ok' && success, reason }),
      (failure: unknown) => ({ failure, isBought: false, reason: undefined }),
    )
    const celebrate = () => toast('购买成功，已放入背包，有效期1年')
    if (isBought) celebrate()
    else if (!failure) toast(reason || '购买失败')

    // Whatever the answer, balance and bag are read before anybody buys again.
    await Promise.all([coins.retry(), wallet.retry()])
    const { bagCount } = known.current.wallet ?? {}
    // An answer that was lost may have brought the gifts all the same.
    const hasCome = failure !== undefined && bagCount !== undefined && bagCount >= before + count
    if (hasCome) celebrate()
    if (isBought || hasCome) {
      kelcoinChanged.send({ balance: known.current.balance })
      giftsChanged.send({ bagCount })
    } else if (failure) throw failure
  })

  function buy(gift: MallGift, count: number) {
    const { id, kel_dian = 0 } = gift
    const { balance } = known.current
    // While the balance is unknown the server decides.
    if (balance === undefined || balance >= kel_dian) return void send(gift, count)
    openSchemaThrottle(
      page,
      screenRoute('KelcoinModal', {
        animation_disabled: 1,
        transparent: 1,
        title: '栖点余额不足',
        min_balance: kel_dian,
        fr: 'gift_mall',
      }),
    )
    tellTap({ id }, count)
  }
  const retry = () => {
    // What failed with the gifts comes back with them.
    if (!coins.data) void coins.retry()
    if (!wallet.data) void wallet.retry()
    return mall.retry()
  }
  return { mall: { ...mall, retry }, balance: coins.data?.kelcoin, wallet: wallet.data, isBuying: isSending, buy }
}

const tellTap = ({ id }: MallGift, count: number) => ping('gift_mall_buy_click', { gift_id: id, count })
