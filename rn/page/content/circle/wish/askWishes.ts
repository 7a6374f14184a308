/*
 * Loads one page of wishes, from the interns' list or from that of another circle, and turns the
 * reply into a WishPage. Beside it comes the number of the page to ask for next. Pages count from
 * 0, and only page 0 carries the facts about circle and campaign.
 */
import { uniqueId } from '@/core/util/uniqueId'
import { getInternWishCardListApi, getWishCardListApi } from '@/page/content/circle/wish/wishApi'
import type { WishActivity } from '@/page/content/circle/wish/wishRecords'
import { askWithGossipNews } from '@/page/post/actions/askWithGossipNews'
import type { Gossip } from '@/page/record/gossip/Gossip'

export interface WishesQuery {
  /** This wish, and after it others of its circle. */
  gid?: string
  webcid?: string
  isIntern?: boolean
}

export interface WishPage {
  /** Of the first page: what the server has answered. */
  reply?: object
  list: Gossip[]
  page: number
  remain: boolean
  /** The first page tells the circle, and that of the interns how its campaign stands. */
  webcid?: string
  activeInfo?: WishActivity
  isActive?: boolean
  isShowRank?: boolean
}

/**
 * The interns' list takes only the page number; gid and webcid are dropped there.
 */
async function askCards({ isIntern, gid, webcid }: WishesQuery, page: number) {
  const reply = isIntern ? await getInternWishCardListApi({ page }) : await getWishCardListApi({ page, gid, webcid })
  return { reply, ...reply.data }
}

export async function askWishes(query: WishesQuery, page: number): Promise<[WishPage, number]> {
  const { reply, cards = [], ...data } = await askWithGossipNews(() => askCards(query, page), 'cards')
  const { has_more, activity_info = {}, show_ranking } = data
  // Cards without an id are left out, so a page can be shorter than what the server sent, or even
  // empty while remain is true.
  const list = cards.filter(({ id }) => id).map(withKey)
  const wishes: WishPage = { list, page, remain: Boolean(has_more) }
  // Later pages leave out the circle and campaign fields, so they carry no undefined values for
  // them.
  if (page > 0) return [wishes, page + 1]
  const told = query.isIntern
    ? {
        activeInfo: activity_info,
        isActive: Boolean(activity_info.is_in_activity),
        isShowRank: Boolean(show_ranking),
      }
    : { webcid: data.webcid ?? query.webcid }
  return [{ reply, ...wishes, ...told }, 1]
}

/**
 * A uuid that is already there is kept, so the card keeps its identity; otherwise a copy gets a
 * new one.
 */
export const withKey = (card: Gossip): Gossip => ({ ...card, uuid: card.uuid ?? uniqueId() })
