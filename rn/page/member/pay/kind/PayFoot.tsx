import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { BuyButton } from '@/page/member/pay/part/BuyButton'
import { MemberAgreementCheck } from '@/page/member/pay/part/MemberAgreementCheck'
import { OfferPriceLine } from '@/page/member/pay/part/OfferPriceLine'

const { Foot } = makeParts(() => ({ Foot: view({ paddingTop: 8 }) }))

/** What stands under all choices: their price, the button, and what the member agrees to. */
export const PayFoot = (props: React.ComponentProps<typeof BuyButton>) => (
  <Foot>
    <OfferPriceLine />
    <BuyButton {...props} />
    <MemberAgreementCheck />
  </Foot>
)
