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

const { Block, Box, Label } = makeParts(() => ({
  Block: view({}, { bottom: (bottom: number): ViewStyle => ({ position: 'absolute', left: 0, right: 0, bottom }) }),
  Box: touchable({ alignItems: 'center', justifyContent: 'center', paddingHorizontal: 16 }),
  Label: textPart({ textAlign: 'center' }),
}))

/** Server records give some of these as texts. */
const numberOr = (value: unknown, fallback: number) => (typeof value === 'number' ? value : fallback)

/** The wide button at the end of a form. */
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
  bgColor = '#3B7AFF',
  disableBgColor = '#F0F0F0',
  textColor = 'white',
  disableTextColor = '#4F4F4F',
}: Props) {
  const box = {
    height: numberOr(height, 52),
    marginHorizontal: numberOr(offset, 65),
    borderRadius: numberOr(radius, 6),
    backgroundColor: disable ? disableBgColor : bgColor,
  }
  const label = { fontSize: numberOr(fontSize, 18), color: disable ? disableTextColor : textColor }

  return (
    <Block bottom={typeof bottom === 'number' ? bottom : undefined} style={style}>
      {header}
      <Box activeOpacity={disable ? 1 : undefined} onPress={onPress} style={[box, buttonStyle]}>
        <Label numberOfLines={1} style={label}>
          {text}
        </Label>
      </Box>
    </Block>
  )
}
