import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

interface Props {
  liked: boolean
  likeLabel: string
  commentLabel: string
  onLike: () => void
  onComment?: () => void
}

const { Bar, Option, Label } = makeParts(tokens => ({
  Bar: view({ flexDirection: 'row', gap: 24, marginLeft: -8 }),
  Option: touchable({ flexDirection: 'row', alignItems: 'center', gap: 5, height: 40, paddingHorizontal: 8 }),
  Label: text(
    { fontSize: 13, minWidth: 28, color: tokens['common-secondary'] },
    { active: { color: tokens['common-blue'] } },
  ),
}))

export function FeedActionBar({ liked, likeLabel, commentLabel, onLike, onComment }: Props) {
  const { tokens } = useTheme()
  return (
    <Bar>
      <Option
        accessibilityLabel={liked ? '取消点赞' : '点赞'}
        accessibilityState={{ selected: liked }}
        onPress={onLike}
      >
        <IconPicture
          kind={liked ? 'liked' : 'like'}
          size={20}
          color={tokens[liked ? 'common-blue' : 'common-secondary']}
        />
        <Label active={liked}>{likeLabel}</Label>
      </Option>
      <Option accessibilityLabel="评论" disabled={!onComment} onPress={onComment}>
        <IconPicture kind="comment" size={20} color={tokens['common-secondary']} />
        <Label>{commentLabel}</Label>
      </Option>
    </Bar>
  )
}
