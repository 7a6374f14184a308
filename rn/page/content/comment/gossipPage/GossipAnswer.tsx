/*
 * Connects one row of the answers page to the page's shared actions. The same component draws the
 * comment at the top and each answer below it; `isSource` decides the level that is reported, the
 * props of the row and what a deletion does. Likes, taps and deletions go to `taps`, while the
 * post and the ids come from `route`.
 */
import { memo, useEffect } from 'react'
import { InView } from '@/core/exposure/InView'
import { goBack } from '@/core/navigation/goBack'
import { usePageContext } from '@/core/page/PageContext'
import { changeRecord } from '@/core/store/sharedRecord'
import { isSameId } from '@/core/util/isSameId'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import type { AnswersRoute } from '@/page/content/comment/gossipPage/answersRoute'
import type { AnswerTaps } from '@/page/content/comment/gossipPage/useAnswerTaps'
import { GossipCommentLevel2Item } from '@/page/content/comment/gossipRow/GossipCommentLevel2Item'
import { openGossipProfile } from '@/page/content/gossip/open/openGossipProfile'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'
import { isBurnAfterReadGossip } from '@/page/record/gossip/isBurnAfterReadGossip'

interface Props {
  data: CommentRecord
  /** It is the comment that all others answer. */
  isSource?: boolean
  /**
   * The component is memoized, so a new `route` or `taps` object draws every row again. Keep both
   * the same between renders where nothing has changed.
   */
  route: AnswersRoute
  taps: AnswerTaps
}

/** An anonymous comment above its answers, or one of these. */
export const GossipAnswer = memo(function GossipAnswer({ data, isSource = false, route, taps }: Props) {
  const { react_id } = usePageContext()
  const { gossip_card: post, gid, query, srcPingArgs } = route
  const { id: mpid, u: author = {} } = data
  const comment_level = isSource ? 1 : 2

  // The picture shows the post above the comment.
  const canShare = post !== undefined && query.type !== 'scoring_object_detail' && !isBurnAfterReadGossip(post)

  // Marks the answer that the route names in `lv2_cid`. The change goes through `changeRecord`, as
  // the record is shared.
  const lightPointedAt = useEffectEvent(() => {
    if (isSameId(query.lv2_cid, mpid)) changeRecord(data, () => (data.unread_sign = 1))
  })
  // Runs once when the row is mounted, so a later change of the route marks nothing.
  useEffect(() => lightPointedAt(), [])

  // Used for the top comment only: without it the page has nothing to show answers to. The page
  // closes only on a result of 1, so a deletion with another result leaves it open. The result is
  // handed on to the row as it came.
  const handleCommentLevel1: typeof taps.deleteComment = async deleted => {
    const isGone = await taps.deleteComment(deleted)
    if (isGone === 1) goBack(react_id)
    return isGone
  }
  const clickHeaderIcon = () =>
    openGossipProfile({
      react_id,
      fr: 3,
      gid,
      mpid,
      empid: author.empid,
      userInfo: author,
      profile_type: author.profile_type,
      company_circle_can_chat: post?.company_circle_can_nickname_chat,
    })

  return (
    <InView onShow={() => taps.onShowComment(data)}>
      <GossipCommentLevel2Item
        data={data}
        {...(isSource ? { replyCnt: data.n, fromPage: 'commentLv2' } : { type: 'reply' })}
        numberOfLines={0}
        gossip_card={post}
        gossip_ping_params={{ page_belong: 'comment_lv2', ...srcPingArgs }}
        showShareIcon={canShare}
        fetchCommentLike={liked => taps.fetchCommentLike(liked, { comment_level })}
        fetchCommentUnwill={taps.fetchCommentUnwill}
        deleteComment={isSource ? handleCommentLevel1 : taps.deleteComment}
        clickComment={extra => taps.onClickComment(data, { comment_level, ...extra })}
        clickHeaderIcon={clickHeaderIcon}
      />
    </InView>
  )
})
