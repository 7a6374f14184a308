import type { FeedItem } from '@/page/record/feed/FeedItem'

/** Whether the item is a post that is an ad. */
export const hasAdCard = ({ style1, style46 }: FeedItem) => Boolean(style1?.ad_card || style46?.ad_card)

/** Whether the item is an ad of any kind, whose video may start before the member has agreed to play any. */
export const isAdVideo = (item: FeedItem) => Boolean(hasAdCard(item) || item.newAdStyle || item.config?.is_ad)
