/*
 * Reports that a creator was shown or tapped, and opens the creator's page after a tap. Events and
 * page get the same id: uid, or euid where uid is null or undefined.
 */
import { open_contact_detail } from '@/core/navigation/openers/open_contact_detail'
import { trackEvent } from '@/core/tracking/trackEvent'
import type { RankedCreator } from '@/page/content/hot/hotApi'

const idOf = ({ uid, euid }: RankedCreator) => uid ?? euid

export const trackCreatorShow = (creator: RankedCreator) =>
  trackEvent('hotpost_list.creator_rank.creator.show', { uid: idOf(creator) })

export function openCreator(creator: RankedCreator) {
  trackEvent('hotpost_list.creator_rank.creator.click', { uid: idOf(creator) })
  open_contact_detail({ uid: idOf(creator), from: 'creator_rank_list' })
}
