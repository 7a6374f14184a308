import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'

/** A tip on a navy strip, with a white button and a cross. */
export const DarkTipBarStyles = makeParts(() => ({
  FlexRowCenter: view({ flexDirection: 'row', alignItems: 'center' }),
  Wrapper: view({ backgroundColor: '#15203F' }),
  Main: view({
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: scaleSize(20),
    paddingHorizontal: scaleSize(24),
  }),
  Content: view({ flex: 1, marginRight: scaleSize(20) }),
  Title: text({ fontSize: scaleSize(28), lineHeight: scaleSize(40), color: '#fff' }),
  Desc: text({ fontSize: scaleSize(24), lineHeight: scaleSize(34), color: '#FF9D4D' }),
  CloseView: touchable({ padding: scaleSize(12), marginLeft: scaleSize(12) }),
  Close: image({ width: scaleSize(20), height: scaleSize(20) }),
  Btn: touchable({
    paddingHorizontal: scaleSize(24),
    borderRadius: scaleSize(28),
    backgroundColor: '#fff',
  }),
  BtnText: text({ fontSize: scaleSize(24), lineHeight: scaleSize(56), color: '#0052FF' }),
}))
