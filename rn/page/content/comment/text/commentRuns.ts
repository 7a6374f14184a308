import { plainRunText } from '@/components/richText/markup/plainRunText'
import { currentPage } from '@/core/page/currentPage'
import { isSameId } from '@/core/util/isSameId'
import { picturesRun } from '@/page/content/comment/text/imagePreviewRoute'
import { madeOnce } from '@/page/content/comment/text/madeOnce'
import { markedRun } from '@/page/content/comment/text/markedRun'
import type { CommentRecord, CommentUser } from '@/page/record/comment/CommentRecord'

// The texts of comments and answers as marked ones, for `MarkedText`: whom they answer, what they say, their pictures.

export const bodyOf = ({ rt, t }: CommentRecord) => rt || plainRunText(t)

/** Records of members may lack either id. */
const isViewer = ({ id, ktid }: CommentUser = {}) => {
  const { u } = currentPage.auth_info
  return isSameId(id, u) || isSameId(ktid || undefined, u)
}

/** Members who add to a comment of their own need not read their own name. */
export const answersOneself = ({ u, ru }: CommentRecord) =>
  isViewer(u) && (isViewer(ru) || isSameId(u?.ktid || undefined, ru?.ktid))

/** Whom a comment answers. The name leads to the profile where `t` is 1 and the author is not hidden. */
export function answeredName({ u, ru }: CommentRecord, t: number, cs: string, colon = '：') {
  const name = plainRunText(ru?.name) + colon
  if (!ru?.ktid) return markedRun({ f: 16, cs }, name)
  return markedRun({ t, v: ru.ktid, f: 16, cs, token: u?.is_anony ? undefined : ru.trackable_token }, name)
}

/** Under a post somebody without a profile is named only where the name is a nickname. */
export const namesAnswered = (comment: CommentRecord) =>
  Boolean(comment.ru?.name && (comment.ru.ktid || comment.ru.is_anony)) && !answersOneself(comment)

/** Links to the member's profile, unless the comment's author is hidden. */
export const kindOfAnswered = ({ u }: CommentRecord) => (u?.is_anony ? 2 : 1)

/** A comment in the list under a post. */
export const commentText = madeOnce((comment: CommentRecord, tokens) => {
  const link = tokens['common-link']
  const answered = namesAnswered(comment) ? `回复${answeredName(comment, kindOfAnswered(comment), link)}` : ''
  return (answered + bodyOf(comment)).trim() + picturesRun(comment.imgs, link, 14)
})

/** An answer under its comment, and every text of the pages that show comments alone. */
export const answerText = madeOnce((reply: CommentRecord, tokens) => {
  const answered = namesAnswered(reply) ? `回复 ${answeredName(reply, 0, tokens['common-secondary'])}` : ''
  return (answered + bodyOf(reply)).trim() + picturesRun(reply.imgs, tokens['common-link'], 14)
})
