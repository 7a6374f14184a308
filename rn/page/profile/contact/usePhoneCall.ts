/*
 * Joins the member's phone status with the press that starts a call. A press is recorded first,
 * then leads either to the offer of a phone service or to `aiClickForV41`, which gets a callback
 * for the confirmed call.
 */
import { usePageContext } from '@/core/page/PageContext'
import { contact_detail_new_ping } from '@/page/person/contact_detail_new_ping'
import { useFetchBasic } from '@/page/person/data/useFetchBasic'
import { useVirtualPhone } from '@/page/profile/contact/useVirtualPhone'
import { aiClickForV41 } from '@/page/recruit/virtualPhone/aiClickForV41'
import { offerPhoneService } from '@/page/recruit/virtualPhone/offerPhoneService'
import { tellPhoneState } from '@/page/recruit/virtualPhone/phoneStates'

const enterpriseOffer = { fr: '11b8dbbae96ba919d4d05db133b62dea', show_close: true }

/**
 * The "no" tells of a missing number, not of a missing friendship: a friend with a number gives
 * `phone_call_friend_xuni`, one without gives `phone_call_nofriend_xuni`.
 */
const clicked = (isFriend: boolean, hadPhone: boolean) => {
  if (!isFriend) return 'profile_detail.phone_call.click'
  return `profile_detail.phone_call_${hadPhone ? '' : 'no'}friend_xuni.click`
}

/** Phones the member by a number of the network's. */
export function usePhoneCall() {
  const context = usePageContext()
  const { card = {}, uinfo } = useFetchBasic().data ?? {}
  // Undefined while loading and where no call is offered. A press then still goes on to
  // `aiClickForV41`.
  const status = useVirtualPhone().data?.status

  const handlePhoneCall = ({ hadPhone }: { hadPhone: boolean }) => {
    contact_detail_new_ping({
      event_name: clicked(card.dist === 1, hadPhone),
      callStateNew: status?.call_state_new,
    })
    // The offer takes the place of the call.
    if (status?.enterprise_call_tip === true) {
      offerPhoneService(enterpriseOffer)
      return
    }
    /** The coupon is spent: what the next call costs is the server's to say. */
    const callback = () => {
      contact_detail_new_ping({ event_name: 'jobs_askfor_phone_confirm', u2: card.id, fr: 'profile' })
      if (card.id !== undefined) tellPhoneState(card.id)
    }
    aiClickForV41({ context, to_uid: card.id, virtualPhoneStatus: status, callback })
  }
  return { status, call: () => handlePhoneCall({ hadPhone: Boolean(uinfo?.mobile) }) }
}
