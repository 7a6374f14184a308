import { isSameId } from '@/core/util/isSameId'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { showsGossip } from '@/page/record/feed/feedIds'

export interface RemovedEntry {
  id?: FeedItem['id']
  card_type?: string
  /** Of one card, where others of its kind stay. */
  uuid?: string
  /** An ad with the same number stays. */
  isPost?: boolean
}

interface ListedEntry extends FeedItem {
  /** Of a card its kind; posts may carry a number here. */
  card_type?: unknown
  type?: unknown
  data?: { ad_id?: number | string }
}

/** A card between the posts, and none of them. */
export const isCard = (item: ListedEntry) => typeof item.card_type === 'string' && !item.egid

/**
 * Whether an entry is what was removed: cards go by their kind, ads by the number that their server gave them. A post under
 * a real name may have the same number as an anonymous one, and stays.
 */
export const isTargetOf =
  ({ id, card_type, uuid, isPost }: RemovedEntry) =>
  (item: ListedEntry) => {
    if (isCard(item)) return item.card_type === card_type && (uuid === undefined || item.uuid === uuid)
    if (item.newAdStyle) return !isPost && isSameId(item.newAdStyle.ad_id, id)
    if (item.type === 'ad_show') return !isPost && isSameId(item.data?.ad_id, id)
    return showsGossip(item, id)
  }
