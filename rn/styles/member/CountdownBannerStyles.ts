import { covering } from '@/components/image/covering'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import { vwv } from '@/components/scale/design750'

/** The same in one white line on a picture. */
export const CountdownBannerStyles = makeParts(() => ({
  Main: view({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    width: vwv(348),
    height: vwv(54),
  }),
  BG: image(covering),
  Title: text({ fontSize: vwv(24), color: '#fff' }),
  PostTitle: text({ fontSize: vwv(24), color: '#fff' }),
  TimeItem: text({ width: vwv(28), fontSize: vwv(24), textAlign: 'center', color: '#fff' }),
  TimeItemDivider: text({ width: vwv(10), fontSize: vwv(24), textAlign: 'center', color: '#fff' }),
}))
