/*
 * Draws the entry to the hot posts in theme colours. Icon and texts may come from `bizData`, and
 * each has a fallback of its own, so an empty `bizData` object still gives a complete card.
 */
import { StyleSheet } from 'react-native'
import { useTheme } from '@/components/theme/useTheme'
import { getResourceUri } from '@/core/share/getResourceUri'
import PromoteCardStyles from '@/page/ad/slot/PromoteCardStyles'
import { ARROW } from '@/page/ad/slot/PromoteResourceCard'
import type { SlotCardProps } from '@/page/ad/slot/SlotCardProps'
import { SlotRow } from '@/page/ad/slot/SlotRow'
import hot from '@/resource/slot/hot.png'

const hotIcon = getResourceUri({ url: hot })
const { Line1, Line2 } = PromoteCardStyles

/** The way to the list of hot posts. */
export default function HotPostsResourceCard({ resourceData: { bizData } }: SlotCardProps) {
  const { tokens } = useTheme()
  // Missing `bizData` draws nothing, unlike an empty object. The check follows the hook, which
  // must not be skipped on some drawings.
  if (!bizData) return null
  // The fallbacks use `||`, so an empty string is replaced as well. With `line1` sent and `line2`
  // empty, the sent title stands above the default second line.
  const { icon, line1, line2 } = bizData
  return (
    <SlotRow
      icon={icon || hotIcon}
      arrow={ARROW}
      arrowTint={tokens['common-tertiary']}
      followsTheme
      style={{
        borderWidth: StyleSheet.hairlineWidth,
        borderColor: tokens['common-border'],
        backgroundColor: tokens['common-blue-bg'],
      }}
    >
      <Line1 bold numberOfLines={1} style={{ color: tokens['common-primary'] }}>
        {line1 || '每天来热榜，看职场人都在关心的事'}
      </Line1>
      <Line2 numberOfLines={1} style={{ color: tokens['common-secondary'] }}>
        {line2 || '查看完整榜单'}
      </Line2>
    </SlotRow>
  )
}
