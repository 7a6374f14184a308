import { validTemplateId } from '@/page/ad/AdCardRouter'
import type { FeedItem } from '@/page/content/feed/model/FeedItem'

/** Whether the item is an ad that there is a card for. */
export const isDrawnAd = ({ newAdStyle, style_ad }: FeedItem) =>
  Boolean(style_ad?.img) || validTemplateId.includes(newAdStyle?.template_id)
