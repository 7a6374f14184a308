/*
 * Keeps the state of an article page: the loaded reply under 'data', the comment list under
 * 'comment_data', and beside them the loading status and a few flags. Handlers for the article are
 * built with inArticle and changes to the list go through inComments; both hand the slice back
 * untouched while their part is not there. A comment can stand in the reply and in the list at
 * once, and changeComments touches one of the two for a given action.
 */
import type { MapOf } from 'immutable'
import { type Action, createReducer } from '@/core/store/createReducer'
import { isSameId } from '@/core/util/isSameId'
import type { ArticleDetailReply, ArticleOpinion, ExtraInfo } from '@/page/content/article/ArticleFeed'
import {
  addLabel,
  addOpinion,
  addSpreads,
  deleteOpinion,
  deleteTopComment,
  likeTopComment,
  recommend,
  reload,
  setCued,
  setLike,
  showTopComment,
  takeCounts,
  updateLabel,
} from '@/page/content/article/store/articleChanges'
import { type ArticleSlice, noArticle } from '@/page/content/article/store/articleSlice'
import type { CommentData } from '@/page/content/comment/articleReducers/CommentData'
import { feedDetailCommentReducers } from '@/page/content/comment/articleReducers/feedDetailCommentReducers'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'
import type { CommentUserName } from '@/page/record/comment/CommentUserName'
import type { FeedChange } from '@/page/record/feed/FeedChange'

type Slice = MapOf<ArticleSlice>

/**
 * Makes a handler out of a function that knows just the article: it gets the current reply and the
 * payload and returns the next reply. An action that comes before the article is dropped, not kept
 * for later.
 */
const inArticle =
  <Payload>(change: (reply: ArticleDetailReply, payload: Payload) => ArticleDetailReply) =>
  (slice: Slice, { payload }: Action<Payload>) => {
    const data = slice.get('data')
    return data ? slice.set('data', change(data, payload)) : slice
  }

/** Before there is a list there is nothing to change. */
function inComments(slice: Slice, change: (data: CommentData) => Partial<CommentData> | undefined) {
  const data = slice.get('comment_data')
  const changed = data && change(data)
  // Fields that the change does not name stay as they are. A change that returns undefined gives
  // back the very same slice, which is how a duplicate is refused without making new state.
  return changed ? slice.set('comment_data', { ...data, ...changed }) : slice
}

/**
 * A missing number is taken as 0, and the result does not fall below 0: 2 with a step of -4 gives
 * 0.
 */
const countComments = (slice: Slice, step: number) => inComments(slice, ({ n = 0 }) => ({ n: Math.max(0, n + step) }))

/** A comment of the member's own may come before the list: then that is still to be asked for, from its start. */
function addComment(slice: Slice, action: Action<CommentRecord | undefined>) {
  const added = feedDetailCommentReducers.feed_detail_add_my_comment(slice, action)
  // This asks the slice from before the comment was added, because the new one already has a list.
  // Without an earlier list the number comes from the article, 4 becoming 5, and page -1 stands
  // just before the first page, which is 0.
  if (slice.get('comment_data')) return added
  return inComments(added, () => ({ n: (slice.get('data')?.comments?.n ?? 0) + 1, page: -1, more: 1 }))
}

export type CommentChange =
  | { action: 'delete'; data: { cid: CommentRecord['id'] } }
  | { action: 'like'; data: { cid: CommentRecord['id']; likes?: number; mylike?: number } }
  | { action: 'add' | 'update'; data: CommentRecord }
  /** 1 for one more, 2 for one less. */
  | { action: 'count'; data: { type: number } }

/**
 * 'delete' and 'like' reach the comments inside the article's reply, while 'add', 'update' and
 * 'count' reach the list. A comment deleted here therefore stays in the list until another action
 * takes it out.
 */
