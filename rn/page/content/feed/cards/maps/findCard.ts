import { isDrawnAd } from '@/page/content/feed/cards/maps/isDrawnAd'
import type { FeedCardMap } from '@/page/post/FeedCard'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { getCardType } from '@/page/record/feed/getCardType'

/** What draws an item in a list with these cards. */
export function findCard(item: FeedItem, map: FeedCardMap) {
  const type = getCardType(item)
  // Without a card of their own there, these are the posts that they look like.
  if (type === 'style1Ad') return map.style1Ad ?? map.style1
  const isAd = type === 'newAdStyle' || type === 'style_ad'
  // An ad that its card cannot draw would leave a gap.
  return type && !(isAd && !isDrawnAd(item)) ? map[type] : undefined
}
