import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import { vwv } from '@/components/scale/design750'
import { color } from '@/components/theme/palette'

/** What happened when: each entry with a dot at its left. */
export const TimelineListStyles = makeParts(() => ({
  Container: view({ paddingTop: vwv(19), paddingBottom: vwv(26), paddingLeft: vwv(40) }),
  ItemView: view({ position: 'relative', marginBottom: vwv(21) }, { last: { marginBottom: 0 } }),
  ItemTime: text({ marginBottom: vwv(1), fontSize: vwv(24), lineHeight: vwv(34), color: color.gray_600 }),
  ItemText: text({ flexShrink: 1, fontSize: vwv(32), lineHeight: vwv(45), color: color.gray_900 }),
  DotIcon: image({ position: 'absolute', top: vwv(10), left: vwv(-35), width: vwv(14), height: vwv(14) }),
  ArrowIcon: image({
    alignSelf: 'flex-end',
    width: vwv(24),
    height: vwv(24),
    marginBottom: vwv(6),
    marginLeft: vwv(8),
  }),
}))
