/*
 * Wraps the common row for comments shown under a post or a gossip. It takes vote and score from
 * the comment's record and adds the two halves of the easter egg, a marker in the author's line
 * and an effect over the row. Both halves get the same store and comment id, which is how they
 * meet.
 */
import { CommentEggEffectHost } from '@/page/content/comment/egg/CommentEggEffectHost'
import { CommentEggMarker } from '@/page/content/comment/egg/CommentEggMarker'
import type { CommentEggPlaybackStore } from '@/page/content/comment/egg/CommentEggPlaybackStore'
import { getCommentEggConfig } from '@/page/content/comment/egg/commentEggConfig'
import { CommentBody, type CommentBodyProps } from '@/page/content/comment/row/parts/CommentBody'

/**
 * The four props left out are set here, so a caller cannot pass them by mistake.
 */
interface Props extends Omit<CommentBodyProps, 'medalFrom' | 'marker' | 'note' | 'score'> {
  eggPlayback: CommentEggPlaybackStore
  contentId?: number | string
  contentType: 'feed' | 'gossip'
}

/** A comment under what it is about: it may hold an easter egg, a vote and a score. */
export function DetailCommentBody({ eggPlayback, contentId, contentType, children, ...body }: Props) {
  const { id, vote_text, score } = body.comment
  // The effect comes before the caller's own children, so those are drawn over it where they
  // overlap.
  return (
    <CommentBody
      {...body}
      medalFrom="detail_comment"
      note={vote_text}
      score={score}
      marker={
        <CommentEggMarker playbackStore={eggPlayback} commentId={id} config={getCommentEggConfig(body.comment)} />
      }
    >
      <CommentEggEffectHost
        playbackStore={eggPlayback}
        commentId={id}
        contentId={contentId}
        contentType={contentType}
      />
      {children}
    </CommentBody>
  )
}
