import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'

/** A tip on a cream ground, with a golden button. */
export const TipRowStyles = makeParts(() => ({
  TouchableMain: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 10,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: '#fcf6ed',
  }),
  Left: view({ flex: 1, flexDirection: 'row', alignItems: 'center', marginRight: 12 }),
  Icon: image({ width: 18, height: 18, marginRight: 8 }),
  Desc: text({ flexShrink: 1, fontSize: 13, lineHeight: 18, color: '#ad6500' }),
  Btn: view({ paddingHorizontal: 12, borderRadius: 14, backgroundColor: '#edcd9f' }),
  BtnText: text({ fontSize: 12, lineHeight: 28, fontWeight: '600', color: '#573300' }),
}))
