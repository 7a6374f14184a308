import { isSameId } from '@/core/util/isSameId'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { isFeedItem } from '@/page/record/feed/feedIds'
import { getBlockKey } from '@/page/record/feed/getCardType'
import type { PostHeader } from '@/page/record/feed/PostBlock'

type Id = number | string

/** What leaves the lists: one post or, without its id, all that a member wrote. */
export interface RemovedPosts {
  fid?: Id
  uid?: Id
  rec_uid?: Id
}

interface AnyBlock {
  header?: PostHeader
  avatar_field?: { fuid?: Id }
}

/** By whichever field the item's card names its author. */
export function authorsOf(item: FeedItem) {
  const key = getBlockKey(item)
  const { header, avatar_field } = ((key && item[key]) ?? {}) as AnyBlock
  return [header?.avatar_card?.avatar?.author_uid, header?.button?.feed_uid, avatar_field?.fuid]
}

export const isBy = (item: FeedItem, uid?: Id) => authorsOf(item).some(author => isSameId(author, uid))

export const isRemoved = (item: FeedItem, { fid, uid, rec_uid }: RemovedPosts) =>
  fid ? isFeedItem(item, fid) : isBy(item, uid || rec_uid)
