import type { FeedItem } from '@/page/record/feed/FeedItem'

/** The author's id, out of the first block whose address names one. */
export const getAuthorUid = ({ style1, style4, style35, style44, style46, style53 }: FeedItem) =>
  [style1, style4, style35, style44, style46, style53]
    .map(block => /dstu=(\d+)/.exec(block?.target ?? '')?.[1])
    .find(Boolean)
