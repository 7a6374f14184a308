import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text as textPart, touchable, view } from '@/components/parts/Part'

interface Props {
  text: string
  /** Called while disabled too. */
  onPress?: () => void
  disable?: boolean
  /** Holds the block at this distance from the page's end; otherwise it flows. */
  bottom?: number
  /** Stands above the button. */
  header?: ReactNode
  style?: StyleProp<ViewStyle>
  buttonStyle?: StyleProp<ViewStyle>
  /** The margin on the left and on the right. */
  offset?: number
  radius?: number
  height?: number
  fontSize?: number
  bgColor?: string
  disableBgColor?: string
  textColor?: string
  disableTextColor?: string
}

const { Block, Box, Label } = makeParts((tokens, isDark) => ({
  Block: view({}, { bottom: (bottom: number): ViewStyle => ({ position: 'absolute', left: 0, right: 0, bottom }) }),
  Box: touchable(
    { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 16, backgroundColor: '#3B7AFF' },
    {
      grey: { backgroundColor: isDark ? tokens['btn-disabled-bg'] : '#F0F0F0' },
      ground: (backgroundColor: string) => ({ backgroundColor }),
    },
  ),
  Label: textPart(
    { textAlign: 'center', color: 'white' },
    {
      grey: { color: isDark ? tokens['common-secondary'] : '#4F4F4F' },
      ink: (color: string) => ({ color }),
    },
  ),
}))

/** Server records give some of these as texts. */
const numberOr = (value: unknown, fallback: number) => (typeof value === 'number' ? value : fallback)

/** For callers who name it: the wide button at the end of a form. `Button` is the usual one. */
export function BottomActionButton({
  text,
  onPress,
  disable = false,
  bottom,
  header,
  style,
  buttonStyle,
  offset,
  radius,
  height,
  fontSize,
  bgColor,
  disableBgColor,
  textColor,
  disableTextColor,
}: Props) {
  const box = {
    height: numberOr(height, 52),
    marginHorizontal: numberOr(offset, 65),
    borderRadius: numberOr(radius, 6),
  }

  return (
    <Block bottom={typeof bottom === 'number' ? bottom : undefined} style={style}>
      {header}
      <Box
        grey={disable}
        ground={disable ? disableBgColor : bgColor}
        activeOpacity={disable ? 1 : undefined}
        onPress={onPress}
        style={[box, buttonStyle]}
      >
        <Label
          grey={disable}
          ink={disable ? disableTextColor : textColor}
          numberOfLines={1}
          style={{ fontSize: numberOr(fontSize, 18) }}
        >
          {text}
        </Label>
      </Box>
    </Block>
  )
}
