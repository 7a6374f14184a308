/*
 * Fills TalentCardFrame for the recommended list, with the collect button and the phone beside the
 * name. It differs from the other cards in three ways: bankPhoneStep decides what a tap on the
 * phone does, showTalent is told to leave the list out, and MovesLink appears only if the caller
 * passes onShowMoves. It is no observer itself; TalentTags, MatchLine and the phone watch the
 * record on their own.
 */
import { usePageContext } from '@/core/page/PageContext'
import { bankPhoneStep } from '@/page/recruit/card/bankPhoneStep'
import { CollectButton } from '@/page/recruit/card/CollectButton'
import { MovesLink } from '@/page/recruit/card/MovesLink'
import { PhoneOrConsultation } from '@/page/recruit/card/PhoneOrConsultation'
import { showTalent } from '@/page/recruit/card/showTalent'
import { TalentCardFrame } from '@/page/recruit/card/TalentCardFrame'
import { MatchLine, TalentTags, TipBox } from '@/page/recruit/card/TalentTags'
import type { PhoneVariant } from '@/page/recruit/contact/askForPhone'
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

/**
 * Replaces the usual decision on the call state: with call_state_new 3, five coupons give 'ask'
 * and none gives a refusal in words, while 2 gives 'push' whatever the coupons.
 */
const phone: PhoneVariant = { decide: bankPhoneStep, tellsVersion: false }

/** A recommended talent, whom a tap puts into the talent bank. */
export function TalentBankCandidateCard({ item, page, item_no, onShowMoves }: Props) {
  const { auth_info } = usePageContext()
  const list = useTalentList()
  const place: CardPlace = { page, item_no, namesSource: false }
  // Token and position are read at the tap and not at the render, so the query carries the values
  // of that moment. Without a position jid is undefined.
  const open = () => {
    const { trackable_token } = item
    const query = { trackable_token, jid: list.facts().position?.jid }
    const variant = { followsPaidMode: true, showsEnterpriseCall: true, query }
    return openTalentDetail({ auth_info, talent: item, list, variant, ...place })
  }
  return (
    <TalentCardFrame
      item={item}
      actions={
        <>
          <CollectButton item={item} />
          <PhoneOrConsultation item={item} variant={phone} {...place} />
        </>
      }
      footer={<TalentContactButton item={item} {...place} />}
      onShow={() => showTalent(item, list, place, false)}
      onPress={open}
    >
      <TalentTags item={item} />
      <MatchLine item={item} />
      <TipBox words={item.tip} />
      <MovesLink item={item} onPress={onShowMoves} />
    </TalentCardFrame>
  )
}
