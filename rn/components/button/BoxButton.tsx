/*
 * Draws a pill of 128 by 44 with an optional icon before a one-line label. The `white` and
 * `disabled` flags go to the box and to the label alike, so that ground and ink change together; a
 * flag given to only one of them could leave the label unreadable.
 */
import { Image, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text as textPart, touchable } from '@/components/parts/Part'

interface Props {
  text: string
  /** A picture's address. */
  icon?: string
  onPress?: () => void
  disabled?: boolean
  /**
   * Only 'white' switches the colours; otherwise the blue ground with white ink stays.
   */
  type?: 'primary' | 'white'
  style?: StyleProp<ViewStyle>
  /**
   * Goes to the label, whereas `style` goes to the box.
   */
  textStyle?: StyleProp<TextStyle>
}

/**
 * The radius of 22 is half the height, which makes the ends round. Of the width, 128 - 2 × 12 =
 * 104 is left for the content; an icon takes 12 + 4 of that, so the label has 88 and shrinks to
 * fit.
 */
const { Box, Label } = makeParts(tokens => ({
  Box: touchable(
    {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      width: 128,
      height: 44,
      paddingHorizontal: 12,
      borderRadius: 22,
      backgroundColor: '#1963FF',
    },
    { white: { backgroundColor: '#FFF' }, disabled: { backgroundColor: tokens['btn-disabled-bg'] } },
  ),
  Label: textPart(
    { flexShrink: 1, fontSize: 14, fontWeight: '500', color: '#fff' },
    { white: { color: '#15161F' }, disabled: { color: tokens['common-disabled'] } },
  ),
}))

/**
 * A picture from an address has no size of its own before it loads, so it is given here.
 */
const iconStyle = { width: 12, height: 12, marginRight: 4 }

/** For callers who name it: a button of a fixed width. `Button` is the usual one. */
export const BoxButton = ({ text, icon, onPress, disabled, type = 'primary', style, textStyle }: Props) => (
  <Box white={type === 'white'} disabled={disabled} activeOpacity={1} onPress={onPress} style={style}>
    {icon ? <Image source={{ uri: icon }} style={iconStyle} /> : null}
    <Label white={type === 'white'} disabled={disabled} numberOfLines={1} style={textStyle}>
      {text}
    </Label>
  </Box>
)
