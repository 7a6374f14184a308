import { scriptEventOf } from '@/core/events/scriptEventOf'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'
import type { FeedItem } from '@/page/record/feed/FeedItem'

// What lists and pages of this script tell one another. Nobody else learns of it.

/** A card takes itself out of the lists that show it. */
export const feedRemoved = scriptEventOf<FeedItem>('feed_removed')

/** Posts that belong below a card, in each list that shows it. */
export const feedsInserted = scriptEventOf<{ item: FeedItem; feeds: FeedItem[] }>('feeds_inserted')

/** A product post of a sales member was deleted, perhaps. */
export const saleFeedDeleted = scriptEventOf<{ fid?: FeedItem['id'] }>('sale_feed_deleted')

export interface SharedAsImage {
  /** The post itself, or a comment under it. */
  type: 'card' | 'cmt'
  info?: Omit<CommentRecord, 'u'>
  toChannel?: number
  fr?: string
  react_id: string
}

/** The page shares its post, or a comment, as a picture. */
export const feedShotAsked = scriptEventOf<SharedAsImage>('share_feed_img')

export const broadcastFeedRemoved = (item: FeedItem) => feedRemoved.send(item)
export const broadcastFeedInsert = (item: FeedItem, feeds: FeedItem[] = []) => feedsInserted.send({ item, feeds })
export const sendShareFeedImgEmitter = (shot: SharedAsImage) => feedShotAsked.send(shot)
