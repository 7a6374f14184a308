/*
 * Holds the state of two pages: a question with its answers, and one answer with its replies. For
 * the question, the total in the header and the list of answers are separate values, so handlers
 * that add or remove something change both in one step, while loading a further page leaves the
 * total alone. Handlers give back the slice untouched when the answer they are about is not there,
 * which keeps repeated news from being counted twice. Who may write under which name is worked out
 * the same way for both pages.
 */
import type { MapOf } from 'immutable'
import { type Action, createReducer } from '@/core/store/createReducer'
import { isSameId } from '@/core/util/isSameId'
import type { AskingAnswer, AskingHeader } from '@/page/content/asking/AskingAnswer'
import type { AskedQuestion, InvitedPerson } from '@/page/content/asking/askingRequests'
import type { Answers } from '@/page/content/comment/gossipPage/Answers'
import { addAnswer, changeLike, deleteComment } from '@/page/content/comment/gossipPage/answerChanges'
import {
  type AnswersLoading,
  addMore,
  changeLoading,
  chooseUserName,
  inAnswers,
  noAnswers,
  setUserNames,
  takePage,
} from '@/page/content/comment/gossipPage/answersSlice'
import { takeNewComments, withMyComment } from '@/page/content/comment/rules/commentChanges'
import { beginWithSaved, changeUserNames, unnamed } from '@/page/content/comment/userNames'
import type { CommentUserName } from '@/page/record/comment/CommentUserName'
import type { FeedItem } from '@/page/record/feed/FeedItem'

type Id = AskingAnswer['id']
type Names = readonly CommentUserName[]

/** What the page of a question keeps. */
export type AskingDetail = {
  header: AskingHeader | null
  /**
   * Null until a first page or an answer of one's own has come, which is different from a loaded,
   * empty list.
   */
  answers: Answers | null
  /** People who could answer. */
  recommend: { list?: readonly InvitedPerson[] }
  similar: readonly FeedItem[]
  loading: AnswersLoading
  comment_usernames: Names
}

type Slice = MapOf<AskingDetail>
type Handler<Payload> = (slice: Slice, action: Action<Payload>) => Slice

/**
 * `global` begins as loading, so the page does not look empty before its first request.
 */
const start: AskingDetail = {
  header: null,
  answers: null,
  recommend: {},
  similar: [],
  loading: { global: 'loading', comment: 'idle' },
  comment_usernames: [],
}

/**
 * Ids come as numbers or as text; as strings, 5 and "5" are one and the same.
 */
const idsOf = (answers: readonly AskingAnswer[]) => new Set(answers.map(({ id }) => String(id)))

/**
 * A header that is not loaded stays null, and the change is not even computed.
 */
const changeHeader = (slice: Slice, change: (header: AskingHeader) => Partial<AskingHeader>) =>
  slice.update('header', header => header && { ...header, ...change(header) })

/** Answers and replies are counted together. */
const count = (slice: Slice, by: number) =>
  changeHeader(slice, ({ feeds_count = 0 }) => ({ feeds_count: Math.max(0, feeds_count + by) }))

const findAnswer = (slice: Slice, cid?: Id) => slice.get('answers')?.lst?.find(({ id }) => isSameId(id, cid))

/**
 * Does nothing before the answers are loaded. Otherwise a new list is made, as the old one may
 * still be in use by what was drawn from it.
 */
const changeAnswers = (slice: Slice, change: (answers: AskingAnswer[]) => AskingAnswer[]) =>
  slice.update('answers', answers => answers && { ...answers, lst: change(answers.lst ?? []) })

/** Its replies go with it. */
function deleteAnswer(slice: Slice, cid?: Id) {
  const gone = findAnswer(slice, cid)
  // An answer that is already gone takes nothing off the total. One that is there with 3 replies
  // takes off 4.
  if (!gone) return slice
  return count(
    changeAnswers(slice, answers => answers.filter(answer => answer !== gone)),
    -1 - (gone.n ?? 0),
  )
}

