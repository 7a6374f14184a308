/*
 * Builds the markup of a comment: the author's name as a link, the words, and a link to the
 * pictures where there are any.
 */
import { plainRunText } from '@/components/richText/markup/plainRunText'
import type { CommentImage, CommentRecord, CommentUser } from '@/page/record/comment/CommentRecord'

const link = { color: '#1641B9', fontSize: 13 }

/** A comment as one marked text: who says it, what, and a way to its pictures. */
export function formatCommentText({ u = {}, t, rt, imgs }: Partial<CommentRecord>, { color, fontSize } = link) {
  // `rt` goes in without `plainRunText`, which `t` passes through. Line breaks inside become
  // spaces, and those at the ends are trimmed off before.
  const text = (rt || plainRunText(t)).trim().replace(/\r?\n/g, ' ')
  const author = `<dref ${profileOf(u)} mf=${fontSize} cs=${color}>${plainRunText(u.name)}</dref>`
  return `${author}: ${text}${imgs?.length ? picturesRun(imgs, color) : ''}`
}

function profileOf({ target, ktid, trackable_token }: CommentUser) {
  if (target) return `t=14 v=${encodeURIComponent(target)}`
  if (!ktid) return 't=2'
  return `t=1 v=${ktid}${trackable_token ? ` token=${trackable_token}` : ''}`
}

function picturesRun(images: CommentImage[], color: string) {
  // Encoded twice: the list inside the route, then the route inside `v=`, so that quotes or `&` in
  // the list end neither value early.
  const route = `vornkelto://browser_images?images=${encodeURIComponent(JSON.stringify(images))}&selected=0`
  return ` <dref cs=${color} f=14 t=14 v=${encodeURIComponent(route)}>[预览] 查看图片</dref>`
}
