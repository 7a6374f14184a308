import { hostEventOf } from '@/core/events/hostEventOf'
import { BroadcastChannelNative, sendBroadcastAtChannel } from '@/core/events/sendBroadcastAtChannel'
import { record } from '@/core/record/record'
import { id, number } from '@/core/record/values'

/** The tab that most feeds stand in, as the host numbers them. */
export const feedTab = 701

/**
 * The host shows the spinner of a refresh above the tab, and at its end what it brought. It turns until the page says
 * `complete`, after a second tap on its tab too.
 */
export const hostRefresh = {
  /** A member pulls a tab of the host down, or taps it once more: the page with this `react_id` is meant. */
  asked: hostEventOf('refresh_page', record({ hosttype: number, react_id: id }, 'hosttype', 'react_id')),
  start: (hosttype = feedTab) => sendBroadcastAtChannel(BroadcastChannelNative, 'page_refresh_start', { hosttype }),
  complete: (tips: string, hosttype = feedTab) =>
    sendBroadcastAtChannel(BroadcastChannelNative, 'page_refresh_complete', { hosttype, tips }),
}
