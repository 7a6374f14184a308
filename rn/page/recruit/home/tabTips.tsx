import { useWindowDimensions } from 'react-native'
import { TooltipBubble } from '@/components/overlay/TooltipBubble'
import { makeParts } from '@/components/parts/makeParts'
import { touchable } from '@/components/parts/Part'
import { useHintTurn } from '@/core/page/useHintTurn'

interface Props {
  tips: string
  onClose: () => void
  onPress?: () => void
}

const { Place } = makeParts(() => ({
  Place: touchable({ position: 'absolute', zIndex: 20 }, { corner: { top: 2, right: 15, width: 240 } }),
}))

/** Points at the menu of the host above the tab. */
export function MenuTip({ tips, onClose, onPress }: Props) {
  if (!useHintTurn(true)) return null
  return (
    <Place corner accessibilityRole="none" disabled={!onPress} onPress={onPress}>
      <TooltipBubble tips={tips} width={240} targetWidth={26} position="topRight" onClose={onClose} />
    </Place>
  )
}

interface LatestProps extends Props {
  /** How far from the left edge the middle of the tab is. */
  middle: number
}

/** The free room at the top of the row of tabs: the arrow reaches down to the word. */
const aboveTab = 10

/** Points at the talents who have moved lately. */
export function LatestTabTip({ tips, middle, onClose }: LatestProps) {
  const width = useWindowDimensions().width * 0.83
  return (
    <Place accessibilityRole="none" disabled style={{ bottom: '100%', left: 0, width, marginBottom: -aboveTab }}>
      <TooltipBubble
        tips={tips || '你可以在这里查看最近有求职意向的人才'}
        width={width}
        targetWidth={2 * middle}
        position="bottomLeft"
        onClose={onClose}
      />
    </Place>
  )
}
