/*
 * Draws a tag whose border and text share one colour that comes with the data, adapted when the
 * theme is dark.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { onDark } from '@/components/theme/onDark'
import { useTheme } from '@/components/theme/useTheme'

const { Frame, Label } = makeParts(() => ({
  Frame: view(
    {
      minHeight: 15,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: 2.5,
      borderWidth: 0.5,
      borderRadius: 3,
    },
    { color: (borderColor: string) => ({ borderColor }) },
  ),
  Label: text(
    { fontFamily: 'PingFangSC-Regular', fontSize: 10, lineHeight: 14 },
    { color: (color: string) => ({ color }) },
  ),
}))

interface Props {
  data?: { text?: string; color?: string } | null
  style?: StyleProp<ViewStyle>
}

export function ColorBorderTag({ data, style }: Props) {
  // The hook has to run on every render, so it stands before the early return for a missing text.
  const { isDark } = useTheme()
  if (!data?.text) return null
  // An empty colour falls back to the blue as well, which ?? would not do. The fallback then goes
  // through onDark like a given colour.
  const given = data.color || '#6a9bff'
  const color = isDark ? onDark(given) : given
  return (
    <Frame color={color} style={style}>
      <Label color={color} numberOfLines={1}>
        {data.text}
      </Label>
    </Frame>
  )
}