/**
 * The first page is taken as it is. Later ones add only ids not yet listed, since answers shift
 * between pages when new ones are written: after 1 and 2, a page with 2 and 3 adds 3.
 */
const addPage: Handler<Answers> = (slice, { payload }) =>
  slice.update('answers', answers => {
    if (!answers) return payload
    const { lst = [] } = answers
    const fresh = takeNewComments(idsOf(lst), payload.lst)
    // A page without anything new ends the list whatever the server says, or the same request
    // could go on for ever.
    return { ...answers, lst: [...lst, ...fresh], page: payload.page, more: fresh.length > 0 && payload.more }
  })

/**
 * Works without loaded answers too, starting a list with this one. `withMyComment` hands back the
 * very same list when the answer is already in it, and then it is not counted again.
 */
function addMyAnswer(slice: Slice, { payload }: Action<AskingAnswer>) {
  const { lst = [], more = 0, page = 0 } = slice.get('answers') ?? {}
  const all = withMyComment(idsOf(lst), lst, payload)
  return all === lst ? slice : count(slice.set('answers', { lst: [...all], more, page }), 1)
}

interface Exit {
  comment?: AskingAnswer
  state?: unknown
}

/** The page of its replies tells how it left an answer. */
function updateAnswer(slice: Slice, { payload: { comment, state } }: Action<Exit>) {
  const answer = findAnswer(slice, comment?.id)
  if (!answer || !comment) return slice
  // State 1 means that the answer was deleted on its own page.
  if (Number(state) === 1) return deleteAnswer(slice, answer.id)
  // News without replies in `cmt` keeps those already shown, whereas a missing `n` is taken as 0.
  const { mylike, likes, n = 0, cmt = answer.cmt } = comment
  // Only these four fields are taken over; the rest of the answer stays as this page knows it. The
  // total then moves by the difference: `n` going from 3 to 5 adds 2, and the same news again adds
  // 0.
  const changed = { ...answer, mylike, likes, n, cmt }
  return count(
    changeAnswers(slice, answers => answers.map(other => (other === answer ? changed : other))),
    n - (answer.n ?? 0),
  )
}

interface ReplyChange {
  /** 1: written, 2: deleted. */
  type?: unknown
  cid_lv1?: Id
  cid_lv2?: Id
  comment?: AskingAnswer
}

/** A reply came or went. Its answer may be on a page that is not loaded: it counts all the same. */
function updateReplies(slice: Slice, { payload: { type, cid_lv1, cid_lv2, comment } }: Action<ReplyChange>) {
  // Types other than 1 and 2 change nothing, neither the answer nor the total.
  const by = Number(type) === 1 ? 1 : Number(type) === 2 ? -1 : 0
  if (by === 0) return slice
  const change = (answer: AskingAnswer) => {
    const { n = 0, cmt = [] } = answer
    // When a reply is written, an entry with its id is taken out before it is put on top, so it is
    // not listed twice. When one is deleted, this is the removal itself.
    const others = cmt.filter(({ id }) => !isSameId(id, by > 0 ? comment?.id : cid_lv2))
    return { ...answer, n: Math.max(0, n + by), cmt: by > 0 && comment ? [comment, ...others] : others }
  }
  return count(
    changeAnswers(slice, answers => answers.map(answer => (isSameId(answer.id, cid_lv1) ? change(answer) : answer))),
    by,
  )
}

interface Concern {
  status?: unknown
  webcid?: Id
}

/**
 * A company may have written several answers, so each is checked. Without a `webcid` in the news
 * nobody is changed: a missing id must not match an answer that has none either.
 */
const followAuthor = (answer: AskingAnswer, { status, webcid }: Concern) =>
  webcid !== undefined && isSameId(answer.u?.webcid, webcid) ? { ...answer, concern_status: Boolean(status) } : answer

/** What was awaited together: the page, the names that it offers, and those that the member had the last time. */
type NamesTriple = readonly [unknown, Names, Names]

/**
 * With no names on offer the plain nickname stands alone, so there is always something to write
 * under. An undefined payload is treated like empty lists.
 */
