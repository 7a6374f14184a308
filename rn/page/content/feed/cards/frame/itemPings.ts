import { trackHttpUrl, trackSchemaUrl } from '@/core/tracking/pingUrls'
import { isWebAddress } from '@/core/util/urls'
import { AdTrackEvent, handleAdPing } from '@/page/ad/handleAdPing'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import type { PostTopic } from '@/page/record/feed/PostBlock'

// What the server wants to know of an item, by the addresses that came with it.

/** Only ads want to know of it. */
export function pingAd({ config }: FeedItem, event: number) {
  if (config?.is_ad && config.ad_track_list) handleAdPing(event, config.ad_track_list)
}

interface Options {
  /** App routes too. Most cards ask for web addresses alone. */
  appRoutes?: boolean
}

export function pingItemShow(feed: FeedItem, { appRoutes }: Options = {}) {
  send(feed.config?.show_pings, appRoutes)
  pingAd(feed, AdTrackEvent.show)
}

export function pingItemClick(feed: FeedItem, { appRoutes }: Options = {}) {
  // The card sends that record itself.
  send(
    feed.config?.click_pings?.filter(url => isWebAddress(url) || !url.includes('event=feed_click')),
    appRoutes,
  )
  pingAd(feed, AdTrackEvent.click)
}

function send(urls: readonly string[] = [], appRoutes = false) {
  for (const url of urls) {
    if (isWebAddress(url)) trackHttpUrl(url)
    else if (appRoutes && url.startsWith('vornkelto://')) trackSchemaUrl(url)
  }
}

const globalTopic = 9

/** The first topic of a post, under the name that its kind has in records. */
export const topicField = (topics: readonly PostTopic[] = []) => {
  const [first] = topics
  return { [first?.circle_type === globalTopic ? 'global_topic_id' : 'topic_id']: first?.id }
}
