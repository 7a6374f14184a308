/*
 * Draws a single tick followed by links to the protocols it covers. The tick shows what the store
 * says, and a press passes the opposite to agree from useAgreement, so no second copy of the
 * answer exists here.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { AgreementRow, AgreementTick, ProtocolLink } from '@/page/member/pay/part/AgreementTick'
import { memberProtocols } from '@/page/member/pay/part/memberProtocols'
import { useAgreement } from '@/page/member/pay/part/useAgreement'
import { useMemberPay } from '@/page/member/pay/store/memberPayStore'

interface Props {
  /**
   * False hides the renewal link and changes nothing about the tick. True is not enough by itself:
   * the link also needs isRenewing.
   */
  show_auto_renew_protocol?: boolean
  /** Further fields of the record. */
  pingParams?: object
  style?: StyleProp<ViewStyle>
}

/** One tick for all that the member agrees to. */
export function MemberAgreementCheck({ show_auto_renew_protocol = true, pingParams, style }: Props) {
  const isChecked = useMemberPay(state => state.is_agreement_checked)
  const { isRenewing, agree } = useAgreement(pingParams)
  return (
    <AgreementRow style={style}>
      <AgreementTick text="同意 " isChecked={isChecked} onPress={() => agree(!isChecked)} />
      <ProtocolLink protocol={memberProtocols.service} />
      {isRenewing && show_auto_renew_protocol ? <ProtocolLink protocol={memberProtocols.renewal} /> : null}
    </AgreementRow>
  )
}

/** The same where a page only places it. */
export const ConnectAgreement2 = ({ style }: Pick<Props, 'style'>) => <MemberAgreementCheck style={style} />
