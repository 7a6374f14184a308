import { memo } from 'react'
import { PersonAvatar } from '@/components/avatar/PersonAvatar'
import { useTheme } from '@/components/theme/useTheme'
import type { CommentRecord } from '@/page/content/comment/record/CommentRecord'
import { CommentAuthor } from '@/page/content/comment/row/parts/CommentAuthor'
import { CommentText } from '@/page/content/comment/row/parts/CommentText'
import { CommentColumn, CommentRow } from '@/page/content/comment/row/parts/commentRowParts'
import type { CommentHost } from '@/page/content/comment/store/CommentHost'
import type { GossipDetailCommentStore } from '@/page/content/comment/store/GossipDetailCommentStore'
import { gossipCommentText } from '@/page/content/comment/text/gossipCommentRuns'
import type { GossipHeader } from '@/page/content/gossip/api/getDetailHeaderApi'

/** What the rows ask of the page of an anonymous post, or of a scoring one. */
export interface GossipCommentHost extends CommentHost {
  headerData: GossipHeader
  type?: string
}

export interface GossipCommentItemProps {
  data: CommentRecord
  isCompanyCircle?: boolean
  /** The row stands in the folded part of the page. */
  isFoldedComment?: boolean
  detailStore: GossipCommentHost
  commentStore: GossipDetailCommentStore
}

/** A comment on an anonymous post, on the post's own page. */
export const GossipCommentItem = memo(function GossipCommentItem({ data, detailStore }: GossipCommentItemProps) {
  const { tokens } = useTheme()
  const reply = () => {
    detailStore.setReplyData(data)
    detailStore.openKeyboardPanel('text')
  }
  return (
    <CommentRow>
      <PersonAvatar contact={data.u} avatarSize={26} />
      <CommentColumn>
        <CommentAuthor author={data.u} medalFrom="detail_comment" onPress={reply} />
        <CommentText text={gossipCommentText(data, tokens)} onPress={reply} onLongPress={reply} />
      </CommentColumn>
    </CommentRow>
  )
})
