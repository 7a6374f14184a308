import type { FeedItem } from '@/page/content/feed/model/FeedItem'

/** Whether the item is an ad, whose video may start before the member has agreed to play any. */
export const isAdVideo = ({ style1, style46, newAdStyle, config }: FeedItem) =>
  Boolean(style1?.ad_card || style46?.ad_card || newAdStyle || config?.is_ad)
