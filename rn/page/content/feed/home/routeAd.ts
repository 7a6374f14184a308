import type { FeedItem } from '@/page/record/feed/FeedItem'

/** The ad with which the page was opened stands first, larger than others, in the place of an ad that was kept. */
export function withRouteAd(feeds: readonly FeedItem[], ad?: FeedItem): FeedItem[] {
  if (!ad?.newAdStyle) return [...feeds]
  ad.zoom = true
  return [ad, ...feeds.slice(feeds[0]?.newAdStyle ? 1 : 0)]
}
