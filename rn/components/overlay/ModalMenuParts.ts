import { makeParts } from '@/components/parts/makeParts'
import { animatedView, image, text, touchable, view } from '@/components/parts/Part'

/** A menu of lines with icons over a masked screen. */
export const ModalMenuParts = makeParts(tokens => ({
  Con: view({}),
  Mask: animatedView({ position: 'absolute', inset: 0, zIndex: 1, backgroundColor: 'rgba(51, 51, 51, 0.6)' }),
  ModalCon: animatedView({ position: 'absolute', zIndex: 2 }),
  ModalInnerCon: view({ paddingLeft: 8, paddingRight: 28, borderRadius: 12, backgroundColor: tokens['bg-card'] }),
  ItemWrap: touchable({ flexDirection: 'row', alignItems: 'center' }),
  Item: text({ fontSize: 16, lineHeight: 48, fontWeight: 'bold', color: tokens['common-primary'] }),
  ItemIcon: image({ width: 16, height: 16, marginHorizontal: 16 }),
  Separator: view({ height: 1, marginLeft: 48, backgroundColor: tokens['common-border'] }),
  Icon: image({ width: 36, height: 36 }),
}))
