/*
 * Builds the handlers that keep an open list of comments in step with news from elsewhere. News of
 * a post passes `isMine` first and then goes to one method of the list, so the caller decides what
 * belongs to it. News of likes skips that check, because it carries a comment's id but no post id,
 * and reaches `showLike` for any comment.
 */
import { on } from '@/core/events/broadcastHandlers'
import {
  feedRepliesClosed,
  feedReplyChanged,
  gossipCommentAdded,
  gossipRepliesClosed,
  gossipReplyChanged,
  withComment,
} from '@/page/content/comment/store/commentBroadcasts'
import { feedCommentLiked, gossipCommentLiked } from '@/page/content/comment/store/commentLikes'
import type { DetailCommentStore } from '@/page/content/comment/store/DetailCommentStore'
import { feedCommentAdded, feedCommentChanged } from '@/page/post/actions/feedBroadcasts'

// What a list of comments hears, whatever page it is on: those that came, changed or went on other pages.

type CommentList = Pick<DetailCommentStore, 'addMyComment' | 'updateCommentLv2' | 'updateCommentLv1' | 'showLike'>

/** `isMine` says whether the news are of the list's post. */
export const feedCommentNews = (list: CommentList, isMine: (news: { fid?: number | string }) => boolean) => [
  on(feedCommentAdded, news => isMine(news) && news.comment && list.addMyComment(news.comment)),
  on(feedReplyChanged, change => isMine(change) && list.updateCommentLv2(withComment(change))),
  on(feedRepliesClosed, exit => isMine(exit) && list.updateCommentLv1(withComment(exit))),
  on(feedCommentLiked, liked => list.showLike(liked)),
  on(feedCommentChanged, ({ type, cid: id, comment, state, ...news }) => {
    if (!isMine(news)) return
    // A deletion is cut down to the id and state 1: `{ type: 2, cid: 5, comment }` becomes `{
    // comment: { id: 5 }, state: 1 }`. Type 2 without a `cid` passes its own comment and state on.
    const isDeleted = type === 2 && id !== undefined
    list.updateCommentLv1(isDeleted ? { comment: { id }, state: 1 } : { comment, state })
  }),
]

/** The same for an anonymous post. */
export const gossipCommentNews = (list: CommentList, isMine: (news: { gid?: number | string }) => boolean) => [
  on(gossipCommentAdded, news => isMine(news) && news.comment && list.addMyComment(news.comment)),
  on(gossipReplyChanged, change => isMine(change) && list.updateCommentLv2(withComment(change))),
  on(gossipRepliesClosed, exit => isMine(exit) && list.updateCommentLv1(withComment(exit))),
  on(gossipCommentLiked, liked => list.showLike(liked)),
]
