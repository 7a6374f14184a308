/*
 * Draws a small fixed label and passes its first showing on to `onShow`, which may be missing. The
 * wrapper `FirstShowView` decides when that is. `alignSelf` keeps the ground as wide as the words
 * instead of stretching it across the column.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { FirstShowView } from '@/components/layout/FirstShowView'
import { makeParts } from '@/components/parts/makeParts'
import { part, text } from '@/components/parts/Part'

interface Props {
  /** It has come into sight. */
  onShow?: () => void
  style?: StyleProp<ViewStyle>
}

const { Tag, Label } = makeParts((tokens, isDark) => ({
  Tag: part(FirstShowView, {
    alignSelf: 'flex-start',
    paddingHorizontal: 6,
    borderRadius: 4,
    backgroundColor: isDark ? tokens['tag-gray-bg'] : '#FDF3E3',
  }),
  Label: text({ fontSize: 11, lineHeight: 18, fontWeight: '500', color: tokens['vip-text'] }),
}))

/** Marks a post that a company has chosen to show. */
export const HandpickedTag = ({ onShow, style }: Props) => (
  <Tag onFirstShow={() => onShow?.()} style={style}>
    <Label>企业精选</Label>
  </Tag>
)
