import { isSameId } from '@/core/util/isSameId'
import type { Answers } from '@/page/content/comment/gossipPage/Answers'
import { takeNewComments, withMyComment } from '@/page/content/comment/rules/commentChanges'
import type { CommentListEnvelope, CommentRecord } from '@/page/record/comment/CommentRecord'

// What happens to a comment and its answers on their page. Each change makes new records of what it touches, and leaves
// the rest as it was.

type Id = CommentRecord['id']

const idsOf = (comments: readonly CommentRecord[]) => new Set(comments.map(({ id }) => String(id)))

/** The comment above the answers counts them too. */
const withCount = ({ src_comment, ...answers }: Answers, n = 0): Answers => ({
  ...answers,
  n,
  src_comment: src_comment && { ...src_comment, n },
})

export function addPage(answers: Answers | null, next: Answers): Answers {
  if (!answers) return next
  const { lst = [] } = answers
  const { page, more, n = answers.n, ambiguity_count: isAmbiguity } = next
  return withCount({ ...answers, lst: [...lst, ...takeNewComments(idsOf(lst), next.lst)], page, more, isAmbiguity }, n)
}

export interface MoreComments {
  comments?: CommentListEnvelope
}

/** The same for pages that keep the list in a record of its own. */
export function addComments({ comments, ...answers }: Answers, { comments: next }: MoreComments): Answers {
  const lst = comments?.lst ?? []
  return { ...answers, comments: { ...comments, lst: [...lst, ...takeNewComments(idsOf(lst), next?.lst)] } }
}

function changeComment(answers: Answers, cid: Id, change: (comment: CommentRecord) => CommentRecord): Answers {
  const { src_comment, lst = [] } = answers
  if (src_comment?.id === cid) return { ...answers, src_comment: change(src_comment) }
  return { ...answers, lst: lst.map(answer => (answer.id === cid ? change(answer) : answer)) }
}

export const changeLike = (answers: Answers, { cid, liked }: { cid: Id; liked: number }) =>
  changeComment(answers, cid, ({ likes = 0, ...comment }) => ({
    ...comment,
    mylike: liked,
    likes: Math.max(0, likes + (liked ? 1 : -1)),
  }))

export const changeUnwill = (answers: Answers, { cid, cancel }: { cid: Id; cancel?: unknown }) =>
  changeComment(answers, cid, comment => ({ ...comment, is_unwill: cancel ? 0 : 1 }))

/** The member's own, just written. */
export function addAnswer(answers: Answers, { comment }: { comment: CommentRecord }) {
  const { lst: old = [], n = 0 } = answers
  const lst = withMyComment(idsOf(old), old, comment) as CommentRecord[]
  return lst === old ? answers : withCount({ ...answers, lst }, n + 1)
}

/** Without the comment itself the page closes: its answers stay until then. */
export function deleteComment(answers: Answers, { cid }: { cid: Id }): Answers {
  const { src_comment, lst: old = [], n = 0 } = answers
  if (isSameId(cid, src_comment?.id)) return { ...answers, deleted: true }
  const lst = old.filter(({ id }) => !isSameId(id, cid))
  return lst.length === old.length ? answers : withCount({ ...answers, lst }, Math.max(0, n - 1))
}
