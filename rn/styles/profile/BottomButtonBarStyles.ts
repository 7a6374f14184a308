import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { calcPaddingBottom, scaleSize } from '@/components/scale/design750'
import { color } from '@/components/theme/palette'

/** A bar at the bottom of the page with its one button. */
export const BottomButtonBarStyles = makeParts(() => ({
  Main: view({
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: 'center',
    paddingTop: 8,
    paddingBottom: calcPaddingBottom(),
    backgroundColor: color.gray_000,
  }),
  Btn: touchable({
    alignItems: 'center',
    justifyContent: 'center',
    width: scaleSize(560),
    height: scaleSize(88),
    borderRadius: scaleSize(44),
    backgroundColor: '#1963ff',
  }),
  BtnText: text({ fontSize: scaleSize(28), fontWeight: '600', color: color.gray_000 }),
}))
