import { observer } from 'mobx-react-lite'
import { watchRecord } from '@/core/store/sharedRecord'
import type { FeedDetailStore } from '@/page/content/feed/detail/FeedDetailStore'
import { LikeListBlock } from '@/page/content/feed/detail/LikeListBlock'

interface Props {
  detailStore: FeedDetailStore
}

/** Who likes the post: a like draws this block, and not the post. */
export const LikersBlock = observer(function LikersBlock({ detailStore }: Props) {
  const { id, common } = watchRecord(detailStore.feed)
  const { like_cnt = 0, liked = 0, enable_multi_like } = common?.action_bar ?? {}
  return (
    <LikeListBlock
      users={detailStore.likeList}
      cnt={like_cnt}
      likeStatus={liked}
      fid={id}
      enableMultiLike={enable_multi_like === 1}
      topLikeResults={detailStore.topLikeResults}
    />
  )
})
