/*
 * Gives a card one handler for taps on its quote. A tap is first reported, then its ping addresses
 * are logged, and then the target is opened, all behind `useTapOnce`.
 */
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { logSchema, mergePings } from '@/core/tracking/pingUrls'
import { trackEvent } from '@/core/tracking/trackEvent'
import { useTapOnce } from '@/core/util/useTapOnce'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { EVENT_NAMES, FeedClickArea } from '@/page/record/feed/feedEvents'

/**
 * The part of a quote that a tap needs; each field may be missing.
 */
interface Quoted {
  target?: string
  click_ping?: string
  click_pings?: string[]
}

/** Opens what a post quotes, and records the tap, unless `pingClick` does that. */
export function useOpenQuote(feed?: FeedItem, scene?: string, pingClick?: () => void) {
  const context = usePageContext()
  return useTapOnce(({ target, click_ping, click_pings }: Quoted) => {
    if (pingClick) pingClick()
    else
      trackEvent(EVENT_NAMES.FEED_CLICK, { feed_id: feed?.id, action: 'click', area: FeedClickArea.quote_card, scene })
    // Runs in both cases: `pingClick` replaces the tracked event, not the pings that came with the
    // quote.
    logSchema(context, mergePings(click_ping, click_pings))
    openSchemaThrottle(context, target)
  })
}
