/*
 * Draws a short value as a small grey chip, cut to one line. An empty or absent value draws
 * nothing, not even the margin.
 */
import { memo } from 'react'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

interface Props {
  value?: string
  /**
   * `memo` compares by identity, so a style built anew in each render makes the chip render again.
   */
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

const { Chip, Value } = makeParts((tokens, isDark) => ({
  Chip: view({
    minHeight: 18,
    marginRight: 8,
    paddingHorizontal: 4,
    borderRadius: 2,
    backgroundColor: isDark ? tokens['tag-gray-bg'] : '#F8F8FA',
  }),
  Value: text({ fontSize: 12, lineHeight: 18, color: isDark ? tokens['common-tertiary'] : '#999999' }),
}))

/** One fact about a job. */
export const ValueTag = memo(function ValueTag({ value = '', style, textStyle }: Props) {
  if (!value) return null
  return (
    <Chip style={style}>
      <Value numberOfLines={1} style={textStyle}>
        {value}
      </Value>
    </Chip>
  )
})
