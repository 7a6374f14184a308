import { isUndefined, omitBy } from 'es-toolkit'
import { changeRecord } from '@/core/store/sharedRecord'
import { isSameId } from '@/core/util/isSameId'
import { updateLocalReplyDisplay } from '@/page/content/comment/rules/localReplies'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'

// What changes a list of comments, whoever holds it. Each rule changes the list that it is given and answers what the
// counts need. A comment that was counted once is not counted again: `seen` remembers it.

type Id = number | string | undefined

/** An answer that came or went on another page. */
export interface ReplyChange {
  /** 1: written, 2: deleted. */
  type?: unknown
  cid_lv1?: Id
  /** The answer that it answers or, deleted, its own id. */
  cid_lv2?: Id
  comment?: CommentRecord
}

/** What the page of all answers leaves behind when it closes. */
export interface CommentExit {
  comment?: CommentRecord
  /** 1: the comment itself was deleted there. */
  state?: unknown
  lv2Cmt?: CommentRecord[]
}

const placeOf = (list: readonly CommentRecord[], id: Id) => list.findIndex(comment => isSameId(comment.id, id))

/** The entries of a page that the list does not have yet. What has no id, such as an ad, always passes. */
export function takeNewComments(known: Set<string>, page: readonly CommentRecord[] = []) {
  return page.filter(({ id }) => {
    if (id === undefined) return true
    const isNew = !known.has(String(id))
    known.add(String(id))
    return isNew
  })
}

/** The member's own, just written: first, and lit until it is read. The same list where it stands already. */
export function withMyComment(known: Set<string>, list: readonly CommentRecord[], { ...comment }: CommentRecord) {
  if (known.has(String(comment.id))) return list
  known.add(String(comment.id))
  comment.unread_sign = 1
  return [comment, ...list]
}

/** Shows a like, or one taken back, on a comment or an answer. */
export function applyLike(list: readonly CommentRecord[], cid: Id, like: number) {
  for (const comment of list) {
    if (isSameId(comment.id, cid) && comment.mylike !== like) {
      changeRecord(comment, () => {
        comment.mylike = like
        comment.likes = Math.max(0, (comment.likes ?? 0) + (like ? 1 : -1))
      })
    }
    applyLike(comment.cmt ?? [], cid, like)
  }
}

/** Takes out a comment with its answers, or one answer. Answers how many went. */
export function removeComment(list: CommentRecord[], { cids, reply }: { cids: Id; reply?: Pick<CommentRecord, 'id'> }) {
  const at = placeOf(list, cids)
  const comment = list[at]
  if (!comment) return 0
  if (reply) return removeReply(comment, reply.id)
  list.splice(at, 1)
  return 1 + Math.max(0, comment.n ?? 0)
}

function removeReply(comment: CommentRecord, id: Id) {
  const { cmt = [], n = 0 } = comment
  const at = placeOf(cmt, id)
  const gone = cmt[at]
  if (!gone) return 0
  changeRecord(comment, () => {
    comment.cmt = cmt.toSpliced(at, 1)
    comment.n = Math.max(0, n - 1)
  })
  return 1 + Math.max(0, gone.n ?? 0)
}

/** An answer was written or deleted elsewhere. Answers by how much the total moves. */
export function applyReplyChange(list: readonly CommentRecord[], change: ReplyChange, seen: Set<string>): -1 | 0 | 1 {
  const { type, cid_lv1, cid_lv2, comment: reply } = change
  const parent = list[placeOf(list, cid_lv1)]
  if (!parent) return 0
  const { cmt = [], n = 0 } = parent

  if (Number(type) === 1 && reply) {
    if (isCounted(seen, 'new', reply.id) || placeOf(cmt, reply.id) >= 0) return 0
    // Deleted already, as later news said first: the counts get back what that took.
    if (seen.has(keyOf('gone', reply.id))) changeRecord(parent, () => (parent.n = n + 1))
    else insertReply(parent, cid_lv2, reply)
    return 1
  }
  if (Number(type) === 2 && cid_lv2) {
    if (isCounted(seen, 'gone', cid_lv2)) return 0
    const isShown = placeOf(cmt, cid_lv2) >= 0
    // The news that it was written may still come: it is counted already, or never will be.
    if (isShown || n === 0) seen.add(keyOf('new', cid_lv2))
    if (!isShown && n === 0) return 0
    changeRecord(parent, () => {
      parent.cmt = cmt.filter(({ id }) => !isSameId(id, cid_lv2))
      parent.n = Math.max(0, n - 1)
    })
    return -1
  }
  return 0
}

function insertReply(parent: CommentRecord, answered: Id, { ...reply }: CommentRecord) {
  const { cmt = [], n = 0 } = parent
  const answeredAt = placeOf(cmt, answered)
  const isInSight = !answered || answeredAt >= 0
  reply.unread_sign = 1
  changeRecord(parent, () => {
    parent.n = n + 1
    // Where the answered one is not previewed, only the count shows it.
    if (!isInSight) return
    updateLocalReplyDisplay(cmt, answeredAt, reply)
    parent.cmt = cmt.toSpliced(answeredAt + 1, 0, reply)
  })
}

/** An answer that was deleted here: the news of it changes nothing more. */
export const countAsGone = (seen: Set<string>, id: Id) => void seen.add(keyOf('gone', id)).add(keyOf('new', id))

/** The news that a deleted comment was written may still be on its way: it does not come back. */
export function keepAway(known: Set<string>, { comment, state }: CommentExit) {
  if (comment && Number(state) === 1) known.add(String(comment.id))
}

const keyOf = (what: 'new' | 'gone', id: Id) => `${what} ${id}`

function isCounted(seen: Set<string>, what: 'new' | 'gone', id: Id) {
  const key = keyOf(what, id)
  if (id === undefined || seen.has(key)) return id !== undefined
  seen.add(key)
  return false
}

/** The page of all answers closed. Answers how many comments went with it. */
export function applyExit(list: CommentRecord[], { comment: left, state, lv2Cmt }: CommentExit) {
  const comment = left && list[placeOf(list, left.id)]
  if (!comment) return 0
  if (Number(state) === 1) return removeComment(list, { cids: comment.id })

  const { ai_rec_feed_count, ai_intent_type, ai_disclaimer_text, mylike, likes, is_unwill } = left
  const told = { ai_rec_feed_count, ai_intent_type, ai_disclaimer_text, mylike, likes, is_unwill, cmt: lv2Cmt }
  changeRecord(comment, () => Object.assign(comment, omitBy(told, isUndefined)))
  return 0
}

/** The reader has seen a comment that came while the page was open, or the answer at this place under it. */
export function markRead(comment: CommentRecord | undefined, answerAt = -1) {
  const read = comment?.cmt?.[answerAt] ?? comment
  if (read?.unread_sign) changeRecord(read, () => (read.unread_sign = 0))
}
