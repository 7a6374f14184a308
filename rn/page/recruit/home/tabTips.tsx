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
  /** Where the tab stands that it points at. */
  index: number
  tabWidth: number
}

/** Points at the talents who have moved lately. */
export function LatestTabTip({ tips, index, tabWidth, onClose }: LatestProps) {
  const width = useWindowDimensions().width * 0.83
  return (
    <Place accessibilityRole="none" disabled style={{ bottom: '100%', left: 0, width }}>
      <TooltipBubble
        tips={tips || '你可以在这里查看最近有求职意向的人才'}
        width={width}
        targetWidth={tabWidth * (2 * index + 1)}
        position="bottomLeft"
        onClose={onClose}
      />
    </Place>
  )
}
