import { screenRoute } from '@/core/navigation/screenRoute'
import { getPingSchema } from '@/core/tracking/pingUrls'
import {
  feedActionChanged,
  feedCollected,
  feedCommentAdded,
  feedDeleted,
  themeEliteChanged,
  themeToppingChanged,
} from '@/page/post/actions/feedBroadcasts'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'
import type { FeedChange } from '@/page/record/feed/FeedChange'
import type { ActionBarData, FeedItem } from '@/page/record/feed/FeedItem'

// What every open page is told of a post. Each then mends its own copy.

export type Fid = NonNullable<FeedItem['id']>

interface InTheme {
  fid: Fid
  theme_id: Fid
  /** "topping" or "cancel_topping", "add_hq" or "delete_hq". */
  action: string
}

type BarState = ActionBarData & { fid: Fid }

/** The state of an action bar, as it travels between pages. */
export const toFeedChange = (state: BarState): FeedChange => ({
  comment_count: state.comment_cnt,
  fid: state.fid,
  is_praised: state.liked,
  praise_count: state.like_cnt,
  spread_count: state.share_cnt,
  selected_like_type: state.selected_like_type,
  like_results: state.like_results,
})

export const broadcastFeedActionChanged = (state: BarState) => feedActionChanged.send(toFeedChange(state))

/** The counts and the like of a whole item. */
export function sendFeedActionChangedBroadcast({ feed: { id, common } }: { feed: FeedItem }) {
  if (id === undefined) return
  const { action_bar: bar, attitude } = common ?? {}
  // A change that named no kind has emptied the attitude.
  const { selected_like_type = bar?.selected_like_type, like_results = bar?.like_results } = attitude ?? {}
  broadcastFeedActionChanged({ ...bar, selected_like_type, like_results, fid: id })
}

/** For a post that never went online, `fid` is its hash. */
export const sendFeedDeleteBroadcast = ({ fid }: { fid: Fid }) => feedDeleted.send({ fid })

export const sendFeedCollectBroadcast = ({ fid, is_collected }: { fid: Fid; is_collected: boolean | number }) =>
  feedCollected.send({ fid, is_collected })

interface NewComment {
  comment?: CommentRecord
  fid: Fid
  /** The page on which it was written. */
  react_id?: string
}

export const sendAddMycomment = ({ react_id, comment, fid, type = 1 }: NewComment & { type?: number }) =>
  feedCommentAdded.send({ react_id, type, fid, comment })

export const broadcastFeedCommentAdd = ({ comment, fid }: NewComment) => sendAddMycomment({ comment, fid })

export function sendFeedTopingBroadcast({ fid, theme_id, action, feed_text = '' }: InTheme & { feed_text?: string }) {
  const url = screenRoute('FeedDetailPage', { id: fid, use_rn: 1, specified_theme_id: theme_id })
  const ping = getPingSchema('theme_detail_top_click', { type: 'feed', id: fid })
  themeToppingChanged.send({
    fid,
    type: action === 'cancel_topping' ? 0 : 1,
    theme_id,
    desc:
      '<dref mf=15 cs=#3375FF>置顶 </dref> ' +
      `<dref f=15 cs=#222222 url=${encodeURIComponent(url)} ping=${encodeURIComponent(ping)}>${feed_text}</dref>`,
    topping_type: 'feed',
  })
}

export const sendFeedEliteBroadcast = ({ fid, theme_id, action }: InTheme & { feed?: FeedItem }) =>
  themeEliteChanged.send({ fid, theme_id, type: action === 'delete_hq' ? 0 : 1 })
