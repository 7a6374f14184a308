import { canDrawAd } from '@/page/ad/AdCardRouter'
import type { FeedItem } from '@/page/record/feed/FeedItem'

/** Whether the item is an ad that its card can draw. */
export const isDrawnAd = ({ newAdStyle, style_ad }: FeedItem) => Boolean(style_ad?.img) || canDrawAd(newAdStyle)
