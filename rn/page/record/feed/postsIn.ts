import { type BlockKey, cardBlocks } from '@/page/record/feed/cardBlocks'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { type PostBlock, postBlock, socialPostBlock } from '@/page/record/feed/PostBlock'

const shapes: object[] = [postBlock, socialPostBlock]
const postKeys = (Object.keys(cardBlocks) as BlockKey[]).filter(key => shapes.includes(cardBlocks[key]))

/** The real-name post in an item, in each design that it has come in. */
export const postsIn = (item: FeedItem) =>
  postKeys.flatMap(key => (item[key] ? [{ key, post: item[key] as PostBlock }] : []))
