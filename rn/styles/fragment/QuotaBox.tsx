/*
 * Shows an amount with its unit above a caption. The unit is nested in the value's text, so both
 * share one line and are cut off together: 3 and "次" read "3 次".
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

interface Props {
  /**
   * Drawn without a check, so 0 appears as "0".
   */
  value: number | string
  unit: string
  desc: string
  style?: StyleProp<ViewStyle>
}

/**
 * Nested text inherits its parent's weight, so Unit has to set normal to escape the bold of Value.
 */
const { Box, Value, Unit, Caption } = makeParts(tokens => ({
  Box: view({
    alignItems: 'center',
    paddingVertical: 12,
    paddingHorizontal: 8,
    borderRadius: 8,
    backgroundColor: tokens['tag-gray-bg'],
  }),
  Value: text({ fontSize: 20, lineHeight: 28, fontWeight: 'bold', color: tokens['common-primary'] }),
  Unit: text({ fontSize: 12, fontWeight: 'normal', color: tokens['common-secondary'] }),
  Caption: text({ marginTop: 2, fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
}))

/** How much of something there is, or is left. */
export const QuotaBox = ({ value, unit, desc, style }: Props) => (
  <Box style={style}>
    <Value numberOfLines={1}>
      {value}
      <Unit>{` ${unit}`}</Unit>
    </Value>
    <Caption>{desc}</Caption>
  </Box>
)
