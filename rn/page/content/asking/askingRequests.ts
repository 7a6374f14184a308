/*
 * Sends the requests about questions, answers and replies, and reads what comes back through
 * record shapes, so that callers get known fields instead of raw data. Reading a page of content
 * throws when its essential part is missing, while suggestions and the reply to a sent comment may
 * lack theirs.
 */
import { readAs, record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { flag, id, listOf, number, text } from '@/core/record/values'
import { kel_get, kel_post } from '@/core/request/kel_get'
import { askingAnswer, askingHeader } from '@/page/content/asking/AskingAnswer'
import type { SentComment } from '@/page/post/actions/commentApi'
import { feedItem } from '@/page/record/feed/FeedItem'

type Id = number | string

/** Ours until the server's own are known. */
const paths = {
  question: 'cooperation/asking_detail',
  answers: 'cooperation/asking_answers',
  replies: 'cooperation/asking_replies',
  similar: 'cooperation/get_similar_askings',
  add: 'cooperation/add_asking_comment',
  like: 'cooperation/like_asking_comment',
  delete: 'cooperation/delete_asking_comment',
  fold: 'cooperation/fold_asking_comment',
  invite: 'cooperation/invite_to_answer',
}

/**
 * Goes with the posts, which change something for good: they should be carried through even if the
 * member leaves the page meanwhile.
 */
const kept = { outlivesPage: true }

/** What lacks the thing that was asked for is a failure. */
function needed<T>(read: T | undefined): T {
  // Throws an object with `msg`, the text for the member, so that it is handled like a failed
  // request.
  if (!read) throw { msg: '加载失败' }
  return read
}

const person = record({ id, name: text, avatar: text, company: text, position: text, invite_status: number }, 'id')

/** Somebody who could answer. */
export interface InvitedPerson extends Shaped<typeof person> {}

/**
 * The last argument names the field that must be there: without a header it is no question, but
 * people to invite may be missing.
 */
const question = record({ header: askingHeader, recommend: record({ list: listOf(person) }) }, 'header')

export interface AskedQuestion extends Shaped<typeof question> {}

export const fetchAsking = async (asking_id: Id) => needed(question(await kel_get(paths.question, { asking_id })))

/**
 * Shared by the page of answers and that of replies, which differ only in `src_comment`, the
 * answer replied to.
 */
const answers = { lst: listOf(askingAnswer), more: flag, page: number, n: number }
const answerPage = record(answers, 'lst')

export const fetchAskingAnswers = async (params: { asking_id: Id; page: number }) =>
  needed(answerPage(await kel_get(paths.answers, params)))

/**
 * Required at both levels: the outer record needs `comments`, the inner one `lst`.
 */
const replies = record({ comments: record({ ...answers, src_comment: askingAnswer }, 'lst') }, 'comments')

/** One answer with a page of its replies. */
export const fetchAskingReplies = async (params: { asking_id?: Id; cid: Id; page: number }) =>
  needed(replies(await kel_get(paths.replies, params))).comments

/**
 * Nothing is required here, so a reply without `data` gives undefined and not an error.
 */
const similar = record({ data: listOf(feedItem) })

export const fetchSimilarAskings = (query: object) =>
  kel_get(paths.similar, { ...query, jsononly: 1 }).then(readAs(similar))

/**
 * `comment` may be absent although the server took the text; the pages then look for it
 * themselves.
 */
const sent: Shape<SentComment> = record({ comment: askingAnswer })

export const addAskingComment = (params: object) => kel_post(paths.add, params, undefined, kept).then(readAs(sent))

export const likeAskingComment = (params: { cid: Id; like: number; username?: string; avatar?: string }) =>
  kel_get(paths.like, params)

export const deleteAskingComment = (cid: Id) => kel_post(paths.delete, { cid }, undefined, kept)

/** `status` 1 takes an answer that does not help out of the list. */
export const foldAskingComment = (params: { cid: Id; status: 1 }) => kel_post(paths.fold, params, undefined, kept)

export const inviteToAnswer = (params: { asking_id: Id; uid: Id }) => kel_post(paths.invite, params, undefined, kept)
