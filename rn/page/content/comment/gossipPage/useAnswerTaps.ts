/*
 * Bundles the callbacks that rows of an answers page call. Likes, dislikes and deletion pass
 * straight through from the answers hook, while a row being shown or tapped is handled here: it is
 * logged, and a tap then opens the board's text keyboard. The comment whose id matches the route's
 * cid is told apart from its answers in both cases.
 */
import { useMemo } from 'react'
import { usePageContext } from '@/core/page/PageContext'
import { logV2 } from '@/core/tracking/pingUrls'
import { isSameId } from '@/core/util/isSameId'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import type { AnswersRoute } from '@/page/content/comment/gossipPage/answersRoute'
import type { AnswerBoard } from '@/page/content/comment/gossipPage/useAnswerBoard'
import type { GossipAnswers } from '@/page/content/comment/gossipPage/useGossipAnswers'
import { onShowPing } from '@/page/content/comment/gossipRow/onShowPing'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'

/** What rows ask of their page. It stays the same, so that a row is drawn again only when its comment has changed. */
export function useAnswerTaps(route: AnswersRoute, answers: GossipAnswers, board: AnswerBoard) {
  const context = usePageContext()
  const { react_id } = context
  const { gid, cid } = route
  const { data, fetchCommentLike, fetchCommentUnwill, deleteComment } = answers
  const isSource = ({ id }: CommentRecord) => isSameId(id, cid)
  const seen = { rn: 1, gid, page_belong: 'gossip_comment_level2' }

  const onShowComment = useEffectEvent((comment: CommentRecord) => {
    if (isSource(comment)) return onShowPing(context, comment)
    const { id: comment_id, likes: likenum } = comment
    // Found by identity, so the row must hold the very object of the list: another copy gives -1,
    // and a page without a list gives undefined.
    const position = data?.lst?.indexOf(comment)
    logV2(react_id, 'gossip_detail_comment_show', { ...seen, comment_id, likenum, position, comment_level: 2 })
  })
  const onClickComment = useEffectEvent((comment: CommentRecord, extra: object) => {
    // extra is spread last, so a field of the same name in it wins over those set here.
    logV2(react_id, 'gossip_detail_comment_click', { ...seen, comment_id: comment.id, ...extra })
    // The source comment is passed as null, an answer as itself.
    board.setKeyboardPanelVisible('text', isSource(comment) ? null : comment)
  })

  // The two handlers above are missing from the dependencies on purpose of a stable object: it is
  // rebuilt when one of the three store callbacks changes, not on each render.
  return useMemo(
    () => ({ fetchCommentLike, fetchCommentUnwill, deleteComment, onShowComment, onClickComment }),
    [fetchCommentLike, fetchCommentUnwill, deleteComment],
  )
}

export type AnswerTaps = ReturnType<typeof useAnswerTaps>
