import { BroadcastChannelNative, sendBroadcastAtChannel } from '@/core/events/sendBroadcastAtChannel'

/** The tab that most feeds stand in, as the host numbers them. */
export const feedTab = 701

/** The host shows the spinner of a refresh above the tab, and at its end what it brought. */
export const hostRefresh = {
  start: (hosttype = feedTab) => sendBroadcastAtChannel(BroadcastChannelNative, 'page_refresh_start', { hosttype }),
  complete: (tips: string, hosttype = feedTab) =>
    sendBroadcastAtChannel(BroadcastChannelNative, 'page_refresh_complete', { hosttype, tips }),
}
