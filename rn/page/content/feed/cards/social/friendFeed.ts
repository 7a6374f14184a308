import { kel_get } from '@/core/request/kel_get'

// The measures of every card in the design of the friend feed.

export const FRIEND_FEED_CARD_PADDING_LEFT_V6 = 16
export const FRIEND_FEED_CARD_PADDING_RIGHT_V6 = 16
export const FRIEND_FEED_CARD_PADDING_TOP_V6 = 16
export const FRIEND_FEED_CARD_PADDING_BOTTOM_V6 = 16
export const FRIEND_FEED_CARD_AVATAR_WIDTH_V6 = 44
export const FRIEND_FEED_CARD_AVATAR_MARGIN_RIGHT_V6 = 8
export const FRIEND_FEED_CARD_SEPARATE_LINE_MERGIN_RIGHT_V6 = 0
export const FRIEND_FEED_CARD_CONTENT_MARGIN_TOP = 8
export const FRIEND_FEED_CARD_AVATAR_SIZE_V6 = 'm'

interface Track {
  action: 'show_feed' | 'click_feed'
  fid?: number | string
}

/** Tells the server what of the friend feed was seen and opened. Nobody waits for it. */
export function friend_feed_track(track?: Track | null) {
  if (track) kel_get('contact/feed/v5/feed_track', track).catch(() => {})
}
