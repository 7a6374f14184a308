import type { MyCard } from '@/core/member/MyCard'
import { afterSheet } from '@/core/message/afterSheet'
import { toast } from '@/core/message/toast'
import { openNodePage } from '@/core/navigation/openers/openNodePage'
import { api_high_talent_unlock } from '@/page/member/api_high_talent_unlock'
import { limitTexts } from '@/page/member/lock/limitTexts'
import { spendUnlock } from '@/page/member/lock/spendUnlock'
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
  const high_talent_equity = person.high_talent_equity ?? (isAgreed ? agreement.high_talent_equity : undefined)
  const { has_right = false, left_num = 0 } = high_talent_equity ?? {}
  const hasUnlock = Boolean(has_right) && Number(left_num) > 0
  const { way, ...texts } = limitTexts(my_card, hasUnlock)

  async function handleConfirm() {
    const { id } = person
    if (way !== 'unlock') {
      onConfirm?.()
      afterSheet(way === 'adviser' ? askAdviser : openMemberCentre)
      return
    }
    const opened = await spendUnlock(id, () => api_high_talent_unlock({ uid2: id }))
    if (opened?.name) onConfirm?.({ ...opened, id, unlock_name: opened.name })
    else if (opened) toast('暂时无法解锁，请稍后再试')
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

const askAdviser = () => void openNodePage('jobs/talent_bank_land')
const openMemberCentre = () =>
  void openNodePage('uh_memlist', { tpl: 'show', fr: 'high_talent_block' }, { title: '会员中心' })
