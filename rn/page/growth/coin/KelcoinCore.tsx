/*
 * Loads the packs of coins for the pay road of this device, lets the member choose one and buys it
 * when `payTrigger` changes. The button stands outside, so the callbacks tell the parent whether
 * something is on sale, whether a payment runs and what the balance is. The purchase itself goes
 * through `buyCoins`, which gets a `pay` function that fits the road. Afterwards the menu is
 * loaded again, by the `kelcoinChanged` broadcast if it was paid and directly if not.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useRef, useState } from 'react'
import { BlockLoader } from '@/components/page/BlockLoader'
import { RecordLoader } from '@/components/page/RecordLoader'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { kelcoinChanged } from '@/core/events/kelcoinChanged'
import { useBroadcast } from '@/core/events/useBroadcast'
import { useRecord } from '@/core/list/useRecord'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { useStillThere } from '@/core/util/useStillThere'
import { buyCoins, isBuyingCoins } from '@/page/growth/coin/buyCoins'
import { fetchProductList, payIdOf, payRoad } from '@/page/growth/coin/coinMenu'
import { KelcoinItem } from '@/page/growth/coin/KelcoinItem'
import { payByGooglePlay, payByIap, payByOrder } from '@/page/growth/coin/payForCoins'
import { isPaying, weChatPaid } from '@/page/member/pay/nativePayAction'
import { PayMethodList } from '@/page/member/pay/PayMethodList'

interface Props {
  /** Each change pays for the chosen product. */
  payTrigger: number
  onReadyStatusChange?: (isReady: boolean) => void
  /** A payment begins; `onEnable` comes when it is over. */
  onDisable?: () => void
  /**
   * Also comes on mounting when no purchase runs, without an `onDisable` before it.
   */
  onEnable?: () => void
  onBalanceChange?: (balance: number) => void
  /** What the member needs. */
  min_balance?: number
  /**
   * Means paid, not always arrived: it also comes when `buyCoins` has given up waiting for paid
   * coins.
   */
  onBought?: () => void
}

const { Core, Tiles, Cell, Methods } = makeParts(() => ({
  Core: view({}, { locked: { pointerEvents: 'none' } }),
  Tiles: view({ flexDirection: 'row', flexWrap: 'wrap', margin: -4 }),
  Cell: view({ width: '33.33%', padding: 4 }),
  Methods: view({ marginTop: 12 }),
}))

const ask = ({ min_balance }: { min_balance?: number }) => fetchProductList(payRoad(), min_balance)

/** The packs of coins, and the way to pay for them. */
export const KelcoinCore = observer(function KelcoinCore({ payTrigger, min_balance, onBought, ...on }: Props) {
  const road = payRoad()
  const menu = useRecord({ fetcher: ask, filter: { min_balance } })
  const { products = [], kelcoin } = menu.data ?? {}
  const [chosenId, choose] = useState<string>()
  const [payType, setPayType] = useState<string>('ali_app')
  // Falls back to the first pack, both before any choice and when a reload no longer brings the
  // chosen one.
  const chosen = products.find(product => payIdOf(road, product) === chosenId) ?? products[0]
  // Kept under one key in `buyCoins`, not in this component, so a purchase begun on another page
  // locks the tiles here too.
  const isBuying = isBuyingCoins()

  useBroadcast(kelcoinChanged, menu.retry)
  // WeChat may tell when nobody waits any more.
  useBroadcast(weChatPaid, () => {
    // A payment under way needs no reload here, as its end brings one.
    if (!isPaying()) void menu.retry()
  })

  // The three effects below depend on their value alone, so a parent that passes new functions on
  // each render is not told again.
  const tellReady = useEffectEvent((isReady: boolean) => on.onReadyStatusChange?.(isReady))
  const isReady = products.length > 0
  useEffect(() => tellReady(isReady), [isReady])
  const tellBuying = useEffectEvent((isAtWork: boolean) => (isAtWork ? on.onDisable?.() : on.onEnable?.()))
  useEffect(() => tellBuying(isBuying), [isBuying])
  const tellBalance = useEffectEvent((balance: number) => on.onBalanceChange?.(balance))
  useEffect(() => {
    // A balance of 0 must be told too; only an unknown one is held back.
    if (kelcoin !== undefined) tellBalance(kelcoin)
  }, [kelcoin])

  const isThere = useStillThere()
  const buy = useEffectEvent(async () => {
    if (!chosen || isBuying) return
    const id = payIdOf(road, chosen)
    // Calling `onSuccess` is what marks the purchase as paid. The answer is the reason for a
    // refusal, which `buyCoins` toasts; undefined adds no toast.
    const pay = async (onSuccess: () => void) => {
      if (road === 'android') return payByOrder(id, payType, onSuccess, () => isThere.current)
      // The shops tell the member themselves.
      await (road === 'ios' ? payByIap : payByGooglePlay)(id, onSuccess)
      return undefined
    }
    try {
      // Skips the reload below, since `buyCoins` has sent `kelcoinChanged` whenever it answers
      // true.
      if (await buyCoins({ road, balance: kelcoin, pay })) return onBought?.()
    } catch (error) {
      toast_error_handler(error)
    }
    if (isThere.current) void menu.retry()
  })
  // Starts with the first value, so that mounting buys nothing. With 0 at first, a change to 1
  // buys once, and a further run of the effect with 1 does nothing.
  const paidFor = useRef(payTrigger)
  useEffect(() => {
    if (paidFor.current === payTrigger) return
    paidFor.current = payTrigger
    void buy()
  }, [payTrigger])

  return (
    <RecordLoader record={menu} wrapperStyle={asHigh}>
      {() =>
        isReady ? (
          <Core locked={isBuying}>
            <Tiles accessibilityRole="radiogroup" accessibilityLabel="充值套餐">
              {products.map(product => {
                const id = payIdOf(road, product)
                const { value, ccy } = product
                return (
                  <Cell key={id}>
                    <KelcoinItem value={value} ccy={ccy} active={product === chosen} onPress={() => choose(id)} />
                  </Cell>
                )
              })}
            </Tiles>
            {road === 'android' ? (
              <Methods accessibilityRole="radiogroup" accessibilityLabel="支付方式">
                <PayMethodList select_pay_method={payType} onMethodChange={setPayType} />
              </Methods>
            ) : null}
          </Core>
        ) : (
          <BlockLoader status="empty" emptyText="暂无可购买的栖点套餐" wrapperStyle={asHigh} />
        )
      }
    </RecordLoader>
  )
})

// As the tiles will be.
const asHigh = { minHeight: 240 }