function changeComments(slice: Slice, { payload }: Action<CommentChange>): Slice {
  switch (payload.action) {
    case 'delete':
      // The type can be empty because inArticle reads nothing but the payload.
      return inArticle(deleteTopComment)(slice, { type: '', payload: payload.data })
    case 'like':
      return inArticle(showTopComment)(slice, { type: '', payload: payload.data })
    case 'add': {
      const { data: comment } = payload
      // A comment that is already listed is neither added nor counted again. A new one goes to the
      // front with its likes at 0, whatever the payload says.
      return inComments(slice, ({ lst = [], n = 0 }) =>
        lst.some(({ id }) => isSameId(id, comment.id))
          ? undefined
          : { lst: [{ ...comment, mylike: 0, likes: 0 }, ...lst], n: n + 1 },
      )
    }
    case 'update': {
      const { data: comment } = payload
      // The old comment is replaced, not merged, so a field the new one lacks is gone. Its reason
      // is the exception and is carried over. Place and number stay the same.
      const renew = (old: CommentRecord & { reason?: unknown }) =>
        old.reason === undefined ? comment : { ...comment, reason: old.reason }
      return inComments(slice, ({ lst = [] }) =>
        lst.some(({ id }) => isSameId(id, comment.id))
          ? { lst: lst.map(old => (isSameId(old.id, comment.id) ? renew(old) : old)) }
          : undefined,
      )
    }
    case 'count': {
      const { type } = payload.data
      // Any type other than 1 or 2 changes nothing.
      return type === 1 || type === 2 ? countComments(slice, type === 1 ? 1 : -1) : slice
    }
  }
}

/** An article with its comments, the opinions on it and what its reader does. */
export const headlineDetailReducer = createReducer(noArticle, {
  ...feedDetailCommentReducers,
  feed_detail_add_my_comment: addComment,

  // The message is emptied too, or the text of an earlier failure would remain in the slice during
  // the next try.
  headline_detail_changeListStatus: (slice: Slice, { payload }: Action<ArticleSlice['status']>) =>
    slice.set('status', payload).set('error_msg', ''),
  headline_detail_changeListStatusWithErrorMsg: (slice: Slice, { payload }: Action<string>) =>
    slice.set('status', 'error').set('error_msg', payload),
  // This replaces the whole article. A later answer goes through reload instead, which keeps a
  // choice or label the reader has made meanwhile.
  headline_detail_loadData: (slice: Slice, { payload }: Action<ArticleDetailReply>) => slice.set('data', payload),
  headline_detail_pubsuccess: inArticle(reload),
  headline_detail_loadExtraInfo: (slice: Slice, { payload }: Action<ExtraInfo>) => slice.set('extraInfo', payload),
  headline_detail_elements_height: (slice: Slice, { payload }: Action<ArticleSlice['elements_height']>) =>
    slice.set('elements_height', payload),

  headline_detail_load_more: (slice: Slice, { payload }: Action<{ status: ArticleSlice['loadStatus'] }>) =>
    slice.set('loadStatus', payload.status),
  // The payload is a signed step, not a new number: removing a comment with 3 answers can send -4.
  change_comment_cnt: (slice: Slice, { payload }: Action<number>) => countComments(slice, payload),
  headline_detail_comment_usernames: (
    slice: Slice,
    { payload }: Action<{ comment_usernames: readonly CommentUserName[] }>,
  ) => slice.set('comment_usernames', payload.comment_usernames),
  headline_detail_likeCmt: inArticle(likeTopComment),
  headline_detail_comment_changed: changeComments,

  headline_detail_likes_status: inArticle(setLike),
  headline_detail_spread_status: inArticle(addSpreads),
  headline_detail_action_changed(slice: Slice, action: Action<FeedChange>) {
    // Here the number is a total and replaces the one of the list. It is compared with undefined
    // so that a total of 0 is taken as well.
    const { comment_count: n } = action.payload
    const counted = inArticle(takeCounts)(slice, action)
    return n === undefined ? counted : inComments(counted, () => ({ n }))
  },
  headline_detail_cue_status: inArticle(setCued),
  headline_collect_stauts: inArticle((reply, collected: boolean) => ({ ...reply, collected })),
  headline_detail_recommend: inArticle(recommend),

  // The flag is set outside of inArticle, so it becomes true even when there is no article to add
  // the opinion to.
  headline_detail_cmt: (slice: Slice, action: Action<{ feed: ArticleOpinion }>) =>
    inArticle(addOpinion)(slice, action).set('commentPublished', true),
  headline_detail_del_cmt: inArticle(deleteOpinion),
  headline_detail_add_label: inArticle(addLabel),
  headline_detail_update_label: inArticle(updateLabel),
})
