/*
 * Keeps one tick for each protocol in local state and reduces them to a single answer, which goes
 * to agree from useAgreement. The effect also runs on mounting, so agree(false) is called at once,
 * before the member has touched anything.
 */
import { useEffect, useState } from 'react'
import { View } from 'react-native'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { AgreementRow, AgreementTick, ProtocolLink } from '@/page/member/pay/part/AgreementTick'
import { memberProtocols } from '@/page/member/pay/part/memberProtocols'
import { useAgreement } from '@/page/member/pay/part/useAgreement'

const row = { flexDirection: 'row', alignItems: 'center' } as const
const apart = { ...row, marginLeft: 12 }

/** A tick for each protocol. The member agrees once all that are shown are ticked, and to nothing at first. */
export function MemberAgreementDualCheck() {
  const { isRenewing, agree } = useAgreement()
  const [toService, setToService] = useState(false)
  const [toRenewal, setToRenewal] = useState(false)

  // The renewal tick counts only while isRenewing holds. With the service ticked and the renewal
  // not, this is true for an offer without renewal and turns false on a change to one that renews.
  // toRenewal keeps its value while its tick is hidden.
  const hasAgreed = toService && (toRenewal || !isRenewing)
  // Lets the effect use the latest agree and hasAgreed without depending on them, so that a new
  // agree function does not set it off.
  const tell = useEffectEvent(() => agree(hasAgreed))
  // biome-ignore lint/correctness/useExhaustiveDependencies: each change is told
  useEffect(() => tell(), [toService, toRenewal, isRenewing])

  return (
    <AgreementRow>
      <View style={row}>
        <AgreementTick isChecked={toService} onPress={() => setToService(!toService)} />
        <ProtocolLink protocol={memberProtocols.service} />
      </View>
      {isRenewing ? (
        <View style={apart}>
          <AgreementTick isChecked={toRenewal} onPress={() => setToRenewal(!toRenewal)} />
          <ProtocolLink protocol={memberProtocols.renewal} />
        </View>
      ) : null}
    </AgreementRow>
  )
}
