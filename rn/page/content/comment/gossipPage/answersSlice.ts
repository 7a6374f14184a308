/*
 * Holds the state of a page of answers and the handlers that change it, each taking the slice and
 * an action and returning a slice. The changes to the comments themselves come from answerChanges;
 * inAnswers lifts such a change to the whole slice. Loaded pages go through takePage, or through
 * addMore where the list has a record of its own, and addMore keeps its paging in loadMore.
 */
import type { MapOf } from 'immutable'
import type { Action } from '@/core/store/createReducer'
import type { Answers } from '@/page/content/comment/gossipPage/Answers'
import { addComments, addPage, type MoreComments } from '@/page/content/comment/gossipPage/answerChanges'
import { changeUserNames, withPlaces } from '@/page/content/comment/userNames'
import type { CommentUserName } from '@/page/record/comment/CommentUserName'

type Loading = 'idle' | 'loading' | 'error'

export interface AnswersLoading {
  /** Until the page has its comment. */
  global: Loading
  /** The next page of answers. */
  comment: Loading
  /** Why the page has no comment. */
  reason?: string
}

/** What the page of answers to a comment keeps. */
export type AnswersSlice = {
  data: Answers | null
  loading: AnswersLoading
  loadMore: { nextPage: number; finish: boolean; status: string }
  comment_usernames: readonly CommentUserName[]
}

type Slice = MapOf<AnswersSlice>

/**
 * Global starts as loading, so the page shows itself as loading even before the first request is
 * sent.
 */
export const noAnswers: AnswersSlice = {
  data: null,
  loading: { global: 'loading', comment: 'idle' },
  loadMore: { nextPage: 0, finish: false, status: 'idle' },
  comment_usernames: [],
}

/** The handler of an action that changes what is loaded. Before the first page there is nothing to change. */
export const inAnswers =
  <Payload>(change: (answers: Answers, payload: Payload) => Answers) =>
  (slice: Slice, { payload }: Action<Payload>) => {
    const answers = slice.get('data')
    return answers ? slice.set('data', change(answers, payload)) : slice
  }

/**
 * Does not go through inAnswers, which would drop the first page: with no data yet, addPage takes
 * the payload as it is.
 */
export const takePage = (slice: Slice, { payload }: Action<Answers>) =>
  slice.set('data', addPage(slice.get('data'), payload))

/**
 * Merges, so { comment: 'loading' } leaves global alone. A reason stays after a later success, and
 * has meaning only while a part is in error.
 */
export const changeLoading = (slice: Slice, { payload }: Action<Partial<AnswersLoading>>) =>
  slice.set('loading', { ...slice.get('loading'), ...payload })

export function addMore(slice: Slice, action: Action<MoreComments>) {
  // Paging goes by what the reply held, not by what was new: a list of known comments still moves
  // nextPage on, and an empty one ends the list. A missing more does not end it, since
  // Number(undefined) is NaN; 0 or '0' does.
  const { lst = [], more } = action.payload.comments ?? {}
  const { nextPage } = slice.get('loadMore')
  return inAnswers(addComments)(slice, action).set('loadMore', {
    nextPage: lst.length > 0 ? nextPage + 1 : nextPage,
    finish: lst.length === 0 || Number(more) === 0,
    status: 'idle',
  })
}

export const setUserNames = (slice: Slice, { payload }: Action<readonly CommentUserName[]>) =>
  slice.set('comment_usernames', withPlaces(payload))

export const chooseUserName = (slice: Slice, { payload }: Action<CommentUserName>) =>
  slice.set('comment_usernames', changeUserNames(slice.get('comment_usernames'), payload))
