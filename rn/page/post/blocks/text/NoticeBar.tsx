/*
 * Draws a notice as one line in a rounded bar, with an info icon before the text. `type` becomes
 * one boolean that picks the variants of bar and text and the icon's token, so the three change
 * colour together. Without `data` there is no bar.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

interface Props {
  /** The notice. */
  data?: string
  type?: 'warning' | 'info'
  style?: StyleProp<ViewStyle>
}

const { Bar, Notice } = makeParts((tokens, isDark) => ({
  Bar: view(
    {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 6,
      paddingHorizontal: 12,
      paddingVertical: 8,
      borderRadius: 6,
      backgroundColor: tokens['common-blue-bg'],
    },
    { warning: { backgroundColor: isDark ? '#3A2A12' : '#FFF5E6' } },
  ),
  Notice: text(
    { flex: 1, fontSize: 12, lineHeight: 17, color: tokens['common-blue'] },
    { warning: { color: tokens['vip-text'] } },
  ),
}))

/** One line above a post. */
export function NoticeBar({ data, type = 'info', style }: Props) {
  const { tokens } = useTheme()
  const warning = type === 'warning'
  // Comes after `useTheme`: React needs the same hooks on each render, also when `data` is empty
  // now and filled later.
  if (!data) return null
  return (
    <Bar warning={warning} style={style}>
      <IconPicture kind="info" size={13} color={tokens[warning ? 'vip-text' : 'common-blue']} />
      <Notice warning={warning} numberOfLines={1}>
        {data}
      </Notice>
    </Bar>
  )
}
