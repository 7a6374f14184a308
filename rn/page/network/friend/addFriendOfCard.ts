/*
 * Turns a card and its page into a friend request, and reports the tap to the search and to the
 * tracking. The request is started first but not awaited, so the reports do not depend on how it
 * ends. The caller gets the request's own promise.
 */
import { AppConfig } from '@/core/config/AppConfig'
import type { PageContextValue } from '@/core/page/PageContext'
import { kel_get } from '@/core/request/kel_get'
import { JUMP_TO_FRIEND_TAG_LIST } from '@/page/network/AddFriendOptions'
import { isToContact } from '@/page/network/friend/searchChannels'
import { addFriendClickCommonPing, type FoundCard } from '@/page/network/track/addFriendPings'
import { tryAddFriend } from '@/page/network/tryAddFriend'

type Page = Pick<PageContextValue, 'auth_info' | 'req' | 'react_id'>

/** Asks the person of a card to become a friend. It ends as `tryAddFriend` does. */
export function addFriendOfCard(card: FoundCard, { auth_info, req, react_id }: Page) {
  const { contact, pingback, from = '', mycard = {}, useNewBaseContactCard, addFriendClickPing } = card
  // `id` stands in only where `ktid` is undefined. A null `ktid` is kept, and the request then
  // receives an empty string.
  const { id, ktid = id, search_order: order, search_qs = '' } = contact
  const { sid = '', voyager_params_page = '' } = pingback ?? {}
  // An empty `from` is sent as `rec_list`, but `isToContact` below judges the value as the card
  // gave it.
  const answer = tryAddFriend('', auth_info, AppConfig, auth_info.u, ktid ?? '', from || 'rec_list', {
    mycard,
    to_intent_msg_page: 'add_before_msg',
    pingParams: { sid, voyager_params_page },
    react_id,
    ...(isToContact(from) && { [JUMP_TO_FRIEND_TAG_LIST]: true, prevent_add_friend_modal_show: true }),
  })

  // The search learns from it. Nobody waits for that.
  const found = { srcu: auth_info.u, type: 'contact', targetid: ktid, order, qs: `${search_qs}&to=uh_memlist` }
  kel_get('search/web/s_pb', found).catch(() => {})

  // These pings need the `pingback` of the card, and cards with `useNewBaseContactCard` are left
  // out of them.
  if (pingback && !useNewBaseContactCard) {
    addFriendClickCommonPing(card, req)
    addFriendClickPing?.(card, req)
  }
  return answer
}
