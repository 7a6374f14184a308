/*
 * Works out from the tapped person and the member's own card what the sheet says and what its OK
 * does. The unlock balance is read first, `limitTexts` turns it into words and a way, and
 * `handleConfirm` follows that way: it spends an unlock, or closes the sheet and leads on to an
 * adviser or the member centre.
 */
import type { MyCard } from '@/core/member/MyCard'
import { afterSheet } from '@/core/message/afterSheet'
import { askAdviser, openMemberCentre, unlockHighTalent } from '@/page/member/lock/highTalentWays'
import { limitTexts } from '@/page/member/lock/limitTexts'
import type { HighTalentUnlock } from '@/page/member/unlockHighTalentFactory'
import type { ContactCardData } from '@/page/record/person/ContactCardData'

export interface ContactSearchLimitProps {
  /** The member's own. */
  my_card?: Partial<MyCard>
  visible: boolean
  /** Closes it. Somebody who was opened is handed over, for the list. */
  onConfirm?: (unlock?: HighTalentUnlock) => void
  onCancel?: () => void
  /** The person who was tapped. */
  highTalentContact?: ContactCardData
  /** Go into the records. */
  trackParams?: object
}

/** What can be done about somebody who is hidden. */
export function useContactSearchLimitModal({
  my_card = {},
  onConfirm,
  highTalentContact: person = {},
}: ContactSearchLimitProps) {
  const agreement = person.item_resource_agreement
  const isAgreed = agreement?.type === 'high_talent_block'
  // The person's own field goes first; the agreement's counts only if it is of the
  // `high_talent_block` type.
  const high_talent_equity = person.high_talent_equity ?? (isAgreed ? agreement.high_talent_equity : undefined)
  const { has_right = false, left_num = 0 } = high_talent_equity ?? {}
  // Both are needed: a right with 0 left gives false, and `limitTexts` then never answers
  // `unlock`.
  const hasUnlock = Boolean(has_right) && Number(left_num) > 0
  const { way, ...texts } = limitTexts(my_card, hasUnlock)

  async function handleConfirm() {
    const { id } = person
    if (way !== 'unlock') {
      // Called without a person, it only closes the sheet; the next page is left to `afterSheet`.
      onConfirm?.()
      afterSheet(way === 'adviser' ? askAdviser : openMemberCentre)
      return
    }
    const opened = await unlockHighTalent(id)
    // A refused unlock, or a second tap while the first is under way, gives undefined, and the
    // sheet stays open.
    if (opened) onConfirm?.(opened)
  }

  return {
    handleConfirm,
    left_num,
    has_right,
    hasUnlock,
    is_high_talent_block: person.show_high_talent_block === 1 || isAgreed,
    high_talent_equity,
    texts,
  }
}
