import { open_contact_detail } from '@/core/navigation/openers/open_contact_detail'
import { openSchema } from '@/core/navigation/openSchema'
import {
  getCompanyKpMemberPaySchema,
  HIGH_TALENT_UNLOCK_MODAL_TYPE,
} from '@/page/network/keyPerson/getCompanyKpMemberPaySchema'
import { idOfKeyPerson, isLocked, type KPUserCard } from '@/page/network/keyPerson/KPUserCard'

export const keyPersonSource = 'company_kp'

interface AddFriendPress {
  card: KPUserCard
  fr?: string
  react_id: string
  interceptHighValuePaidAddFriend?: boolean | number
  /** Asks whether to open the person. */
  showUnlock: () => void
}

/** Who is locked cannot be asked to be a friend. Answers whether something else was offered in the place of that. */
export function interceptAddFriend({
  card,
  fr,
  react_id,
  interceptHighValuePaidAddFriend,
  showUnlock,
}: AddFriendPress) {
  if (!isLocked(card)) return false
  const { target_mem_id, high_talent_equity: { has_right, left_num = 0 } = {} } = card.lock_resource ?? {}
  if (has_right && Number(left_num) <= 0) {
    const showModalType = interceptHighValuePaidAddFriend ? HIGH_TALENT_UNLOCK_MODAL_TYPE : undefined
    openSchema(react_id, getCompanyKpMemberPaySchema({ target_mem_id, fr, showModalType }))
  } else setTimeout(showUnlock)
  return true
}

interface Place {
  cid?: number | string
  /** Of the card in its list. */
  index?: number
  /** By which position the list is narrowed. */
  kp_position?: string
}

export function openKeyPerson(card: KPUserCard, { cid, index: position, kp_position }: Place) {
  const uid = idOfKeyPerson(card)
  if (!uid) return
  const { trackable_token = '' } = card
  const from = keyPersonSource
  open_contact_detail({
    uid,
    from,
    trackable_token,
    query: { from, cid, position, kp_position, trackable_token },
  })
}
