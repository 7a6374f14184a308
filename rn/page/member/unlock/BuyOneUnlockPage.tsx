/*
 * Loads the packs for the route's `fr`, keeps track of the chosen one and hands everything to
 * `BuyOneUnlockView`, which only draws. Payment runs through `useVisitEquityPay` for the chosen
 * pack, and a success leads back to the page before. Word of a purchase, of unlocks or of a
 * membership, loads the packs again.
 */
import { useState } from 'react'
import { TitleBar } from '@/components/bar/TitleBar'
import { Page } from '@/components/page/Page'
import { membershipBought } from '@/core/events/membershipBought'
import { useBroadcast } from '@/core/events/useBroadcast'
import { visitEquityBought } from '@/core/events/visitEquityBought'
import { goBack } from '@/core/navigation/goBack'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { useStillThere } from '@/core/util/useStillThere'
import { BuyOneUnlockView } from '@/page/member/unlock/BuyOneUnlockView'
import { MemberPurchaseButton } from '@/page/member/unlock/MemberPurchaseButton'
import { useSkuData } from '@/page/member/unlock/useSkuData'
import { useVisitEquityPay } from '@/page/member/unlock/useVisitEquityPay'
import { useIsGooglePlayContext } from '@/page/member/useIsGooglePlay'

const route = record({ fr: text })

/** Sells unlocks to whoever needs a few. It closes once some were bought. */
export default function BuyOneUnlockPage() {
  const { react_id } = usePageContext()
  const { fr = '' } = useRoute(route)
  const { data, loading, error, reload } = useSkuData(fr)
  useBroadcast(visitEquityBought, reload)
  useBroadcast(membershipBought, reload)

  // An empty list leaves `chosen` undefined, and the view then shows its empty text and no pay
  // button.
  const { is_google_play } = useIsGooglePlayContext()
  const { price_text, left, goods: packs = [] } = data ?? {}
  // They are paid for by ways that this shop forbids.
  const goods = is_google_play ? [] : packs
  // The count is kept, not the pack: a reload brings new objects, and the choice is found again
  // among them. If that count is gone, or nothing was chosen yet, the first pack is taken.
  const [choice, setChoice] = useState<number>()
  const chosen = goods.find(({ equity_cnt }) => equity_cnt === choice) ?? goods[0]
  const { toPay, setPayMethod, selectPayMethod, isPaying } = useVisitEquityPay(chosen, fr)
  const isThere = useStillThere()
  // Payment can outlast the page. Without the check of `isThere`, a late success would still
  // navigate back after the member has left.
  const pay = async () => {
    if ((await toPay()) && isThere.current) goBack(react_id)
  }

  // Used only while there is no data, so a reload does not cover packs that already show.
  const failed = loading ? 'loading' : 'error'
  return (
    <Page
      CustomTitleBar={
        <TitleBar
          title="人脉解锁包"
          rightComponent={<MemberPurchaseButton price={price_text} loading={!data && loading} fr={fr} />}
        />
      }
      loaderStatus={data ? 'success' : failed}
      loaderErrorTitle={error ?? undefined}
      onErrorClick={reload}
    >
      <BuyOneUnlockView
        price_text={price_text}
        left={left}
        goods={goods}
        chosen={chosen}
        onChoose={({ equity_cnt }) => setChoice(equity_cnt)}
        payMethod={selectPayMethod}
        onPayMethod={setPayMethod}
        isPaying={isPaying}
        onPay={pay}
      />
    </Page>
  )
}
