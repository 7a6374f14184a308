/*
 * Wraps the shared action bar for an anonymous post, translating the post's own count names into
 * those the bar expects. The component observes the record, so a changed like redraws the bar
 * without its parent. Where the post has a like configuration, a special button is handed to the
 * bar along with the usual data.
 */
import { observer } from 'mobx-react-lite'
import type { ComponentProps } from 'react'
import { ConfigAnimationButtonCore } from '@/components/motion/ConfigAnimationButtonCore'
import { makeParts } from '@/components/parts/makeParts'
import { part } from '@/components/parts/Part'
import { watchRecord } from '@/core/store/sharedRecord'
import { useDeliberateTap } from '@/core/util/useDeliberateTap'
import { likeConfigOf } from '@/page/content/gossip/card/likeConfigOf'
import { ActionBarCore } from '@/page/post/bar/ActionBarCore'
import { getLikeLabel } from '@/page/record/feed/countLabels'
import type { Gossip } from '@/page/record/gossip/Gossip'

/**
 * Both `data` and `post` are made from the gossip here, so callers cannot pass them.
 */
interface Props extends Omit<ComponentProps<typeof ActionBarCore>, 'data' | 'post'> {
  gossip: Gossip
}

const { OwnLike } = makeParts(() => ({
  OwnLike: part(ConfigAnimationButtonCore, { flex: 1, justifyContent: 'center', height: 40 }),
}))

/** The bar of an anonymous post. At a like it alone is drawn again. */
export const GossipActionBar = observer(function GossipActionBar({ gossip, onLikePress, ...bar }: Props) {
  const { mylike: liked, likes: like_cnt, cmts: comment_cnt, spreads: share_cnt } = watchRecord(gossip)
  const isLiked = Boolean(liked)
  // One guarded handler serves the bar and the special button alike, so a double tap counts once
  // on either. A missing onLikePress makes the tap do nothing.
  const like = useDeliberateTap(isLiked, () => onLikePress?.())
  const config = likeConfigOf(gossip)
  return (
    <ActionBarCore
      {...bar}
      onLikePress={like}
      like={
        config && <OwnLike data={config} isLiked={isLiked} likeLabel={getLikeLabel(like_cnt, gossip)} onPress={like} />
      }
      data={{ liked, like_cnt, comment_cnt, share_cnt }}
      post={gossip}
    />
  )
})
