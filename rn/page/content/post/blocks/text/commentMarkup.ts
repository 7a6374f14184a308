/*
 * Builds one line of markup for a comment: a coloured link on the author's name, a colon, the text
 * with its line breaks turned into spaces, and a link to the images when there are any.
 */
import { plainRunText } from '@/components/richText/markup/plainRunText'
import type { CommentImage, CommentRecord } from '@/page/content/record/comment/CommentRecord'

/** A comment as one marked text: who says it, what, and a way to its pictures. */
export function formatCommentText({ u = {}, t, rt, imgs }: Partial<CommentRecord>) {
  const text = (rt || plainRunText(t)).trim().replace(/\r?\n/g, ' ')
  const profile = u.target ? `t=14 v=${encodeURIComponent(u.target)}` : `t=1 v=${u.ktid ?? ''}`
  const author = `<dref ${profile} mf=13 cs=#1641B9>${plainRunText(u.name)}</dref>`
  return `${author}: ${text}${imgs?.length ? picturesRun(imgs) : ''}`
}

function picturesRun(images: CommentImage[]) {
  // The list is encoded as a query value here, and the whole route is encoded again for the v
  // attribute.
  const route = `vornkelto://browser_images?images=${encodeURIComponent(JSON.stringify(images))}&selected=0`
  return ` <dref cs=#1641B9 f=14 t=14 v=${encodeURIComponent(route)}>[预览] 查看图片</dref>`
}
