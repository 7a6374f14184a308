import { openNodePage } from '@/core/navigation/openers/openNodePage'
import { ping } from '@/core/tracking/ping'
import { useTapOnce } from '@/core/util/useTapOnce'
import { PaymentPanelStyles } from '@/styles/member/PaymentPanelStyles'

interface Props {
  /** The server's words. */
  text?: string
  /** Where the member stands with the offer, for records. */
  status?: number | string
  /** Nothing can be bought now. */
  disabled?: boolean
  /** The member's kind, for records. */
  id?: number
}

const { PaymentPannel, PaymentDes, PaymentButton, PaymentButtonText } = PaymentPanelStyles

/** Below a list that ends early: a higher membership shows the rest. */
export function MemberUpgradePanel({ text = '升级会员，查看更多人才', status, disabled = false, id }: Props) {
  const open = useTapOnce(() => {
    ping('member_upgrade_panel_click', { status, mem_id: id })
    openNodePage('uh_memlist', { tpl: 'show', fr: 'talent_upgrade_panel' }, { title: '会员中心' })
  })
  return (
    <PaymentPannel>
      <PaymentDes>{text}</PaymentDes>
      <PaymentButton disabled={disabled} onPress={open}>
        <PaymentButtonText disabled={disabled}>升级会员</PaymentButtonText>
      </PaymentButton>
    </PaymentPannel>
  )
}
