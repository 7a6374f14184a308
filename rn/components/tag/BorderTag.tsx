/*
 * Draws a small bordered tag that can be pressed, with colours from the theme or from the caller.
 * Without a label it draws nothing, so callers need no check of their own.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { part, text } from '@/components/parts/Part'
import { TapBox } from '@/components/touch/TapBox'

const { Frame, Label } = makeParts((tokens, isDark) => ({
  Frame: part(
    TapBox,
    {
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: 2,
      borderWidth: 1,
      borderRadius: 3,
      borderColor: 'transparent',
      backgroundColor: isDark ? tokens['common-blue-bg'] : '#EBF1FF',
    },
    {
      ground: (backgroundColor: string) => ({ backgroundColor }),
      // The border is 1 wide even while it is transparent, so a tag with a coloured rim is as
      // large as one without.
      rim: (borderColor: string) => ({ borderColor }),
    },
  ),
  Label: text(
    { fontSize: 10, lineHeight: 14, textAlignVertical: 'center', color: isDark ? tokens['common-blue'] : '#1963FF' },
    { color: (color: string) => ({ color }) },
  ),
}))

/**
 * The tag is only 16 high, a line of 14 and two borders of 1; with 12 more above and below, a
 * finger has 40 to hit.
 */
const aroundTag = { top: 12, bottom: 12 }

interface Props {
  label?: string
  onPress?: () => void
  color?: string
  backgroundColor?: string
  borderColor?: string
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

export const BorderTag = ({ label, onPress, color, backgroundColor, borderColor, style, textStyle }: Props) =>
  label ? (
    <Frame
      hitSlop={aroundTag}
      ground={backgroundColor}
      rim={borderColor}
      activeOpacity={0.8}
      onPress={onPress}
      style={style}
    >
      <Label color={color} numberOfLines={1} style={textStyle}>
        {label}
      </Label>
    </Frame>
  ) : null
