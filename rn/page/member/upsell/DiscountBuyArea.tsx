/*
 * Stacks what stands at the point of sale: on iPhones a purchase notice, then the button with the
 * discount's countdown, then the agreement. The end of the discount comes from the payment store,
 * so the parent passes nothing but a style.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { clockOf, useCountdown } from '@/components/hook/useCountdown'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { vwv } from '@/components/scale/design750'
import { isIOS } from '@/core/device/isIOS'
import { IosPurchaseNotice } from '@/page/member/ios/IosPurchaseNotice'
import { parseDateTimeText } from '@/page/member/pay/model/countdown'
import { BuyButton } from '@/page/member/pay/part/BuyButton'
import { ConnectAgreement2 } from '@/page/member/pay/part/MemberAgreementCheck'
import { useMemberPay } from '@/page/member/pay/store/memberPayStore'
import { BuyAreaStyles } from '@/styles/member/BuyAreaStyles'

const { BuyBtnContainer, CountdownContainer } = BuyAreaStyles
const { Bubble, Word } = makeParts(() => ({
  Bubble: view({ paddingHorizontal: 10, borderRadius: 10, borderBottomRightRadius: 0, backgroundColor: '#D6001A' }),
  Word: text({ fontSize: 11, lineHeight: 20, color: '#fff' }),
}))

/**
 * Keeps each part of the clock two digits wide, so 7 becomes 07; a missing part reads 00.
 */
const two = (count = 0) => String(count).padStart(2, '0')

/** Until when the offered right is cheaper. Without a discount there is no bubble. */
function DiscountBubble() {
  const until = useMemberPay(state => state.vip_center_popup?.equity_info?.expire_time)
  // The store may hold no time, or one that cannot be read. Only a finite end reaches the
  // countdown.
  const end = parseDateTimeText(until)
  const { left } = useCountdown(Number.isFinite(end) ? end : undefined)
  // Covers both a discount that has run out and one that never was. While time is left, parts of
  // 1, 5 and 9 read 01:05:09.
  if (left <= 0) return null
  return (
    <CountdownContainer>
      <Bubble>
        <Word>{`专属折扣于${clockOf(left).map(two).join(':')}后失效`}</Word>
      </Bubble>
    </CountdownContainer>
  )
}

/** The button that sells, what the member agrees to, and how long the price holds. */
export const DiscountBuyArea = ({ agreementStyle }: { agreementStyle?: StyleProp<ViewStyle> }) => (
  <>
    {isIOS() ? <IosPurchaseNotice /> : null}
    <BuyBtnContainer>
      <BuyButton />
      <DiscountBubble />
    </BuyBtnContainer>
    <ConnectAgreement2 style={[{ marginTop: vwv(18) }, agreementStyle]} />
  </>
)
