/*
 * Draws one centred, pressable line with a text and, if given, an icon before it. Both take the
 * same colour, and further presses within half a second are held back.
 */
import type { ImageSourcePropType, StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, text as textPart, touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

interface Props {
  onPress?: () => void
  icon?: ImageSourcePropType
  text: string
  textColor?: string
  style?: StyleProp<ViewStyle>
  /**
   * Adds 12 above the block, on top of its own padding of 4.
   */
  topHasLine?: boolean
}

const { Block, Icon, Hint } = makeParts(() => ({
  Block: touchable(
    { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', paddingTop: 4, paddingBottom: 16 },
    { topHasLine: { marginTop: 12 } },
  ),
  Icon: image({ width: 14, height: 14, marginRight: 4 }),
  Hint: textPart({ fontSize: 13 }),
}))

/** Stands in a module that has nothing to show, and leads to where that changes. */
export function ContactEmptyBlockHintV6({ onPress, icon, text, textColor, style, topHasLine }: Props) {
  const { tokens } = useTheme()
  // The caller's colour wins; the theme's secondary one stands in only for null or undefined.
  const color = textColor ?? tokens['common-secondary']
  return (
    <Block activeOpacity={0.6} pressThrottle={500} onPress={onPress} topHasLine={topHasLine} style={style}>
      {icon ? <Icon source={icon} tintColor={color} /> : null}
      <Hint style={{ color }}>{text}</Hint>
    </Block>
  )
}
