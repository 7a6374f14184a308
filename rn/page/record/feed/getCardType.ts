import { type BlockKey, cardBlocks } from '@/page/record/feed/cardBlocks'
import type { FeedItem } from '@/page/record/feed/FeedItem'

/** Names the card that draws an item: the key of its block, an ad in the form of a post, or an anonymous post without a block. */
export type FeedStyleKey = BlockKey | 'style1Ad' | 'gossip'

const keys = Object.keys(cardBlocks) as BlockKey[]

/** The key of the block that counts. */
export const getBlockKey = (item: FeedItem) => keys.find(key => item[key])

export function getCardType(item: FeedItem): FeedStyleKey | undefined {
  if (item.style1?.ad_card) return 'style1Ad'
  return getBlockKey(item) ?? (isGossip(item) ? 'gossip' : undefined)
}

/** The item is itself an anonymous post. The member's own may lack what others have, such as an id while it is pending. */
export const isGossip = ({ id, egid, is_my_gossip }: FeedItem) => Boolean(is_my_gossip || (id && egid))

const posts: BlockKey[] = [
  'style1',
  'style8',
  'style34',
  'style44',
  'style60',
  'style62',
  'style70',
  'style71',
  'style75',
  'style81',
]

/** Whether a search result is a post, whose texts get their keywords marked. */
export const isFeed = (item: FeedItem) => posts.some(key => item[key])
