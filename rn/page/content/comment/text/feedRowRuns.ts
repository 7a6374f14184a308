/*
 * Builds the strings of a row in the feed by joining three pieces: a name, the body from `bodyOf`
 * and a link to the pictures. The two text functions go through `madeOnce`, so a record that is
 * changed in place keeps its old text until other tokens are passed. `rowAuthorLine` is not kept
 * and takes no tokens: its two colours are fixed.
 */
import { plainRunText } from '@/components/richText/markup/plainRunText'
import { idOfAuthor, positionRun } from '@/page/content/comment/text/authorRuns'
import { answeredName, bodyOf, kindOfAnswered, namesAnswered } from '@/page/content/comment/text/commentRuns'
import { picturesRun } from '@/page/content/comment/text/imagePreviewRoute'
import { madeOnce } from '@/page/content/comment/text/madeOnce'
import { markedRun } from '@/page/content/comment/text/markedRun'
import type { CommentRecord, CommentUser } from '@/page/record/comment/CommentRecord'

// The texts of `FeedCommentRow`, which names who answers in the line of the answer.

/** The position stands there whatever title the author chose, and under a nickname too. */
export const rowAuthorLine = (author: CommentUser) =>
  positionRun(author, author.vip_member === 1 ? '#956935' : '#999eaa')

export const rowCommentText = madeOnce((comment: CommentRecord, tokens) => {
  const link = tokens['common-link']
  // The empty last argument keeps the colon out of the marked name, and it is added behind the run
  // instead.
  const answered = namesAnswered(comment) ? `回复${answeredName(comment, kindOfAnswered(comment), link, '')}：` : ''
  // Trimmed before the pictures are added, so that the space with which `picturesRun` begins is
  // not at risk.
  return (answered + bodyOf(comment)).trim() + picturesRun(comment.imgs, link, 14)
})

export const rowAnswerText = madeOnce((reply: CommentRecord, tokens) => {
  const { u = {}, ru, imgs, is_feed_author } = reply
  const link = tokens['common-link']
  const kind = u.is_anony ? 0 : 1
  // `markedRun` leaves out undefined values, so the run of an anonymous author has no `token` at
  // all.
  const token = u.is_anony ? undefined : u.trackable_token
  const name = plainRunText(u.name || ru?.name)
  const run = { t: kind, v: idOfAuthor(u), mf: 14, cs: tokens['common-secondary'], token }
  const author =
    (name && markedRun(run, name)) + (is_feed_author ? markedRun({ cs: link, mf: 14, t: 14 }, '[作者]') : '')
  // The colon needs something before it: without name and badge the text is the body alone.
  return (author && `${author}: `) + bodyOf(reply).trim() + picturesRun(imgs, link, 14)
})
