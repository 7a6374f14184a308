import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'

/** A pale card that leads on. What follows it begins under its lower edge. */
export const EntryRowCardStyles = makeParts(() => ({
  Container: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: scaleSize(86),
    marginHorizontal: scaleSize(40),
    marginBottom: scaleSize(-16),
    paddingHorizontal: scaleSize(20),
    borderRadius: scaleSize(12),
    zIndex: 1,
    backgroundColor: '#f6f7fc',
  }),
  LeftContent: view({ flex: 1, flexDirection: 'row', alignItems: 'center' }),
  CardIcon: image({ width: scaleSize(58), height: scaleSize(56), marginRight: scaleSize(12) }),
  DescText: text({ flexShrink: 1, fontSize: scaleSize(26), fontWeight: 'normal', color: '#383a4c' }),
  ArrowIcon: image({ width: scaleSize(24), height: scaleSize(24), marginLeft: scaleSize(12) }),
}))
