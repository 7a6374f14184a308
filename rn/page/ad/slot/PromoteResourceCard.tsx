/*
 * Draws a promotion as a logo and two plain lines in the common row, and also owns the arrow
 * address that other cards import from here.
 */
import { getResourceUri } from '@/core/share/getResourceUri'
import PromoteCardStyles from '@/page/ad/slot/PromoteCardStyles'
import type { SlotCardProps } from '@/page/ad/slot/SlotCardProps'
import { SlotRow } from '@/page/ad/slot/SlotRow'
import arrow from '@/resource/slot/arrow.png'

/** The address of the arrow that most slots have. */
export const ARROW = getResourceUri({ url: arrow })

const { Line1, Line2 } = PromoteCardStyles

export default function PromoteResourceCard({ resourceData: { bizData } }: SlotCardProps) {
  // Only missing fields draw nothing. An empty record passes this check and gives a row with its
  // arrow and two empty lines.
  if (!bizData) return null
  const { icon, line1, line2 } = bizData
  return (
    <SlotRow icon={icon} arrow={ARROW}>
      <Line1>{line1}</Line1>
      <Line2>{line2}</Line2>
    </SlotRow>
  )
}
