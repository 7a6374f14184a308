/*
 * Lays out a like button and a comment button from finished labels and a liked flag. It keeps no
 * state and does no counting: taps go straight to the handlers it was given.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { LikeAnimationButtonCore } from '@/components/motion/LikeAnimationButtonCore'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

interface Props {
  liked: boolean
  likeLabel: string
  commentLabel: string
  onLike: () => void
  onComment?: () => void
}

/**
 * Shared by both buttons, so that they have the same height and spacing.
 */
const option = { flexDirection: 'row', alignItems: 'center', gap: 5, height: 40, paddingHorizontal: 8 } as const

/**
 * The bar's margin of -8 cancels the first button's padding of 8, which puts the like icon flush
 * with the content's edge. Between the two buttons' contents lie 8 + 24 + 8 = 40. The label's
 * minimum width keeps the comment button from moving when a short count grows.
 */
const { Bar, Like, Option, Label } = makeParts(tokens => ({
  Bar: view({ flexDirection: 'row', gap: 24, marginLeft: -8 }),
  Like: part(LikeAnimationButtonCore, option),
  Option: touchable(option),
  Label: text(
    { fontSize: 13, minWidth: 28, color: tokens['common-secondary'] },
    { active: { color: tokens['common-blue'] } },
  ),
}))

export function FeedActionBar({ liked, likeLabel, commentLabel, onLike, onComment }: Props) {
  const { tokens } = useTheme()
  return (
    <Bar>
      <Like
        isLiked={liked}
        imageSize={20}
        customLabel={<Label active={liked}>{likeLabel}</Label>}
        hitSlop={0}
        onPress={onLike}
      />
      <Option accessibilityLabel="评论" disabled={!onComment} onPress={onComment}>
        <IconPicture kind="comment" size={20} color={tokens['common-secondary']} />
        <Label>{commentLabel}</Label>
      </Option>
    </Bar>
  )
}
