/*
 * Builds the parts for title rows, content rows and the red dot by giving makeParts a function of
 * the theme's tokens and isDark. The V6 parts take their paddings from moduleLayout, while the
 * plain ones have 16 written in. The dot and the content row's top border use a token in the dark
 * theme and a fixed colour in the light one, so a changed token leaves their light look as it was.
 */
import { StyleSheet } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import {
  NETWORK_V6_MODULE_PADDING_BOTTOM,
  NETWORK_V6_MODULE_PADDING_LEFT,
  NETWORK_V6_MODULE_PADDING_RIGHT,
  NETWORK_V6_MODULE_PADDING_TOP,
} from '@/page/network/module/moduleLayout'

/**
 * Spread into titleWrapperV6, contentWrapperV6 and recommendView, so that their contents line up
 * at the same left and right edges.
 */
const sides = { paddingLeft: NETWORK_V6_MODULE_PADDING_LEFT, paddingRight: NETWORK_V6_MODULE_PADDING_RIGHT }

/** What the blocks of the older network tab are made of. */
export const styles = makeParts((tokens, isDark) => ({
  updateWrapper: view({ borderRadius: 8 }),
  titleWrapper: view({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 49,
    paddingHorizontal: 16,
  }),
  titleWrapperV6: view({
    ...sides,
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    height: 47,
    paddingTop: NETWORK_V6_MODULE_PADDING_TOP,
  }),
  titleLeft: view({ flexDirection: 'row', alignItems: 'center' }),
  titleText: text({ fontSize: 15, fontWeight: '500', color: tokens['common-primary'] }),
  titleRight: view({ justifyContent: 'center' }),
  titleRightV6: view({ justifyContent: 'center', height: 20 }),
  titleIcon: image({ width: 5, height: 7 }),
  redDot: view({
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: isDark ? tokens['common-red'] : '#FF4D3C',
  }),
  contentWrapper: view({
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: 16,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: isDark ? tokens['common-border'] : '#EEEEEE',
  }),
  contentWrapperV6: view({ ...sides, flexDirection: 'row', alignItems: 'flex-end' }),
  recommendView: view({ ...sides, marginBottom: NETWORK_V6_MODULE_PADDING_BOTTOM }),
  feedsWrap: view({}),
}))
