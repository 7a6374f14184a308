import { memo } from 'react'
import { PersonAvatar } from '@/components/avatar/PersonAvatar'
import { useTheme } from '@/components/theme/useTheme'
import type { PageContextValue } from '@/core/page/PageContext'
import type { CommentRecord } from '@/page/content/comment/record/CommentRecord'
import { CommentAuthor } from '@/page/content/comment/row/parts/CommentAuthor'
import { CommentText } from '@/page/content/comment/row/parts/CommentText'
import { CommentColumn, CommentRow } from '@/page/content/comment/row/parts/commentRowParts'
import { gossipPageText } from '@/page/content/comment/text/gossipCommentRuns'
import type { Gossip } from '@/page/content/gossip/record/Gossip'

export interface GossipCommentLike {
  context: PageContextValue
  /** The comment's author. */
  u?: number | string
  /** The new state. */
  like: 0 | 1
  cid: CommentRecord['id']
  index: number
}

export interface GossipCommentLevel2ItemProps {
  data: CommentRecord
  /** So many answers stand below the comment: they go with it. */
  replyCnt?: number
  /** Rejects when the server refuses. */
  fetchCommentLike: (liked: GossipCommentLike) => Promise<{ show_update_uniqname_guide?: number } | undefined>
  /** Rejects when the comment stays, and has told why. */
  deleteComment: (deleted: { context: PageContextValue; cids: CommentRecord['id'] }) => Promise<unknown>
  /** The comment is to be answered. Without it the page of its answers opens. */
  clickComment?: (extra: { area: number; keyboard?: 0 | 1 }) => void
  /** "commentLv2" for the comment whose answers the page shows below. */
  fromPage?: string
  /** 0 never folds the text. */
  numberOfLines?: number
  index?: number
  type?: 'reply'
  gossip_card?: Gossip
  /** Fields of the page for the records of sharing. */
  gossip_ping_params?: object
  clickHeaderIcon?: () => void
  showShareIcon?: boolean
}

/** A comment on an anonymous post, or an answer to it, on the page of its answers. */
export const GossipCommentLevel2Item = memo(function GossipCommentLevel2Item(props: GossipCommentLevel2ItemProps) {
  const { data, numberOfLines = 7, clickComment, clickHeaderIcon = () => {} } = props
  const { tokens } = useTheme()
  const reply = () => clickComment?.({ area: 2 })
  return (
    <CommentRow>
      <PersonAvatar contact={data.u} avatarSize={26} onPress={clickHeaderIcon} />
      <CommentColumn>
        <CommentAuthor author={data.u} medalFrom="second_level_comment" onPress={clickHeaderIcon} />
        <CommentText
          isWhole={numberOfLines === 0}
          text={gossipPageText(data, tokens)}
          onPress={reply}
          onLongPress={reply}
        />
      </CommentColumn>
    </CommentRow>
  )
})
