import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { LikeAnimationButtonCore } from '@/components/motion/LikeAnimationButtonCore'
import { usePageContext } from '@/core/page/PageContext'
import { watchRecord } from '@/core/store/sharedRecord'
import { getAppUIVersion } from '@/core/variables/uiVersion'
import { BarParts } from '@/page/post/bar/BarOption'
import { getLikeLabel } from '@/page/record/feed/countLabels'
import { nextLike } from '@/page/record/feed/nextLike'
import type { Gossip } from '@/page/record/gossip/Gossip'

interface Props {
  gossip: Gossip
  /** Answers whether the tap was taken: a post that is still being published cannot be liked. */
  onLike: (next: { liked: number; like_cnt: number }) => boolean
  style?: StyleProp<ViewStyle>
}

const { Word } = BarParts

/** The like of an anonymous post. It shows a tap at once, and the post's own counts when they change. */
export const GossipLikeControl = observer(function GossipLikeControl({ gossip, onLike, style }: Props) {
  const { version } = usePageContext().auth_info
  const toV6UI = <Value,>(older: Value, v6: Value) => (getAppUIVersion(version).v6ui ? v6 : older)

  const { mylike: liked = 0, likes = 0 } = watchRecord(gossip)
  const [shown, show] = useState({ liked, like_cnt: likes })
  const [taken, take] = useState(likes)
  if (likes !== taken) {
    take(likes)
    if (likes !== shown.like_cnt) show({ liked, like_cnt: likes })
  }

  const press = () => {
    const next = nextLike(shown)
    if (onLike(next)) show(next)
  }
  const isLiked = Boolean(shown.liked)
  const word = getLikeLabel(shown.like_cnt)
  return (
    <LikeAnimationButtonCore
      isLiked={isLiked}
      imageSize={toV6UI(20, 16)}
      word={word}
      customLabel={<Word active={isLiked}>{word}</Word>}
      style={style}
      onPress={press}
    />
  )
})
