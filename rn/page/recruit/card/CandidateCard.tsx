/*
 * Fills the common talent card with what a recruiter's list needs: a phone button, a contact
 * button, tags, match line, tip and moves. The item goes to all of them, while showing and opening
 * the card also pass on the list from the context.
 */
import { usePageContext } from '@/core/page/PageContext'
import { MovesLink } from '@/page/recruit/card/MovesLink'
import { PhoneButton } from '@/page/recruit/card/PhoneButton'
import { showTalent } from '@/page/recruit/card/showTalent'
import { TalentCardFrame } from '@/page/recruit/card/TalentCardFrame'
import { MatchLine, TalentTags, TipBox } from '@/page/recruit/card/TalentTags'
import { openTalentDetail } from '@/page/recruit/contact/openTalentProfile'
import { TalentContactButton } from '@/page/recruit/contact/TalentContactButton'
import type { CardPlace } from '@/page/recruit/contact/talentRecords'
import type { TalentItem } from '@/page/recruit/talent/TalentItem'
import { useTalentList } from '@/page/recruit/talent/TalentListContext'

interface Props extends CardPlace {
  item: TalentItem
  /** Shows what somebody has done lately. */
  onShowMoves?: (item: TalentItem) => void
}

/** A talent in a recruiter's list. What the list knows comes from its `TalentListProvider`. */
export function CandidateCard({ item, onShowMoves, ...place }: Props) {
  // auth_info is needed just for opening the detail; the buttons are not given it here.
  const { auth_info } = usePageContext()
  // One list object serves both callbacks, so the card has to be rendered under a provider. The
  // remaining props, place, go to the buttons as well.
  const list = useTalentList()
  return (
    <TalentCardFrame
      item={item}
      actions={<PhoneButton item={item} {...place} />}
      footer={<TalentContactButton item={item} communicateNowCommercializeSwitch={0} {...place} />}
      onShow={() => showTalent(item, list, place)}
      onPress={() => openTalentDetail({ auth_info, talent: item, list, ...place })}
    >
      <TalentTags item={item} />
      <MatchLine item={item} />
      <TipBox words={item.tip} />
      <MovesLink item={item} onPress={onShowMoves} />
    </TalentCardFrame>
  )
}
