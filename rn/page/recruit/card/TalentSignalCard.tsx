/*
 * Fills TalentCardFrame for a talent with a signal, which SignalLine puts above the usual tags.
 * isDynamic changes three things at once: the phone button, whether the line begins with its time,
 * and how openSignalProfile passes on the trackable_token.
 */
import { usePageContext } from '@/core/page/PageContext'
import { openSignalProfile } from '@/page/recruit/card/openSignalProfile'
import { PhoneButton } from '@/page/recruit/card/PhoneButton'
import { PhoneOrConsultation } from '@/page/recruit/card/PhoneOrConsultation'
import { SignalLine } from '@/page/recruit/card/SignalLine'
import { showTalent } from '@/page/recruit/card/showTalent'
import { TalentCardFrame } from '@/page/recruit/card/TalentCardFrame'
import { TalentTags } from '@/page/recruit/card/TalentTags'
import { TalentContactButton } from '@/page/recruit/contact/TalentContactButton'
import type { CardPlace } from '@/page/recruit/contact/talentRecords'
import type { TalentItem } from '@/page/recruit/talent/TalentItem'
import { useTalentList } from '@/page/recruit/talent/TalentListContext'

interface Props extends CardPlace {
  item: TalentItem
  /** One of the moves of the talents in the bank. */
  isDynamic?: boolean
}

/** A talent who has done something that may matter to who hires. */
export function TalentSignalCard({ item, isDynamic = false, ...place }: Props) {
  // Wanted only for the tap; the parts inside read the page context themselves.
  const { auth_info } = usePageContext()
  const list = useTalentList()
  // A component is chosen here, not an element, so both take the same props. For a move in the
  // bank it is the plain button, which never turns into the offer for companies.
  const Phone = isDynamic ? PhoneButton : PhoneOrConsultation
  return (
    <TalentCardFrame
      item={item}
      actions={<Phone item={item} {...place} />}
      footer={<TalentContactButton item={item} {...place} />}
      onShow={() => showTalent(item, list, place)}
      onPress={() => openSignalProfile({ auth_info, talent: item, list, isDynamic, ...place })}
    >
      <SignalLine item={item} showTime={isDynamic} />
      <TalentTags item={item} />
    </TalentCardFrame>
  )
}
