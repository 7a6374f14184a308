/*
 * Lays out offers in two ways: a plain row whose items share the width equally, and a scrolled row
 * whose items have fixed widths.
 */
import { Dimensions } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { scrollRow, touchable, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'

/**
 * Worked out once, when the module loads. A window 375 wide takes 186, one of 376 takes 198; both
 * are below the usual 208.
 */
const slimWidth = scaleSize(Dimensions.get('window').width <= 375 ? 186 : 198)

/** Offers side by side: few of them share the width, more are scrolled. */
export const OfferListStyles = makeParts(() => ({
  OfferListNoSwiperContainer: view({
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingTop: scaleSize(24),
    paddingHorizontal: scaleSize(24),
  }),
  OfferListItemNoSwiper: touchable({ flex: 1, marginRight: scaleSize(20) }, { is_last: { marginRight: 0 } }),
  OfferListUseSwiperContainer: scrollRow({ flexGrow: 0, paddingHorizontal: scaleSize(24) }),
  OfferItemSwiper: touchable(
    { width: scaleSize(208), marginRight: scaleSize(18) },
    { is_slim_item: { width: slimWidth } },
  ),
}))
