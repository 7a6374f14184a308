import { observer } from 'mobx-react-lite'
import { IconPicture } from '@/components/icon/IconPicture'
import { ConfigAnimationButtonCore, type LikeButtonConfig } from '@/components/motion/ConfigAnimationButtonCore'
import { LikeAnimationButtonCore } from '@/components/motion/LikeAnimationButtonCore'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { watchRecord } from '@/core/store/sharedRecord'
import { formatNumber } from '@/core/util/counts'
import { useDeliberateTap } from '@/core/util/useDeliberateTap'
import type { GossipDetailStore } from '@/page/content/anonymous/detail/GossipDetailStore'
import { LIKE_ICON_MAP } from '@/page/content/post/icons/feedActionIcons'
import { getCommentLabel, getLikeLabel } from '@/page/content/record/feed/countLabels'
import type { Gossip } from '@/page/content/record/gossip/Gossip'

interface Props {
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

const around = 16

/** Some posts are liked with pictures of their own. */
function likeConfigOf({ like_style = 0, like_style_2 }: Gossip): LikeButtonConfig | undefined {
  if (like_style_2) return like_style_2
  const icon = like_style ? LIKE_ICON_MAP[like_style] : undefined
  return icon && { pre_icon: { uri: icon.like, ...icon.style }, post_icon: { uri: icon.actived_like }, icons: [] }
}

/** Under an anonymous post on its own page. At a like it alone is drawn again. */
export const GossipDetailActionBar = observer(function GossipDetailActionBar({ detailStore, ...on }: Props) {
  const { tokens } = useTheme()
  const post = watchRecord(detailStore.gossipData)
  const { spreads = 0, cmts, likes, is_job_qa } = post
  const isLiked = Boolean(post.mylike)
  const config = likeConfigOf(post)
  const colour = tokens['common-secondary']
  const like = useDeliberateTap(isLiked, on.likeAction)
  return (
    <Bar>
      <Option accessibilityLabel="分享" hitSlop={around} onPress={on.shareAction}>
        <IconPicture kind="share" size={18} color={colour} />
        <Word>{spreads > 0 ? formatNumber(spreads) : '分享'}</Word>
      </Option>
      <Option accessibilityLabel="评论" hitSlop={around} onPress={on.commentAction}>
        <IconPicture kind="comment" size={18} color={colour} />
        <Word>{getCommentLabel(cmts, { is_job_qa, defaultEmptyLabel: '抢首评' })}</Word>
      </Option>
      {config ? (
        <ConfigAnimationButtonCore
          data={config}
          isLiked={isLiked}
          likeLabel={getLikeLabel(likes, post)}
          hitSlop={around}
          validator={on.likeActionValidator}
          onPress={like}
        />
      ) : (
        <LikeAnimationButtonCore
          isLiked={isLiked}
          imageSize={18}
          customLabel={<Word>{getLikeLabel(likes, post)}</Word>}
          onPress={() => on.likeActionValidator() && like()}
        />
      )}
    </Bar>
  )
})
