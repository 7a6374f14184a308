import { Dimensions } from 'react-native'
import {
  NETWORK_V6_MODULE_MARGIN_LEFT,
  NETWORK_V6_MODULE_MARGIN_RIGHT,
  NETWORK_V6_MODULE_PADDING_LEFT,
  NETWORK_V6_MODULE_PADDING_RIGHT,
} from '@/page/network/module/moduleLayout'

// The lines that tell of friends' posts.

export const BRIEF_FEED_ITEM_HEIGHT = 24
export const BRIEF_FEED_ITEM_GAP = 16
export const BRIEF_FEED_AVATAR_WIDTH = 24
export const BRIEF_FEED_AVATAR_HEIGHT = 24
export const BRIEF_FEED_AVATAR_MARGIN_RIGHT = 4
/** How far each avatar lies over the next. */
export const BRIEF_FEED_AVATAR_COVER = 6
export const BRIEF_FEED_AVATAR_TEXT_SIZE = 14
export const BRIEF_FEED_TYPE_ICON_WIDTH = 11
export const BRIEF_FEED_TYPE_ICON_HEIGHT = 11
export const BRIEF_FEED_TYPE_ICON_MARGIN_LEFT = 2

export const BRIEF_FEED_ITEM_WIDTH =
  Dimensions.get('window').width -
  NETWORK_V6_MODULE_MARGIN_LEFT -
  NETWORK_V6_MODULE_MARGIN_RIGHT -
  NETWORK_V6_MODULE_PADDING_LEFT -
  NETWORK_V6_MODULE_PADDING_RIGHT

interface Line {
  avatar_list?: readonly unknown[]
  has_pic?: unknown
  has_video?: unknown
}

/** The room for the text, beside the avatars and the icon of a picture or video. */
export function calculateConentTextMaxWidth(line?: Line | null) {
  if (!line) return 0
  const { avatar_list = [], has_pic, has_video } = line
  const count = avatar_list.length
  const avatars =
    count > 0
      ? BRIEF_FEED_AVATAR_WIDTH * count + BRIEF_FEED_AVATAR_MARGIN_RIGHT - BRIEF_FEED_AVATAR_COVER * (count - 1)
      : 0
  const icon = has_video || has_pic ? BRIEF_FEED_TYPE_ICON_WIDTH + BRIEF_FEED_TYPE_ICON_MARGIN_LEFT : 0
  return BRIEF_FEED_ITEM_WIDTH - avatars - icon
}
