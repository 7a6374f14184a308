/*
 * Shows a cup with a rank beside it and opens the target when pressed. The page's react_id goes
 * along with the target to the throttled opener.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, part, text, view } from '@/components/parts/Part'
import { TapBox } from '@/components/touch/TapBox'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import cup from '@/resource/fragment/cup.png'
import onward from '@/resource/fragment/onward.png'

interface Props {
  /**
   * A rank that is missing, 0 or an empty string hides the tag. A missing target only takes away
   * the press, and the arrow stays.
   */
  data?: { rank?: number | string; target?: string } | null
  style?: StyleProp<ViewStyle>
}

/**
 * Tag aligns its children at the bottom, and the margin of 3 lifts the text slightly off the foot
 * of the cup.
 */
const { Tag, Cup, Title, Place, Onward } = makeParts(() => ({
  Tag: part(TapBox, { flexDirection: 'row', alignItems: 'flex-end' }),
  Cup: image({ width: 40, height: 30, marginRight: 2 }),
  Title: view({ flexDirection: 'row', alignItems: 'center', marginBottom: 3 }),
  Place: text({ fontSize: 14, lineHeight: 15, fontWeight: 'bold', textAlignVertical: 'center', color: '#FF9231' }),
  Onward: image({ width: 5, height: 8, marginLeft: 4, marginBottom: 1 }),
}))

/** A place in a ranking, and the way there. */
export function RankNoTag({ data, style }: Props) {
  // This hook has to run before the early return below, so that the order of hooks stays the same
  // when data arrives later.
  const { react_id } = usePageContext()
  if (!data?.rank) return null
  const { rank, target } = data
  const open = target ? () => openSchemaThrottle(react_id, target) : undefined
  return (
    <Tag accessibilityRole="link" activeOpacity={1} onPress={open} style={style}>
      <Cup source={cup} resizeMode="contain" />
      <Title>
        <Place>{`No. ${rank}`}</Place>
        <Onward source={onward} resizeMode="contain" />
      </Title>
    </Tag>
  )
}

export default RankNoTag
