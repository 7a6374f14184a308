/*
 * Wraps a title in a touchable block and gives the same handler to both. When the title holds a
 * link, AdWords drops the handler but the block keeps it. An opacity of 1 means that the block
 * does not fade under a finger.
 */
import type { GestureResponderEvent, StyleProp, ViewStyle } from 'react-native'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'
import { AdWords } from '@/page/ad/card/AdWords'

interface Props {
  title?: string
  numberOfLines?: number
  onPressCard?: (press: GestureResponderEvent) => void
  style?: StyleProp<ViewStyle>
}

/** A title in a block that can be pressed beside it too. */
export default function PressableTitleText({ title, numberOfLines, onPressCard, style }: Props) {
  return (
    <KTTouchableOpacity accessibilityRole="none" activeOpacity={1} style={style} onPress={onPressCard}>
      <AdWords text={title} numberOfLines={numberOfLines} onPress={onPressCard} />
    </KTTouchableOpacity>
  )
}
