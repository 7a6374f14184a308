import { isSameId } from '@/core/util/isSameId'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { getBlockKey, isGossip } from '@/page/record/feed/getCardType'

type Id = number | string | undefined

/** Anonymous posts have numbers of their own; in feeds a word stands before them. */
const gossipPrefix = 'gossip_'
const gossipNumber = (id: Id) => (typeof id === 'string' && id.startsWith(gossipPrefix) ? id.slice(7) : id)

/** As broadcasts of the feed name an anonymous post. */
export const gossipFeedId = (id: Id) => `${gossipPrefix}${gossipNumber(id)}`

const showsAnyGossip = (item: FeedItem) => Boolean(item.style35 || item.style44 || isGossip(item))

/** Whether the item shows this anonymous post, itself or in a block. One without any block can be nothing else. */
export const showsGossip = (item: FeedItem, id: Id) =>
  (showsAnyGossip(item) || !getBlockKey(item)) &&
  [item.id, item.style35?.id, item.style44?.id].some(known => isSameId(gossipNumber(known), gossipNumber(id)))

/** The same for one that is deleted: an ad among them is named by the number that its server gave it. */
export const isGossipItem = (item: FeedItem, id: Id) => showsGossip(item, id) || isSameId(item.newAdStyle?.ad_id, id)

/** Kind and id: a post and an anonymous post may have the same number. */
export const feedKey = (item: FeedItem) => (showsAnyGossip(item) ? gossipFeedId(item.id) : `feed_${item.id}`)

/** Whether the item is this post. A pending one is named by its hash; anonymous ones only by their word and number. */
export const isFeedItem = (item: FeedItem, fid: Id) =>
  (isSameId(item.id, fid) && !isGossip(item)) ||
  (item.id === undefined && isSameId(item.hash, fid)) ||
  (typeof fid === 'string' && fid.startsWith(gossipPrefix) && showsGossip(item, fid))

/** Whether the records are of one item. Some cards have no id: they are only themselves. */
export const isSameItem = (item: FeedItem) => (other: FeedItem) =>
  item === other || (item.id !== undefined && other.id !== undefined && feedKey(item) === feedKey(other))
