/*
 * Turns a post into the rows and tracking records that a share panel takes, moving the click
 * records of share entries so that one choice is not recorded twice.
 */
import { getPingSchema } from '@/core/tracking/pingUrls'
import { ContentSharePanelData } from '@/page/post/actions/contentShare'
import { isShareEntry } from '@/page/post/actions/handleSharePanelChoice'
import { FEED_SHARE_PANEL_SHOW } from '@/page/post/actions/hostShare'
import type { PanelEntry } from '@/page/post/actions/panelEntries'
import type { FeedItem } from '@/page/record/feed/FeedItem'

/** What the share panel of a post offers. */
export async function getFeedPanelData({ id, config = {} }: FeedItem, pingParam: object = {}) {
  const { can_delete, can_collect, is_collected } = config
  // The post's flags decide which functions are offered; deletion needs `can_delete` to be exactly
  // 1.
  const { share_options, function_options } = await ContentSharePanelData.getShareData({
    feed: { id, del: can_delete === 1, can_collect },
    collected: Boolean(is_collected),
    pingParam,
  })
  // Undefined when there are no share options; the opening is still recorded.
  const operation_id = share_options[0]?.operation_id
  // `pingParam` is spread last, so a caller's field replaces one of the same name.
  return {
    share_options: share_options.map(recordedOnce),
    function_options: function_options.map(recordedOnce),
    show_pings: [getPingSchema(FEED_SHARE_PANEL_SHOW, { operation_id, id, category: 1, ...pingParam })],
  }
}

/** Whoever shares the post records the choice too. */
const recordedOnce = (entry: PanelEntry): PanelEntry =>
  isShareEntry(entry) ? { ...entry, click_pings: undefined, share_pings: entry.click_pings } : entry
