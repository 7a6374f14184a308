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
import { useTapOnce } from '@/core/util/useTapOnce'
import {
  buyGiftServer,
  fetchMall,
  type GiftWallet,
  getAllData,
  getBalance,
  type MallGift,
} from '@/page/growth/gift/giftApi'
import { giftsChanged } from '@/page/growth/gift/giftsChanged'
import { spendFrom } from '@/page/member/pay/spendFrom'

/** What the mall sells, what the member has, and the purchase. */
export function useGiftMall() {
  const page = usePageContext()
  const { u } = page.auth_info
  const mall = useRecord({ fetcher: fetchMall })

  // Neither fails: what cannot be read is unknown, also where an older number stood.
  const known = useRef<{ balance?: number; wallet?: GiftWallet }>({})
  const coins = useRecord({
    fetcher: async () => {
      known.current.balance = await balanceOf(u).catch(() => undefined)
      return known.current.balance
    },
  })
  const wallet = useRecord({
    fetcher: async () => {
      known.current.wallet = await getAllData({ u }).catch(() => undefined)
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
    const buying = spendFrom(
      async () => ({ balance: await balanceOf(u) }),
      `gift_${gift.id}_${count}`,
      () => buyGiftServer({ gift_id: gift.id, count }),
      taken,
    )
    tellTap(gift, count)
    let isBought = false
    try {
      const { result, success, reason } = await buying
      isBought = result === 'ok' && Boolean(success)
      toast(isBought ? '购买成功，已放入背包，有效期1年' : reason || '购买失败')
    } finally {
      // Whatever the answer, balance and bag are read before anybody buys again.
      await Promise.all([coins.retry(), wallet.retry()])
      const { balance, wallet: now } = known.current
      if (isBought) {
        kelcoinChanged.send({ balance })
        giftsChanged.send({ bagCount: now?.bagCount })
      }
    }
  })

  // The answer may come between the taps of a double tap: the second one buys no more.
  const buy = useTapOnce((gift: MallGift, count: number) => {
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
  })
  const retry = () => {
    // What failed with the gifts comes back with them.
    if (coins.data === undefined) void coins.retry()
    if (!wallet.data) void wallet.retry()
    return mall.retry()
  }
  return { mall: { ...mall, retry }, balance: coins.data, wallet: wallet.data, isBuying: isSending, buy }
}

const balanceOf = (u?: number | string) => getBalance({ u }).then(({ balance }) => balance?.kelcoin)

/** As the server says it where its own answer was lost. */
const taken = { result: 'ok', success: 1, reason: undefined }

const tellTap = ({ id }: MallGift, count: number) => ping('gift_mall_buy_click', { gift_id: id, count })
