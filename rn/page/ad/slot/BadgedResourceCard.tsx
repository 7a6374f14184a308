/*
 * Draws a slot card with a name, a badge behind it and an optional second line. The texts and the
 * icon come from `bizData`, while the badge and the arrow are bundled pictures. `SlotRow` lays out
 * the icon and the arrow around them.
 */
import { makeParts } from '@/components/parts/makeParts'
import { image, view } from '@/components/parts/Part'
import { getResourceUri } from '@/core/share/getResourceUri'
import PromoteCardStyles from '@/page/ad/slot/PromoteCardStyles'
import type { SlotCardProps } from '@/page/ad/slot/SlotCardProps'
import { SlotRow } from '@/page/ad/slot/SlotRow'
import badge from '@/resource/slot/badge.png'
import blueArrow from '@/resource/slot/blueArrow.png'

const arrow = getResourceUri({ url: blueArrow })
const { Line1, Line2 } = PromoteCardStyles
const { Name, Badge } = makeParts(() => ({
  Name: view({ flexDirection: 'row', alignItems: 'center', gap: 4, maxWidth: '100%' }),
  Badge: image({ width: 14, height: 14 }),
}))

/** A company that is known to be what it says. */
export default function BadgedResourceCard({ resourceData: { bizData } }: SlotCardProps) {
  // Without an icon nothing is drawn, even when both lines are there.
  if (!bizData?.icon) return null
  const { icon, line1, line2 } = bizData
  return (
    <SlotRow icon={icon} arrow={arrow} narrow>
      <Name>
        <Line1 bold numberOfLines={1} style={shrinking}>
          {line1}
        </Line1>
        <Badge source={badge} />
      </Name>
      {line2 ? <Line2 numberOfLines={1}>{line2}</Line2> : null}
    </SlotRow>
  )
}

/**
 * The name gives way when it is too long, so the badge beside it stays within the row.
 */
const shrinking = { flexShrink: 1 }
