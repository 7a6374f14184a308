import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import { vwv } from '@/components/scale/design750'
import { color } from '@/components/theme/palette'

/** What stands around a timeline: its title, and the way to older entries. */
export const TimelineSectionStyles = makeParts(() => ({
  TimelineContainer: view({ marginHorizontal: vwv(32) }),
  TitleContainer: view({ flexDirection: 'row', alignItems: 'center' }),
  TitleIcon: image({ width: vwv(24), height: vwv(24), marginRight: vwv(16) }),
  TitleText: text({ flexShrink: 1, fontSize: vwv(28), color: color.gray_900 }),
  BottomMore: view({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    width: '100%',
    height: 44,
  }),
  MoreText: text({ fontSize: 13, color: color.gray_700 }),
}))
