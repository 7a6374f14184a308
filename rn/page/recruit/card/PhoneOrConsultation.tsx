/*
 * Puts one of two taps behind the same round mark: the real request for a phone, or the offer of
 * handleConsultation. The offer appears only if the list's flag is 1, the member is not an
 * EnterpriseMember, the host has dialog_v5 and the record is somebody else's. In other cases
 * PhoneButton decides, and it may draw nothing.
 */
import { observer } from 'mobx-react-lite'
import type { ComponentProps } from 'react'
import { KeltoNative } from '@/core/host/KeltoNative'
import { usePageContext } from '@/core/page/PageContext'
import { watchRecord } from '@/core/store/sharedRecord'
import { isSameId } from '@/core/util/isSameId'
import { handleConsultation } from '@/page/recruit/card/handleConsultation'
import { PhoneButton, PhoneMark } from '@/page/recruit/card/PhoneButton'
import { EnterpriseMember } from '@/page/recruit/talent/memberKinds'
import { useTalentList } from '@/page/recruit/talent/TalentListContext'
import { isCallable } from '@/page/recruit/virtualPhone/callLook'

/** A talent's phone. Who cannot call them is offered the service for companies, where the list says so. */
export const PhoneOrConsultation = observer(function PhoneOrConsultation(props: ComponentProps<typeof PhoneButton>) {
  const { auth_info } = usePageContext()
  const { virPhoneConsultationForJobIndexRecommended } = useTalentList().facts()
  const { uid, virtualPhonebtnStatus: status } = watchRecord(props.item)
  // Number lets 1 and '1' both count; a missing flag becomes NaN and fails.
  const showVirPhoneConsultation =
    Number(virPhoneConsultationForJobIndexRecommended) === 1 && !EnterpriseMember(auth_info.mem_info)
  // Falsy without a status too, so the offer can stand where PhoneButton would draw nothing.
  const canCall = status && isCallable(status)
  if (canCall || !showVirPhoneConsultation || !KeltoNative.dialog_v5 || isSameId(uid, auth_info.u)) {
    return <PhoneButton {...props} />
  }
  return <PhoneMark status={status} onPress={handleConsultation} />
})
