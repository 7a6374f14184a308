/*
 * Draws share, comment and like under the post and hands each tap to the callbacks of its parent.
 * Labels and the liked state come from the watched record, so this observer redraws itself when a
 * count changes while the parent can stay as it is. The like button has two forms, chosen by
 * whether likeConfigOf finds a configuration for the post; both take the same validator and the
 * same tap.
 */
import { observer } from 'mobx-react-lite'
import { IconPicture } from '@/components/icon/IconPicture'
import { ConfigAnimationButtonCore } from '@/components/motion/ConfigAnimationButtonCore'
import { LikeAnimationButtonCore } from '@/components/motion/LikeAnimationButtonCore'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { watchRecord } from '@/core/store/sharedRecord'
import { formatNumber } from '@/core/util/counts'
import { nameWith } from '@/core/util/nameWith'
import { useDeliberateTap } from '@/core/util/useDeliberateTap'
import type { GossipDetailStore } from '@/page/content/anonymous/detail/GossipDetailStore'
import { likeConfigOf } from '@/page/content/gossip/card/likeConfigOf'
import { getCommentLabel, getLikeLabel } from '@/page/record/feed/countLabels'

interface Props {
  /**
   * Only gossipData is needed, so a plain object can stand in for the whole store, as in the
   * samples.
   */
  detailStore: Pick<GossipDetailStore, 'gossipData'>
  shareAction: () => void
  commentAction: () => void
  likeAction: () => void
  /** False refuses the tap. */
  likeActionValidator: () => boolean
}

const { Bar, Option, Word } = makeParts(tokens => ({
  Bar: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: 44 }),
  Option: touchable({ flexDirection: 'row', alignItems: 'center', gap: 5 }),
  Word: text({ fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
}))

/**
 * Widens the touch area by 16 points on each side without moving the layout, since icon and word
 * are only 18 high.
 */
const around = 16

/** Under an anonymous post on its own page. At a like it alone is drawn again. */
export const GossipDetailActionBar = observer(function GossipDetailActionBar({ detailStore, ...on }: Props) {
  const { tokens } = useTheme()
  const post = watchRecord(detailStore.gossipData)
  const { spreads = 0, cmts, likes, is_job_qa } = post
  const isLiked = Boolean(post.mylike)
  const config = likeConfigOf(post)
  // Zero, missing and negative counts all give an empty string, and the button then shows its
  // plain word: -3 reads as 分享, without a number.
  const shares = spreads > 0 ? formatNumber(spreads) : ''
  const comments = getCommentLabel(cmts, { is_job_qa, defaultEmptyLabel: '抢首评' })
  const likeWord = getLikeLabel(likes, post)
  const colour = tokens['common-secondary']
  // The validator has to come before this tap. The configured button is handed it as a prop; the
  // plain one calls it in onPress and drops the tap when it answers false.
  const like = useDeliberateTap(isLiked, on.likeAction)
  return (
    <Bar>
      <Option accessibilityLabel={nameWith('分享', shares)} hitSlop={around} onPress={on.shareAction}>
        <IconPicture kind="share" size={18} color={colour} />
        <Word>{shares || '分享'}</Word>
      </Option>
      <Option accessibilityLabel={nameWith('评论', comments)} hitSlop={around} onPress={on.commentAction}>
        <IconPicture kind="comment" size={18} color={colour} />
        <Word>{comments}</Word>
      </Option>
      {config ? (
        <ConfigAnimationButtonCore
          data={config}
          isLiked={isLiked}
          likeLabel={likeWord}
          hitSlop={around}
          validator={on.likeActionValidator}
          onPress={like}
        />
      ) : (
        <LikeAnimationButtonCore
          isLiked={isLiked}
          imageSize={18}
          word={likeWord}
          customLabel={<Word>{likeWord}</Word>}
          onPress={() => on.likeActionValidator() && like()}
        />
      )}
    </Bar>
  )
})
