/*
 * Sends the explore feed's records: a scroll as a named host event, a notice's show or click by
 * firing the links handed in.
 */
import { batchpingback, logV2 } from '@/core/tracking/pingUrls'

interface Page {
  react_id: string
}

/** The records of the explore feed. */
export const FeedExploreTracking = {
  pingManualScroll({ context, tab }: { context?: Page; tab?: string }) {
    // Without a tab nothing is sent.
    if (tab) logV2(context, 'feed_explore_top_scroll', { tab })
  },
  pingNoticeShow: ({ context, show_pings }: { context?: Page; show_pings?: readonly string[] }) =>
    batchpingback(show_pings, context),
  pingNoticeClick: ({ context, click_pings }: { context?: Page; click_pings?: readonly string[] }) =>
    batchpingback(click_pings, context),
}
