/*
 * Shows the avatar of the name that is currently the default, with a small arrow in the corner
 * that is turned over while isOpen is set. The open state belongs to the caller; a tap merely
 * calls onPress.
 */
import { Avatar } from '@/components/avatar/Avatar'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { getDefaultName } from '@/page/content/comment/userNames'
import type { CommentUserName } from '@/page/record/comment/CommentUserName'

interface Props {
  names: readonly CommentUserName[]
  isOpen?: boolean
  onPress: () => void
}

const { Frame, Mark } = makeParts(tokens => ({
  Frame: touchable({ justifyContent: 'center', width: 34, height: 40 }),
  Mark: view({
    position: 'absolute',
    right: 0,
    bottom: 3,
    alignItems: 'center',
    justifyContent: 'center',
    width: 14,
    height: 14,
    borderRadius: 7,
    backgroundColor: tokens['bg-card'],
  }),
}))
const upsideDown = { transform: [{ rotate: '180deg' }] }

/** The face under which the member comments; it opens the others. */
export function NameButton({ names, isOpen = false, onPress }: Props) {
  const { tokens } = useTheme()
  // An empty list takes no room at all. A list without a default still draws the button, so that a
  // name can be picked.
  if (names.length === 0) return null
  // The empty object stands in when no name is the default: avatar is then undefined and the label
  // reads 未选择.
  const { display_name = '未选择', avatar } = getDefaultName(names) ?? {}
  return (
    <Frame accessibilityLabel={`评论身份：${display_name}`} aria-expanded={isOpen} hitSlop={4} onPress={onPress}>
      <Avatar uri={avatar} size={30} shape="round" />
      <Mark style={isOpen && upsideDown}>
        <IconPicture kind="down" size={8} color={tokens['common-secondary']} />
      </Mark>
    </Frame>
  )
}
