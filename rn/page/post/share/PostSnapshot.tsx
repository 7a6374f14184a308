/*
 * Draws the content of a shared picture of a post from top to bottom: writer, title, words,
 * pictures, video cover, quote and counts. Each piece depends on its own data alone, so a post of
 * any kind leaves out what it lacks. Unlike the card for a comment, it sets no limit on lines or
 * pictures.
 */
import { makeParts } from '@/components/parts/makeParts'
import { part, text, view } from '@/components/parts/Part'
import { DrefRichText } from '@/components/richText/DrefRichText'
import { formatNumber } from '@/core/util/counts'
import { quotedOf } from '@/page/post/share/quotedOf'
import { SnapshotHead } from '@/page/post/share/SnapshotHead'
import { SnapshotPictures } from '@/page/post/share/SnapshotPictures'
import { SnapshotQuote } from '@/page/post/share/SnapshotQuote'
import type { PostBlock } from '@/page/record/feed/PostBlock'

interface Props {
  /** The post's block. */
  card: PostBlock
  cmtCnt?: number
  likeCnt?: number
}

const { Post, Title, Words, Counts } = makeParts(tokens => ({
  Post: view({ padding: 20 }),
  Title: text({ marginTop: 16, fontSize: 20, lineHeight: 28, fontWeight: 'bold', color: tokens['common-primary'] }),
  Words: part(DrefRichText, { marginTop: 12, fontSize: 16, lineHeight: 26 }),
  Counts: text({ marginTop: 16, fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] }),
}))

/** A post as it stands in a shared picture: whole, and without anything to tap. */
export function PostSnapshot({ card, cmtCnt = 0, likeCnt = 0 }: Props) {
  // `ori_text` is preferred, and `text` steps in only when it is undefined; an empty `ori_text`
  // leaves the words out.
  const { header = {}, title, text: written, ori_text = written, imgs, video } = card
  const [first] = imgs ?? []
  // The first picture sets the shape for the whole group. `x` and `y` go first, with `w` and `h`
  // where they are missing: 1200 by 800 gives a ratio of 1.5. A missing or zero side gives
  // undefined, which avoids dividing by zero.
  const { w, h, x = w, y = h } = first ?? {}
  // A count of zero becomes false and is filtered out, so the dot stands only between two counts.
  // With both at zero the string is empty and the line isn't drawn.
  const counts = [likeCnt > 0 && `${formatNumber(likeCnt)} 赞`, cmtCnt > 0 && `${formatNumber(cmtCnt)} 评论`]
    .filter(Boolean)
    .join(' · ')
  return (
    <Post>
      <SnapshotHead name={header.title ?? header.name} avatar={header.icon} desc={header.desc} />
      {title ? <Title>{title}</Title> : null}
      {ori_text ? <Words text={ori_text.trim()} /> : null}
      <SnapshotPictures pictures={imgs} ratio={x && y ? x / y : undefined} />
      {video ? <SnapshotPictures pictures={[{ url: video.cover_url || video.turl }]} ratio={16 / 9} /> : null}
      <SnapshotQuote {...quotedOf(card)} />
      {counts ? <Counts>{counts}</Counts> : null}
    </Post>
  )
}
