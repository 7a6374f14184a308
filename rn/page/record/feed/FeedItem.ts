import { record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { asItCame, filledText, flag, id, idIfAny, listOf, number, text } from '@/core/record/values'
import { adTrackList } from '@/page/record/ad/AdRecord'
import { commentRecord } from '@/page/record/comment/CommentRecord'
import { cardBlocks } from '@/page/record/feed/cardBlocks'
import { pings } from '@/page/record/feed/pings'
import { successTip } from '@/page/record/feed/successTip'
import { unwillOffer } from '@/page/record/feed/UnwillEntry'
import { gossip } from '@/page/record/gossip/Gossip'

/** One of the like kinds that an item offers, and how many members chose it. */
export const likeResult = record({ type: number, name: text, icon: text, click_pings: pings, count: number }, 'type')

const actionBar = record({
  liked: number,
  like_cnt: number,
  comment_cnt: number,
  share_cnt: number,
  views: number,
  view_cnt: number,
  selected_like_type: number,
  like_results: listOf(likeResult),
  /** Offers the like kinds only as the number 1. */
  enable_multi_like: asItCame<unknown>(),
  like_icon_type: number,
  share_data: asItCame<object | undefined>(),
  like_ping: text,
  like_pings: pings,
  share_ping: text,
  share_pings: pings,
  comment_ping: text,
  comment_pings: pings,
  msg_ping: pings,
})

const config = record({
  /** An app route that a tap opens in place of the detail page. */
  target: text,
  /** The older opener acts only where this came as 0. */
  exclude_detail: asItCame<unknown>(),
  /** Counts only as the number 1. */
  can_delete: asItCame<unknown>(),
  can_collect: flag,
  is_collected: flag,
  can_share: flag,
  shareable: number,
  /** The channels that are left out, as bits. */
  exclude_share_channel: number,
  show_comment: flag,
  show_quick_comment: flag,
  show_action_bar: flag,
  show_ping: text,
  show_pings: pings,
  show_begin_pings: pings,
  click_ping: text,
  click_pings: pings,
  my_feed: flag,
  comment_support_type: number,
  has_comments: number,
  exclude_bottom_line: flag,
  fold_token_target: text,
  global_jump: flag,
  img_opt: flag,
  is_ad: flag,
  ad_track_list: adTrackList,
})

const common = record({
  action_bar: actionBar,
  attitude: record({
    selected_like_type: number,
    like_results: listOf(likeResult),
    long_click_pings: pings,
  }),
  comments: record({ lst: listOf(commentRecord), n: number, click_ping: text }),
  quick_comment: record({ avatar: text, option: listOf(filledText), ping: text }),
  unwill_v2: unwillOffer,
  unwill_click_ping: text,
  unwill_click_pings: pings,
  unwills: asItCame<unknown>(),
  hot_info: text,
})

const fields = record({
  id,
  /** The client's own mark of a post that has no id yet. */
  hash: idIfAny,
  /** Made when the item first enters a list. */
  uuid: text,
  request_id: text,
  feed_type: asItCame<unknown>(),
  src_content_id: id,
  /** It was opened from a collection of posts. */
  is_collection: flag,
  recommend_debug_info: asItCame<unknown>(),
  config,
  common,
  extra: record({ specified_theme_id: id }),
  /** Names the tab that the post was opened from. */
  extra_tab: text,

  local_task_status: number,
  publish_progress: number,
  publish_error_msg: text,
  lcoal_task_error_str_key: text,
  publish_tip: text,
  publish_tip_new: successTip,
  local_task_target: text,

  // Of a question with one of its answers.
  answer_id: id,
  is_marked_good: flag,

  // Of an anonymous post that stands in a feed without a block around it.
  egid: text,
  is_my_gossip: flag,

  ...cardBlocks,
})

/** One post or card of a feed. Its content lies in the block of its card style. */
export interface FeedItem extends Shaped<typeof fields> {
  /** It comes from the list that was kept at the last start. */
  is_cache?: boolean
  /** "cache" for the copy that a page was opened with. */
  fr?: string
  /** Its show record has been sent. */
  exposed?: boolean
  /** The block once more, for the cards of the friend feed. */
  styleData?: object
  /** A pending post is shown in the design of the friend feed. */
  isSocial?: boolean
  /** It came into a list that was being read: its card shows itself softly. */
  enable_insert_animating?: boolean
  /** An ad that stands first is drawn larger. */
  zoom?: boolean
}

export const feedItem: Shape<FeedItem> = value => {
  const item = fields(value)
  // Without a block around it, an anonymous post is the item itself.
  return item?.egid || item?.is_my_gossip ? (gossip(item) as FeedItem) : item
}

export interface LikeResult extends Shaped<typeof likeResult> {}
export interface ActionBarData extends Shaped<typeof actionBar> {}
export interface FeedConfig extends Shaped<typeof config> {}
export interface FeedCommon extends Shaped<typeof common> {}
