/*
 * Joins the watched record of the post, the store's likers and the member's own card into the
 * props of `LikeListBlock`.
 */
import { observer } from 'mobx-react-lite'
import { useMyCard } from '@/core/member/useMyCard'
import { usePageContext } from '@/core/page/PageContext'
import { watchRecord } from '@/core/store/sharedRecord'
import { isSameId } from '@/core/util/isSameId'
import type { FeedDetailStore } from '@/page/content/feed/detail/FeedDetailStore'
import { LikeListBlock } from '@/page/content/feed/detail/LikeListBlock'

interface Props {
  detailStore: FeedDetailStore
}

/** Who likes the post: a like draws this block, and not the post. */
export const LikersBlock = observer(function LikersBlock({ detailStore }: Props) {
  const { id, common } = watchRecord(detailStore.feed)
  const { u } = usePageContext().auth_info
  // It may come after the member's like.
  const { data: me } = useMyCard()
  // A post without an action bar counts 0 likes, for which `LikeListBlock` draws nothing.
  const { like_cnt = 0, liked = 0, enable_multi_like } = common?.action_bar ?? {}
  // The member's card only fills gaps in their own entry, because the fields of `user` are spread
  // last and win.
  return (
    <LikeListBlock
      users={detailStore.likeList.map(user => (isSameId(user.id, u) ? { ...me, ...user } : user))}
      cnt={like_cnt}
      likeStatus={liked}
      fid={id}
      enableMultiLike={enable_multi_like === 1}
      topLikeResults={detailStore.topLikeResults}
    />
  )
})
