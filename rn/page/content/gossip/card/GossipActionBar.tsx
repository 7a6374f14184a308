import { observer } from 'mobx-react-lite'
import type { ComponentProps } from 'react'
import { watchRecord } from '@/core/store/sharedRecord'
import { useDeliberateTap } from '@/core/util/useDeliberateTap'
import { ActionBarCore } from '@/page/content/post/bar/ActionBarCore'
import type { Gossip } from '@/page/content/record/gossip/Gossip'

interface Props extends Omit<ComponentProps<typeof ActionBarCore>, 'data' | 'post'> {
  gossip: Gossip
}

/** The bar of an anonymous post. At a like it alone is drawn again. */
export const GossipActionBar = observer(function GossipActionBar({ gossip, onLikePress, ...bar }: Props) {
  const { mylike: liked, likes: like_cnt, cmts: comment_cnt, spreads: share_cnt } = watchRecord(gossip)
  const like = useDeliberateTap(Boolean(liked), () => onLikePress?.())
  return <ActionBarCore {...bar} onLikePress={like} data={{ liked, like_cnt, comment_cnt, share_cnt }} post={gossip} />
})
