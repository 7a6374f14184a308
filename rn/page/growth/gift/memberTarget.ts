import { screenRoute } from '@/core/navigation/screenRoute'
import type { GiftMember } from '@/page/growth/gift/giftApi'

/** Where somebody is met. Who shows under a nickname is met under that alone. */
export function memberTarget({ uid, guid, trackable_token }: GiftMember = {}, u?: number | string) {
  if (guid) return screenRoute('GossipProfile', { guid })
  return uid ? screenRoute('ContactDetail', { uid, dstu: uid, self_uid: u, trackable_token }) : ''
}
