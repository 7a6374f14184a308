/*
 * Lays out the page of an anonymous post as one list. The post with its slots, the vote, the gifts
 * and the heading of the comments go in as children, while a comment is drawn through a callback.
 * Both stores arrive as props and are handed on to the list and to the blocks that need them, so
 * these work on the same state.
 */
import { observer } from 'mobx-react-lite'
import { type ComponentProps, type ReactNode, useCallback } from 'react'
import { View } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { watchRecord } from '@/core/store/sharedRecord'
import type { GossipDetailStore } from '@/page/content/anonymous/detail/GossipDetailStore'
import { GossipGiftBlock } from '@/page/content/anonymous/detail/GossipGiftBlock'
import { GossipCommentItem } from '@/page/content/comment/gossipRow/GossipCommentItem'
import type { GossipDetailCommentStore } from '@/page/content/comment/store/GossipDetailCommentStore'
import { CommentSectionHeader } from '@/page/content/feed/detail/comments/CommentSectionHeader'
import { DetailList } from '@/page/content/feed/detail/comments/DetailList'
import { DetailSlots } from '@/page/content/feed/detail/DetailSlots'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'

/**
 * The list's own props pass through, except the two that are filled in here: how a comment is
 * drawn and what stands among the children.
 */
interface Props extends Omit<ComponentProps<typeof DetailList>, 'drawComment' | 'children'> {
  detailStore: GossipDetailStore
  commentStore: GossipDetailCommentStore
  isCompanyCircle: boolean
  scrollToComments: () => void
  /** The post. */
  header: ReactNode
  /** Members vote whether it stays. */
  referendum?: ReactNode
}

const { Ground, Spacer } = makeParts(tokens => ({
  Ground: view({ backgroundColor: tokens['bg-card'] }),
  Spacer: view({ height: 8 }),
}))

/** An anonymous post with what belongs to it, and its comments below. */
export const GossipDetailView = observer(function GossipDetailView(props: Props) {
  // `list` still holds both stores, so the list receives them with its other props. What is named
  // here before it stays out of the list.
  const { isCompanyCircle, scrollToComments, header, referendum, ...list } = props
  const { detailStore, commentStore } = list
  const { id, delete_gossip_vote_status } = watchRecord(detailStore.gossipData)
  // The function stays the same until the circle flag or a store changes, so drawing the page
  // again for another reason hands the list the same `drawComment`. A value that the row takes
  // from the props belongs in the dependencies, or rows would be drawn with the old one.
  const drawComment = useCallback(
    (data: CommentRecord, isFoldedComment: boolean) => (
      <GossipCommentItem {...{ data, isFoldedComment, isCompanyCircle, detailStore, commentStore }} />
    ),
    [isCompanyCircle, detailStore, commentStore],
  )
  // The gap hangs on the vote status of the post and not on `referendum`: with a status of 0 or
  // none there is no gap, even when a referendum is passed in.
  return (
    <DetailList {...list} drawComment={drawComment}>
      <View>
        <Ground>
          {header}
          <DetailSlots detailStore={detailStore} content_id={id} content_type="2" pageName="gossip_detail" />
        </Ground>
        {delete_gossip_vote_status ? <Spacer /> : null}
        {referendum}
      </View>
      <GossipGiftBlock detailStore={detailStore} isCompanyCircle={isCompanyCircle} />
      <CommentSectionHeader commentStore={commentStore} scrollToLocation={scrollToComments} />
    </DetailList>
  )
})
