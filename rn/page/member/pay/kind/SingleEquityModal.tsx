/*
 * Sells the store's `vip_center_popup` until its time runs out. The countdown sets `isOver`, on
 * which `PaySheet` hides, though it waits for a purchase under way. Closing by hand or after
 * buying goes through `leave` and its animation, while the end of the offer hides the sheet
 * directly.
 */
import { useRef, useState } from 'react'
import type { View } from 'react-native'
import type { KindProps } from '@/page/member/pay/kind/PayComProps'
import { PaySheet } from '@/page/member/pay/kind/PaySheet'
import { useGoods } from '@/page/member/pay/kind/useGoods'
import { EquityName } from '@/page/member/pay/model/EquityName'
import { OfferCountdown } from '@/page/member/pay/part/OfferCountdown'
import { PayMethodSection } from '@/page/member/pay/part/PayMethodSection'
import { SingleEquity } from '@/page/member/pay/part/SingleEquity'
import { useCloseAnimation } from '@/page/member/pay/part/useCloseAnimation'
import { useMemberPay } from '@/page/member/pay/store/memberPayStore'

/** Sells the one right that the member centre offers at once, as long as its price holds. */
export default function SingleEquityModal(props: KindProps) {
  const { closeAnimationTarget, onDismiss } = props
  const { sellPopup } = useGoods()
  const popup = useMemberPay(state => state.vip_center_popup)
  // `PaySheet` hangs this on an untouchable view that fills the sheet, and the closing animation
  // gets that view.
  const frame = useRef<View>(null)
  const { flight, runCloseAnimation, reset } = useCloseAnimation()
  const [isOver, setOver] = useState(false)

  return (
    <PaySheet
      {...props}
      title={`限时购买${EquityName[popup?.payment?.equity_type ?? ''] ?? '权益'}`}
      sell={sellPopup}
      isOver={isOver}
      frameRef={frame}
      maskStyle={flight?.backdrop}
      panelStyle={flight?.panel}
      leave={hide => runCloseAnimation(closeAnimationTarget, frame.current, hide)}
      onDismiss={() => {
        reset()
        // Left at true, the next `onEnd` would change nothing, and the effect in `PaySheet` that
        // closes the sheet would not run again.
        setOver(false)
        onDismiss?.()
      }}
    >
      <OfferCountdown until={popup?.equity_info?.expire_time} onEnd={() => setOver(true)} />
      <SingleEquity />
      <PayMethodSection />
    </PaySheet>
  )
}
