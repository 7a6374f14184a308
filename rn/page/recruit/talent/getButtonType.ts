import { isSameId } from '@/core/util/isSameId'
import type { TalentItem } from '@/page/recruit/talent/TalentItem'

export type ContactButtonType =
  'send_message' | 'immediate_dc' | 'al_dc' | 'fast_contact' | 'al_fc' | 'new_direct_chat' | 'al_new_dc'

const byNumber: Record<number, ContactButtonType | undefined> = {
  1: 'send_message',
  2: 'al_dc',
  3: 'al_fc',
  4: 'immediate_dc',
  5: 'fast_contact',
  6: 'new_direct_chat',
  7: 'al_new_dc',
}

interface Viewer {
  /** The member who looks. */
  u?: number | string
  /** The viewer may not write to strangers from here. */
  disableDCChat?: boolean
}

/** How the viewer can reach somebody: the server says so, or else what is known of the two. Nothing for oneself. */
export function getButtonType(talent: TalentItem, { u, disableDCChat }: Viewer): ContactButtonType | null {
  const { uid, contact_btn_type, dist, recent_dc_chat, recent_uh_chat } = talent
  if (isSameId(uid, u)) return null
  if (contact_btn_type !== undefined) return byNumber[contact_btn_type] ?? 'fast_contact'
  if (dist === 1) return 'send_message'
  if (recent_dc_chat === 1 || recent_uh_chat === 1) return 'al_dc'
  return disableDCChat ? 'fast_contact' : 'immediate_dc'
}

/** A chat with them has begun, by whichever way. */
export const hasChat = (type: ContactButtonType | null) => type === 'al_dc' || type === 'al_fc'
