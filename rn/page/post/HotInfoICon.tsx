/*
 * Draws a small chip with the text of a hot-type card, in the card's colour on a faint ground of
 * the same colour. A card without text draws nothing.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { onDark } from '@/components/theme/onDark'
import { useTheme } from '@/components/theme/useTheme'
import { colorUtil } from '@/core/util/colorUtil'
import type { HotTypeCard } from '@/page/record/feed/PostBlock'

interface Props {
  hot_type_card?: HotTypeCard | null
  style?: StyleProp<ViewStyle>
}

const { Chip, Label } = makeParts(() => ({
  Chip: view({ minHeight: 14, maxWidth: 106, marginTop: 7, paddingHorizontal: 2, borderRadius: 3, overflow: 'hidden' }),
  Label: text({ fontFamily: 'PingFangSC-Regular', fontSize: 10, lineHeight: 14 }),
}))

/** What makes an entry of a hot list hot. */
export function HotInfoICon({ hot_type_card, style }: Props) {
  const { isDark } = useTheme()
  if (!hot_type_card?.text) return null
  const { text, color: given } = hot_type_card
  // A missing colour stays missing here, so that the separate fallbacks for ground and label still
  // apply.
  const color = given && isDark ? onDark(given) : given
  // The joined channels fill the `rgba()` below: the fallback #0054FF gives rgba(0, 84, 255, 0.1).
  const ground = colorUtil.hexToRgb(color || '#0054FF').join(', ')
  return (
    <Chip style={[{ backgroundColor: `rgba(${ground}, 0.1)` }, style]}>
      <Label numberOfLines={1} style={{ color: color || '#6a9bff' }}>
        {text}
      </Label>
    </Chip>
  )
}
