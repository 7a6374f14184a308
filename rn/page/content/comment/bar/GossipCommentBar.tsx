import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { toast } from '@/core/message/toast'
import { CommentBar } from '@/page/content/comment/bar/CommentBar'
import { type PageBarProps, useCommentBar } from '@/page/content/comment/bar/useCommentBar'
import type { CommentingStore } from '@/page/content/comment/store/CommentingStore'
import type { GossipHeader } from '@/page/content/gossip/api/getDetailHeaderApi'
import { addCmtApi } from '@/page/content/gossip/api/gossipRequests'
import type { CommentUserName } from '@/page/record/comment/CommentUserName'

interface Props extends PageBarProps {
  store: CommentingStore & { headerData: GossipHeader }
  gid: string
  onCancel?: () => void
  /** Above the keyboard. */
  topNode?: ReactNode
  showScoreRating?: boolean
  score?: number
}

/** Who wrote an anonymous comment would be known from the member's own feed. */
const withoutForward = { forward: false }

/** The input at the foot of a page with the comments on an anonymous post, and the board that it opens. */
export const GossipCommentBar = observer(function GossipCommentBar(props: Props) {
  const { store, gid, onCancel, topNode, showScoreRating, score, ...page } = props
  const send = (params: object, { username_type, nickname: name, avatar }: CommentUserName = {}) =>
    addCmtApi({ egid: store.headerData.gossip?.egid, username_type, name, avatar, ...params })
  const { beforeInputPress } = store
  const beforeAvatarPress = () => {
    if (!beforeInputPress()) return false
    const isFrozen = store.headerData.gossip?.is_freeze === 1
    if (isFrozen) toast('仅限实名讨论')
    return !isFrozen
  }
  return (
    <CommentBar
      {...useCommentBar({ store, id: { gid }, send }, page)}
      beforeInputPress={beforeInputPress}
      beforeAvatarPress={beforeAvatarPress}
      onCancel={onCancel}
      topNode={topNode}
      funcConfig={withoutForward}
      showScoreRating={showScoreRating}
      score={score}
    />
  )
})
