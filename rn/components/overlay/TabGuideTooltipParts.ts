import { Dimensions } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { ifIphoneX } from '@/core/device/screen'

// The second of the home screen's five tabs.
const tabWidth = 0.2 * Dimensions.get('window').width

/** Darkens the screen but for one tab, and tells what is new there. */
export const TabGuideTooltipParts = makeParts(() => ({
  ModalOverlay: touchable({
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
  }),
  TooltipWrapper: view({
    position: 'absolute',
    bottom: 82,
    left: 42,
    alignItems: 'center',
    justifyContent: 'center',
    width: '100%',
  }),
  BubbleImage: image({ width: 270, height: 93 }),
  TabHighlight: view({
    position: 'absolute',
    bottom: 0,
    left: tabWidth,
    alignItems: 'center',
    justifyContent: 'center',
    width: tabWidth,
    height: 49 + ifIphoneX(34, 0),
    paddingBottom: ifIphoneX(20, 30),
  }),
  TabHighlightImage: image({ width: 65, height: 55 }),
  KnowButton: touchable({
    position: 'absolute',
    bottom: 200,
    alignItems: 'center',
    justifyContent: 'center',
    height: 40,
    paddingHorizontal: 58,
    borderWidth: 2,
    borderColor: 'rgba(255, 255, 255, 0.6)',
    borderRadius: 20,
    backgroundColor: 'rgba(255, 255, 255, 0.2)',
  }),
  KnowButtonText: text({ fontSize: 14, fontWeight: '500', color: '#ffffff' }),
}))