const namesOf = ([, offered, saved]: NamesTriple = [{}, [], []]) =>
  offered.length > 0 ? beginWithSaved(offered, saved) : [unnamed.nickname]

/**
 * The keys are the action types that the pages dispatch as plain strings. They have to match
 * letter by letter, unusual spellings included.
 */
export const askingDetailReducer = createReducer(start, {
  asking_detail_header: (slice: Slice, { payload: { header, recommend } }: Action<Partial<AskedQuestion>>) =>
    slice.merge({ header: header ?? null, recommend: recommend ?? {} }) as Slice,
  /** The number of answers, as another page has it. */
  asking_detail_count: (slice: Slice, { payload: feeds_count }: Action<number>) =>
    changeHeader(slice, () => ({ feeds_count })),
  // Merges what is given, so the state of the page and that of its list can be set independently.
  asking_detail_loading: (slice: Slice, { payload }: Action<Partial<AnswersLoading>>) =>
    slice.update('loading', loading => ({ ...loading, ...payload })),
  asking_recommend: (slice: Slice, { payload }: Action<readonly FeedItem[]>) => slice.set('similar', payload),
  asking_answers: addPage,
  asking_detail_add_my_answer: addMyAnswer,
  asking_detail_delete_answer: (slice: Slice, { payload }: Action<{ comment_id: Id }>) =>
    deleteAnswer(slice, payload.comment_id),
  asking_detail_answer_update: updateAnswer,
  asking_detail_answer_lv2_update: updateReplies,
  asking_detail_lv1_change_like: (slice: Slice, { payload }: Action<{ cid: Id; liked: number }>) =>
    slice.update('answers', answers => answers && changeLike(answers, payload)),
  asking_detail_concern_company: (slice: Slice, { payload }: Action<Concern>) =>
    changeAnswers(slice, answers => answers.map(answer => followAuthor(answer, payload))),
  // Moves `follow_count` by one at each call, even if the flag was already so. Whoever dispatches
  // it has to check for a real change first. It never falls below 0.
  change_concern_stauts: (slice: Slice, { payload: { is_my_concern } }: Action<Pick<AskingHeader, 'is_my_concern'>>) =>
    changeHeader(slice, ({ follow_count = 0 }) => ({
      is_my_concern,
      follow_count: Math.max(0, follow_count + (is_my_concern ? 1 : -1)),
    })),
  // Marks the invited person in place; a list that never came stays undefined.
  single_invitation_list_add: (slice: Slice, { payload: { item } }: Action<{ item: InvitedPerson }>) =>
    slice.update('recommend', ({ list, ...others }) => ({
      ...others,
      list: list?.map(person => (isSameId(person.id, item.id) ? { ...person, invite_status: 1 } : person)),
    })),
  asking_comment_usernames: (slice: Slice, { payload }: Action<NamesTriple | undefined>) =>
    slice.set('comment_usernames', namesOf(payload)),
  asking_comment_usernames_change: (slice: Slice, { payload }: Action<CommentUserName>) =>
    slice.update('comment_usernames', names => changeUserNames(names, payload)),
})

/** One answer with its replies. */
export const askingRepliesReducer = createReducer(noAnswers, {
  comment_level2_loadData: takePage,
  comment_level2_loadMore: addMore,
  comment_level2_loading: changeLoading,
  asking_detail_lv2_change_like: inAnswers(changeLike),
  asking_detail_comment_level2_publish: inAnswers(addAnswer),
  asking_detail_comment_level2_delete_cmt: inAnswers(deleteComment),
  asking_detail_concern_company: inAnswers(({ src_comment, ...answers }: Answers, concern: Concern) => ({
    ...answers,
    src_comment: src_comment && followAuthor(src_comment, concern),
  })),
  // The names are worked out before they are handed on, so this page offers the same ones as that
  // of the question.
  asking_comment_usernames: (slice, { payload }: Action<NamesTriple | undefined>) =>
    setUserNames(slice, { type: '', payload: namesOf(payload) }),
  asking_comment_usernames_change: chooseUserName,
})
