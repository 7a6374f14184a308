import { plainRunText } from '@/components/richText/markup/plainRunText'
import { getResourceUri } from '@/core/share/getResourceUri'
import { answeredName, answersOneself, bodyOf, kindOfAnswered } from '@/page/content/comment/text/commentRuns'
import { picturesRun } from '@/page/content/comment/text/imagePreviewRoute'
import { madeOnce } from '@/page/content/comment/text/madeOnce'
import { markedRun } from '@/page/content/comment/text/markedRun'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'
import top from '@/resource/comment/top.png'

// The texts of comments under anonymous posts, where the server may name whom an answer is for.

const topMark = markedRun({ t: 12, v: getResourceUri({ url: top }), mf: 15 }, ' ')

/** The name is a nickname, whoever has it. */
const answered = (comment: CommentRecord, cs: string) =>
  comment.ru?.name && !answersOneself(comment) ? answeredName(comment, kindOfAnswered(comment), cs) : ''

const answeredNickname = ({ reply_to_name }: CommentRecord, cs: string) =>
  reply_to_name ? `回复 ${markedRun({ t: 2, f: 16, cs }, `${plainRunText(reply_to_name)}：`)}` : ''

/** A comment in the list under the post. */
export const gossipCommentText = madeOnce((comment: CommentRecord, tokens) => {
  const name = answered(comment, tokens['common-tertiary'])
  const text = ((name && `回复${name}`) + bodyOf(comment)).trim()
  return (comment.god_comment_type ? topMark : '') + text + picturesRun(comment.pics, tokens['common-link'], 14)
})

/** An answer under its comment. */
export const gossipAnswerText = madeOnce((reply: CommentRecord, tokens) => {
  const text = answeredNickname(reply, tokens['common-secondary']) + bodyOf(reply)
  return text.trim() + picturesRun(reply.pics, tokens['common-link'], 14)
})

/** A comment or an answer on the page of all answers. */
export const gossipPageText = madeOnce((comment: CommentRecord, tokens) => {
  const secondary = tokens['common-secondary']
  const name = answered(comment, secondary)
  const prefix = answeredNickname(comment, secondary) || (name && `回复 ${name}`)
  return (prefix + bodyOf(comment)).trim() + picturesRun(comment.pics, tokens['common-link'], 14)
})

/** What an answer says that arrives while the page is open: without a name of its own it begins with its author's. */
export const arrivedAnswerText = (reply: CommentRecord) =>
  reply.reply_to_name === undefined
    ? markedRun({ t: 2, mf: 14, cs: '#15161f' }, `${plainRunText(reply.u?.name)}：`) + bodyOf(reply)
    : reply.rt
