/*
 * Draws a small label with an icon in one of three states, taken from what the viewer has done so
 * far. It neither sends nor remembers anything: a tap only calls onPress, and new props bring the
 * next state.
 */
import { Image, type StyleProp, type ViewStyle } from 'react-native'
import { iconPictures } from '@/components/icon/iconPictures'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { square } from '@/components/scale/square'
import { useTheme } from '@/components/theme/useTheme'
import { getCommentIcon, getLikeIcon, getSkinTextColor } from '@/page/person/skins'

interface Props {
  /** The viewer has commented, or has endorsed. */
  my_cmt?: boolean | number
  /**
   * As a number, 0 counts as not endorsed.
   */
  my_like?: boolean | number
  skinName?: string
  useV6?: boolean
  /**
   * Called in all three states, also after a comment, so the caller has to tell them apart.
   */
  onPress?: () => void
  style?: StyleProp<ViewStyle>
}

const { Row, Label } = makeParts(() => ({
  Row: touchable({ flexDirection: 'row', alignItems: 'center', gap: 5 }),
  Label: text({ fontSize: 13 }),
}))

/** Endorses first, and then asks for a comment. */
export function EndorseCommentButton({ my_cmt, my_like, skinName, useV6, onPress, style }: Props) {
  const skinColor = getSkinTextColor(skinName, useTheme().isDark)
  // my_cmt is tested first and wins: with both set to 1 the button reads 已评 in grey, whatever the
  // skin. Only my_like gives 评论, neither gives 认可.
  const [label, color, icon] = my_cmt
    ? ['已评', '#909296', iconPictures.comment]
    : my_like
      ? ['评论', skinColor, getCommentIcon(skinName, useV6)]
      : ['认可', skinColor, getLikeIcon(skinName, useV6)]
  return (
    <Row hitSlop={10} onPress={onPress} style={style}>
      <Label style={{ color }}>{label}</Label>
      <Image source={icon} tintColor={color} style={square(16)} />
    </Row>
  )
}
