import type { ComponentProps } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'
import { PostWords } from '@/page/content/feed/cards/post/PostWords'

interface Props extends ComponentProps<typeof PostWords> {
  style?: StyleProp<ViewStyle>
}

/** The words of a post whose card cannot be pressed as a whole: the title leaves its presses to what lies around it. */
export const TouchableWords = ({ style, ...words }: Props) => (
  <KTTouchableOpacity
    activeOpacity={1}
    accessibilityRole="none"
    onPress={words.onPress}
    onLongPress={words.onLongPress}
    style={style}
  >
    <PostWords {...words} />
  </KTTouchableOpacity>
)
