/*
 * Draws the content of a shared picture of a comment: the circle's source line, a grey box with
 * the beginning of the post, then the comment in larger type with its pictures and its writer. The
 * props describe the post, except `cmt` and `hide_reply_head`. Post and comment are independent,
 * so either can be missing and the other is still drawn.
 */
import { makeParts } from '@/components/parts/makeParts'
import { part, view } from '@/components/parts/Part'
import { DrefRichText } from '@/components/richText/DrefRichText'
import { plainRunText } from '@/components/richText/markup/plainRunText'
import { CircleSourceLabel } from '@/page/post/blocks/CircleSourceLabel'
import { SnapshotHead } from '@/page/post/share/SnapshotHead'
import { SnapshotPictures } from '@/page/post/share/SnapshotPictures'
import { type Quoted, SnapshotQuote } from '@/page/post/share/SnapshotQuote'
import { sourceContentParts } from '@/page/post/share/sourceContentParts'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'
import type { PostBlock } from '@/page/record/feed/PostBlock'

interface Props {
  /** The post's words. */
  text?: string
  /**
   * Its title decides whether the post is framed as belonging to a circle; its source text is
   * preferred to the one below.
   */
  circle_info?: PostBlock['circle_info']
  /** Where the post was written, when its circle does not say so itself. */
  circle_source_text?: string
  /**
   * At most the first three are drawn.
   */
  pic?: readonly { url?: string; turl?: string }[]
  /**
   * Shown as a still picture: the cover, or `turl` when there is no cover.
   */
  video?: PostBlock['video']
  /**
   * Drawn on one line behind the word for a vote.
   */
  vote_title?: string
  /**
   * A title or an icon is enough to show the box, even for a post without words.
   */
  quote_card?: Quoted
  /**
   * Without it the card ends after the post.
   */
  cmt?: Partial<CommentRecord>
  /** Leaves out who wrote the comment. */
  hide_reply_head?: boolean
}

const { Original } = sourceContentParts
/**
 * The comment is set at 18 against 14 for the post, so it stands out as what is being shared.
 */
const { Content, Source, Post, PostText, CommentText, Author } = makeParts(tokens => ({
  Content: view({ padding: 20, paddingTop: 8 }),
  Source: part(CircleSourceLabel, { marginTop: 12 }),
  Post: view({ padding: 12, borderRadius: 8, backgroundColor: tokens['bg-page'] }),
  PostText: part(DrefRichText, { fontSize: 14, lineHeight: 22, color: tokens['common-secondary'] }),
  CommentText: part(DrefRichText, { fontSize: 18, lineHeight: 28 }),
  Author: view({ marginTop: 16 }),
}))

/** A comment as it stands in a shared picture, below the beginning of its post. */
export function CommentSourceCard({ text: written, circle_info, cmt, hide_reply_head, ...post }: Props) {
  // `circle_source_text` stays inside `post`, which leaves its name free for the value worked out
  // below.
  const { pic = [], video, vote_title, quote_card } = post
  // An empty string from the circle counts as missing too, and the post's own text takes its
  // place.
  const circle_source_text = circle_info?.circle_source_text || post.circle_source_text
  // Of some kinds of posts there is nothing to show here.
  const isShown = written || vote_title || pic.length > 0 || video || quote_card?.title || quote_card?.icon
  // The post is shortened, to four lines of words and one of the vote, but the comment is drawn
  // whole. Its text is `rt` when there is one; otherwise `t` goes through `plainRunText` first.
  // The same order holds for its pictures: `imgs` before `pics`.
  return (
    <Content>
      <Source circle_source_text={circle_source_text} isStatic />
      <Original hasCircle={Boolean(circle_info?.title)}>
        {isShown ? (
          <Post>
            {written ? <PostText text={written.trim()} numberOfLines={4} ellipsizeMode="tail" /> : null}
            {vote_title ? <PostText text={`投票：${vote_title}`} numberOfLines={1} ellipsizeMode="tail" /> : null}
            <SnapshotPictures pictures={pic.slice(0, 3)} ratio={16 / 9} />
            {video ? <SnapshotPictures pictures={[{ url: video.cover_url || video.turl }]} ratio={16 / 9} /> : null}
            <SnapshotQuote {...quote_card} onGrey />
          </Post>
        ) : null}
      </Original>
      {cmt ? (
        <>
          <CommentText text={(cmt.rt || plainRunText(cmt.t)).trim()} />
          <SnapshotPictures pictures={cmt.imgs ?? cmt.pics} />
          {cmt.u && !hide_reply_head ? (
            <Author>
              <SnapshotHead name={cmt.u.name} avatar={cmt.u.avatar} desc={cmt.u.compos} />
            </Author>
          ) : null}
        </>
      ) : null}
    </Content>
  )
}
