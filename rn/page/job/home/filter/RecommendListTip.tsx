import { Dimensions, type StyleProp, type ViewStyle } from 'react-native'
import { TooltipBubble } from '@/components/overlay/TooltipBubble'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { usePageContext } from '@/core/page/PageContext'
import { compareVersionV6 } from '@/core/variables/uiVersion'

interface Props {
  text: string
  /** With it, there is a mark to close the tip. */
  onClose?: () => void
  style?: StyleProp<ViewStyle>
}

const { Place } = makeParts(() => ({
  Place: view(
    { position: 'absolute', top: 72, right: 0, zIndex: 10, alignItems: 'flex-end', height: 50 },
    { v6: { right: 20 }, narrow: { height: 62 } },
  ),
}))

/** As wide as its text, which may take two lines on narrow screens. */
function getTipWidth(text: string, hasClose: boolean, windowWidth = Dimensions.get('window').width) {
  return Math.min(14 * text.length + 24 + (hasClose ? 20 : 0), 0.83 * windowWidth)
}

/** A word about the list of jobs. What lies under it can be tapped. */
export function RecommendListTip({ text, onClose, style }: Props) {
  const isV6 = compareVersionV6(usePageContext().auth_info.version)
  const isNarrow = Dimensions.get('window').width < 390
  return (
    <Place v6={isV6} narrow={isNarrow} pointerEvents={onClose ? 'box-none' : 'none'} style={style}>
      <TooltipBubble
        tips={text}
        width={getTipWidth(text, Boolean(onClose))}
        targetWidth={64}
        position="bottomLeft"
        onClose={onClose}
      />
    </Place>
  )
}
