/*
 * Turns plain changes of the comments into handlers for a reducer whose state is an Immutable map.
 * Each handler takes the comments out of the slice, hands them to its change with the payload, and
 * stores what comes back. Where nothing comes back, the very same slice is returned, so the state
 * does not change. Loading a page goes one step further and carries the total of the reply over to
 * the post.
 */
import type { MapOf } from 'immutable'
import type { Action } from '@/core/store/createReducer'
import type { CommentData } from '@/page/content/comment/articleReducers/CommentData'
import {
  addMine,
  addPage,
  countFolded,
  fold,
  like,
  remove,
  unfold,
  update,
  updateReplies,
} from '@/page/content/comment/articleReducers/commentDataChanges'
import type { CommentListEnvelope } from '@/page/record/comment/CommentRecord'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { changeCommentCount } from '@/page/record/feed/feedChanges'

/** What the handlers know of the state of their page. */
type CommentSlice = {
  comment_data?: CommentData
  header_data?: { feed?: FeedItem }
}

/**
 * Generic over the slice, so that pages with further fields can use these handlers. The price is
 * the casts below: the compiler does not check that a page keeps its comments and header under
 * these names.
 */
type Handler<Payload> = <Slice extends Record<PropertyKey, unknown>>(
  slice: MapOf<Slice>,
  action: Action<Payload>,
) => MapOf<Slice>
type Change<Data, Payload> = (data: Data, payload: Payload) => CommentData | undefined

const onComments =
  <Payload>(change: Change<CommentData | undefined, Payload>): Handler<Payload> =>
  (slice, { payload }) => {
    const page = slice as unknown as MapOf<CommentSlice>
    const changed = change(page.get('comment_data'), payload)
    return changed ? (page.set('comment_data', changed) as unknown as typeof slice) : slice
  }

/** What changes comments that are loaded. Before that, nothing happens. */
const onLoaded = <Payload>(change: Change<CommentData, Payload>) =>
  onComments<Payload>((data, payload) => data && change(data, payload))

/** The post above counts its comments too. */
const loadPage: Handler<CommentListEnvelope | undefined> = (slice, action) => {
  const loaded = onComments(addPage)(slice, action)
  const page = loaded as unknown as MapOf<CommentSlice>
  const header = page.get('header_data')
  const count = action.payload?.n
  if (!header?.feed || count === undefined) return loaded
  // The result of changeCommentCount is not used: the count arrives through the object passed in.
  // Hence the copy, without which the feed of the state before would be written to.
  const feed = { ...header.feed }
  changeCommentCount(feed, count)
  return page.set('header_data', { ...header, feed }) as unknown as typeof slice
}

/** A page spreads these into the handlers of its own reducer. */
export const feedDetailCommentReducers = {
  feed_detail_comment_list: loadPage,
  feed_detail_add_my_comment: onComments(addMine),
  feed_detail_lv1_change_like: onLoaded(like),
  feed_detail_delete_comment: onLoaded(remove),
  feed_detail_comment_lv1_update: onLoaded(update),
  feed_detail_comment_lv2_update: onLoaded(updateReplies),
  feed_detail_fold_comment: onLoaded(fold),
  feed_detail_unfold_comment: onLoaded(unfold),
  feed_detail_change_comment_fold_data: onLoaded(countFolded),
}
