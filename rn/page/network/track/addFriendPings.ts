import type { MyCard } from '@/core/member/MyCard'
import type { RouteRecord } from '@/core/page/RouteRecord'
import { CardAction } from '@/page/network/track/CardAction'
import { cardTrack } from '@/page/network/track/cardTrack'
import type { ContactCardData } from '@/page/record/person/ContactCardData'

export type Track = (card: FoundCard, req: Partial<RouteRecord>, event?: unknown) => void

/** A card in search results and in the tools of salespeople. */
export interface FoundCard {
  contact: ContactCardData
  /** The list's tracking fields. */
  pingback?: { sid?: string; voyager_params_page?: string; [field: string]: unknown }
  from?: string
  /** The words by which the person was found. */
  searchKey?: string
  mycard?: Partial<MyCard>
  /** Drawn by the newer card, which records its taps itself. */
  useNewBaseContactCard?: boolean
  /** What the list records besides. */
  addFriendClickPing?: Track
  addFriendSuccessPing?: Track
}

const trackAddFriend =
  (action: CardAction): Track =>
  ({ contact, pingback, from, searchKey }, req) =>
    cardTrack({
      req,
      ...pingback,
      from,
      contact_uid: contact.id,
      cmf_count: contact.cmf,
      mem_st: contact.mem_st,
      mem_id: contact.mem_id,
      is_mem_net: contact.show_visit_block,
      query_word: searchKey,
      ui_component: 'addfriendcard',
      hasTag: Boolean(contact.major_tag),
      action,
    })

export const addFriendClickCommonPing = trackAddFriend(CardAction.addFriendClick)
export const addFriendSuccessCommonPing = trackAddFriend(CardAction.addFriendSuccess)
