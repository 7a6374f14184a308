/*
 * Draws the card of a company's circle from `bizData` inside a `SlotRow`. The theme supplies the
 * text colours, and it also decides whether the colour sent with the data is used.
 */
import { StyleSheet } from 'react-native'
import { useTheme } from '@/components/theme/useTheme'
import PromoteCardStyles from '@/page/ad/slot/PromoteCardStyles'
import { ARROW } from '@/page/ad/slot/PromoteResourceCard'
import type { SlotCardProps } from '@/page/ad/slot/SlotCardProps'
import { SlotRow } from '@/page/ad/slot/SlotRow'

const { Line1, Line2 } = PromoteCardStyles

/** The circle of a company. Its own colour is made for light pages. */
export default function CompanyCircleResourceCard({ resourceData: { bizData } }: SlotCardProps) {
  const { tokens, isDark } = useTheme()
  // This return has to stay below `useTheme`, since hooks must run in the same order on each
  // drawing.
  if (!bizData) return null
  // A light page with `bg_color` gets that colour and no border. Without it the ground is
  // transparent and a hairline marks the edge. A dark page takes its own colour and the hairline,
  // whatever was sent.
  const { icon, circle_name, description, bg_color } = bizData
  return (
    <SlotRow
      icon={icon}
      arrow={ARROW}
      followsTheme
      narrow
      style={{
        borderWidth: isDark || !bg_color ? StyleSheet.hairlineWidth : 0,
        borderColor: tokens['common-border'],
        backgroundColor: isDark ? tokens['bg-page'] : bg_color || 'transparent',
      }}
    >
      <Line1 bold style={{ color: tokens['common-primary'] }}>
        {circle_name}
      </Line1>
      <Line2 numberOfLines={1} style={{ color: tokens['common-secondary'] }}>
        {description}
      </Line2>
    </SlotRow>
  )
}
