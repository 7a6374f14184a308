/*
 * Chooses the entry of the bar that leads to a call or to the contact ways. Two hooks supply the
 * call status and the ways, and a third tells which fold applies. Without a fold, the entry is a
 * call button, a contact button or one pill with both, as the data allows. In the first fold a
 * single button opens ContactDialog, and in the second nothing is drawn here.
 */
import { useState } from 'react'
import { usePageContext } from '@/core/page/PageContext'
import { contact_detail_new_ping } from '@/page/person/contact_detail_new_ping'
import { useFetchBasic } from '@/page/person/data/useFetchBasic'
import { CallButton } from '@/page/profile/contact/CallButton'
import { ContactDialog } from '@/page/profile/contact/ContactDialog'
import { contactWayData } from '@/page/profile/contact/ContactWay'
import handlePressContactWay from '@/page/profile/contact/handlePressContactWay'
import { MainButton } from '@/page/profile/contact/MainButton'
import { SplitCallButton } from '@/page/profile/contact/SplitCallButton'
import { useContactWays } from '@/page/profile/contact/useContactWays'
import { usePhoneCall } from '@/page/profile/contact/usePhoneCall'
import { useProfileContactFold } from '@/page/profile/contact/useProfileContactFold'

const label = '联系方式'

/** Reaches the member outside of the app: by phone, or by what friends know of one another. */
export function ReachButton() {
  const { react_id } = usePageContext()
  const { isExperimentOne, isExperimentTwo } = useProfileContactFold()
  const { status, call } = usePhoneCall()
  const ways = contactWayData(useContactWays())
  const hasWays = ways.items.length > 0
  // The second fold hides the entry even if there is a status or a way. All hooks stand above this
  // line, so their order does not change when the data arrives.
  if (isExperimentTwo || (!status && !hasWays)) return null
  // FoldedEntry is a component of its own because its hooks could not be called behind this
  // condition.
  if (isExperimentOne) return <FoldedEntry status={status} call={call} ways={ways} />

  const openWays = () => handlePressContactWay({ react_id, contactWayData: ways })
  // From here on at least one of the two exists. Ways alone give the contact button, a status
  // alone gives the call button, and both give the split one.
  if (!status) return <MainButton text={label} onClick={openWays} />
  if (!hasWays) return <CallButton virtualPhoneStatus={status} onClick={call} />
  return <SplitCallButton virtualPhoneStatus={status} aiCallClick={call} text={label} onClick={openWays} style={wide} />
}

// It holds two buttons.
const wide = { flexGrow: 2 }

interface Folded extends ReturnType<typeof usePhoneCall> {
  ways: ReturnType<typeof contactWayData>
}

function FoldedEntry({ status, call, ways }: Folded) {
  const { card } = useFetchBasic().data ?? {}
  const [isOpen, setOpen] = useState(false)
  const leftAction = () => {
    // While the profile is still loading, card is undefined and the member counts as no friend.
    const isFriend = card?.dist === 1
    if (status) {
      // The name is put together from the relation: a friend gives phone_call_friend and anybody
      // else phone_call_nofriend. Without a status only a friend is recorded, but the dialog opens
      // in every case.
      contact_detail_new_ping({ event_name: `profile_detail.phone_call_${isFriend ? '' : 'no'}friend.show` })
    } else if (isFriend) {
      contact_detail_new_ping({ event_name: 'profile_detail_bottom_btn_contact_way' })
    }
    setOpen(true)
  }
  return (
    <>
      <MainButton text={label} onClick={leftAction} />
      <ContactDialog
        visible={isOpen}
        onClose={() => setOpen(false)}
        virtualPhoneStatus={status}
        onCall={call}
        ways={ways}
      />
    </>
  )
}
