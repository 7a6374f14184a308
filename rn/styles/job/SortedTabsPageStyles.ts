import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { calcBarHeight, scaleSize } from '@/components/scale/design750'

/** A page with tabs and a choice of order, under a picture. */
export const SortedTabsPageStyles = makeParts(tokens => ({
  PageWrap: view({ position: 'relative', flex: 1, backgroundColor: tokens['bg-page'] }),
  PageBG: view({ position: 'relative', height: calcBarHeight() + 56, backgroundColor: tokens['bg-page'] }),
  bgImg: image({ position: 'absolute', top: 0, left: 0, right: 0, height: scaleSize(420) }),
  Card: view({ paddingHorizontal: scaleSize(24) }),
  ContentWrap: view({}),
  TabWrap: view({
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingTop: 14,
    paddingBottom: 8,
    paddingLeft: 16,
  }),
  TabContent: view({ flex: 1 }),
  OrderOptions: touchable({ flexDirection: 'row', alignItems: 'center', height: 30, paddingHorizontal: scaleSize(30) }),
  FilterText: text({ fontSize: 12, color: tokens['common-primary'] }),
}))
