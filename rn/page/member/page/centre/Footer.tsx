import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { isIOS } from '@/core/device/isIOS'
import { CoinUseNotice, coinUseText } from '@/page/member/ios/CoinUseNotice'
import { PayHelpEntry } from '@/page/member/ios/PayHelpEntry'
import { useIOSPay } from '@/page/member/ios/PayIOSContext'
import { CenterBuyButton } from '@/page/member/page/centre/CenterBuyButton'
import { RecruiterEntry } from '@/page/member/page/centre/RecruiterEntry'

interface Props {
  kel_coin_balance?: number
  show_recruiter_entry?: boolean
  onBought?: (mem_id?: number) => void
}

const { Area } = makeParts(() => ({ Area: view({ paddingHorizontal: 16, paddingTop: 12 }) }))

/** What coins are for, while the member has some to spend. */
export const getTips = (kel_coin_balance = 0) => (isIOS() && kel_coin_balance > 0 ? coinUseText : '')

/** The buy button, and what is to be said beneath it. */
export const Footer = ({ kel_coin_balance, show_recruiter_entry = false, onBought }: Props) => (
  <Area>
    <CenterBuyButton onBought={onBought} />
    <PayHelpEntry />
    {getTips(kel_coin_balance) ? <CoinUseNotice /> : null}
    {show_recruiter_entry ? <RecruiterEntry /> : null}
  </Area>
)

/** The same over what the page has loaded. */
export default function CentreFooter({ onBought }: Pick<Props, 'onBought'>) {
  const { kel_coin_balance, vip_center_info } = useIOSPay()
  return (
    <Footer
      kel_coin_balance={kel_coin_balance}
      show_recruiter_entry={Boolean(vip_center_info?.show_recruiter_entry)}
      onBought={onBought}
    />
  )
}
