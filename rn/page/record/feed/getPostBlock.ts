import type { FeedItem } from '@/page/record/feed/FeedItem'

/** The block of a real-name post, in either design. */
export const getPostBlock = ({ style1, style46 }: FeedItem) => style1 ?? style46
