import type { StyleProp, ViewStyle } from 'react-native'
import { CheckMark } from '@/components/choice/CheckMark'
import { MemId } from '@/components/member/MemId'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { PingSource, PingType, ping } from '@/page/member/pay/model/payPings'
import { memberProtocols, openProtocol } from '@/page/member/pay/part/memberProtocols'
import { useMemberPay, useMemberPayDispatch } from '@/page/member/pay/store/memberPayStore'

interface Props {
  show_auto_renew_protocol?: boolean
  /** Further fields of the record. */
  pingParams?: object
  style?: StyleProp<ViewStyle>
}

const { Row, Box, Word, Link, LinkText } = makeParts((tokens, isDark) => ({
  Row: view({ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' }),
  Box: touchable({ flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 44 }),
  Word: text({ fontSize: 12, color: tokens['common-secondary'] }),
  Link: touchable({ justifyContent: 'center', minHeight: 44 }),
  LinkText: text({ fontSize: 12, color: isDark ? '#EDCD9F' : '#AD6500' }),
}))

const ProtocolLink = ({ protocol }: { protocol: (typeof memberProtocols)['service'] }) => (
  <Link accessibilityRole="link" onPress={() => openProtocol(protocol)}>
    <LinkText>{`《${protocol.title}》`}</LinkText>
  </Link>
)

/** One tick for all that the member agrees to. */
export function MemberAgreementCheck({ show_auto_renew_protocol = true, pingParams, style }: Props) {
  const dispatch = useMemberPayDispatch()
  const isChecked = useMemberPay(({ is_agreement_checked }) => is_agreement_checked)
  const { cnt, is_auto_renew } = useMemberPay(({ select_offer_item }) => select_offer_item)
  const mem_id = useMemberPay(state => state.mem_id ?? MemId.Business)
  const pay_offer_type = useMemberPay(state => state.pay_offer_type)

  const tick = () => {
    const is_agreement_checked = !isChecked
    const fields = { is_agreement_checked, mem_id, cnt, pay_offer_type, ...pingParams }
    ping(PingType.Click, { source: PingSource.SelectMemberProtocol, ...fields })
    dispatch({ type: 'ChangeAgreementCheckStatus', payload: is_agreement_checked })
  }

  return (
    <Row style={style}>
      <Box accessibilityRole="checkbox" accessibilityState={{ checked: isChecked }} onPress={tick}>
        <CheckMark checked={isChecked} />
        <Word>{'同意 '}</Word>
      </Box>
      <ProtocolLink protocol={memberProtocols.service} />
      {is_auto_renew && show_auto_renew_protocol ? <ProtocolLink protocol={memberProtocols.renewal} /> : null}
    </Row>
  )
}
