/*
 * Draws a bold line and a plain one in the common row, kept narrow, with a limit of lines for each
 * from the fields.
 */
import PromoteCardStyles from '@/page/ad/slot/PromoteCardStyles'
import { ARROW } from '@/page/ad/slot/PromoteResourceCard'
import type { SlotCardProps } from '@/page/ad/slot/SlotCardProps'
import { SlotRow } from '@/page/ad/slot/SlotRow'

const { Line1, Line2 } = PromoteCardStyles

/** Two texts, each with as many lines as the server allows. */
export default function TwoLineResourceCard({ resourceData: { bizData } }: SlotCardProps) {
  if (!bizData) return null
  // Both limits go through `|| 1` below, because React Native reads 0 as no limit: 2 gives two
  // lines, while 0 or a missing value gives one.
  const { icon, line1, line2, line1_number_lines, line2_number_lines } = bizData
  return (
    <SlotRow icon={icon} arrow={ARROW} narrow>
      <Line1 bold numberOfLines={line1_number_lines || 1}>
        {line1}
      </Line1>
      <Line2 numberOfLines={line2_number_lines || 1}>{line2}</Line2>
    </SlotRow>
  )
}
