/*
 * Draws the card of a general circle from `bizData` inside a `SlotRow`. Its look does not depend
 * on the theme: it has either the colour that was sent or a fixed frame.
 */
import { StyleSheet } from 'react-native'
import PromoteCardStyles from '@/page/ad/slot/PromoteCardStyles'
import { ARROW } from '@/page/ad/slot/PromoteResourceCard'
import type { SlotCardProps } from '@/page/ad/slot/SlotCardProps'
import { SlotRow } from '@/page/ad/slot/SlotRow'

const { Line1, Line2 } = PromoteCardStyles

/** A circle for everybody of a trade. */
export default function GeneralCircleResourceCard({ resourceData: { bizData } }: SlotCardProps) {
  if (!bizData) return null
  // An empty `bg_color` counts as missing and leads to the frame. The name is bold when it stands
  // alone; with a description below it, it is not.
  const { icon, circle_name, description, bg_color } = bizData
  return (
    <SlotRow icon={icon} arrow={ARROW} narrow style={bg_color ? { backgroundColor: bg_color } : styles.framed}>
      <Line1 bold={!description}>{circle_name}</Line1>
      {description ? <Line2 numberOfLines={1}>{description}</Line2> : null}
    </SlotRow>
  )
}

const styles = StyleSheet.create({
  framed: {
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: 'rgba(209, 211, 222, 0.7)',
    backgroundColor: 'transparent',
  },
})
