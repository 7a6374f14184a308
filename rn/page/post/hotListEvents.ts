/** What members do with the posts of the hot list. */
export const EVENT_NAMES = {
  FEED_HOTPOST_LIST_FEEDSHOW: 'feed_hotpost_list_feedshow',
  FEED_HOTPOST_LIST_CLICK: 'feed_hotpost_list_click',
  FEED_HOTPOST_LIST_LIKE: 'feed_hotpost_list_like',
  FEED_HOTPOST_LIST_SHARE: 'feed_hotpost_list_share',
  FEED_HOTPOST_LIST_COMMENT: 'feed_hotpost_list_comment',
} as const
