/*
 * Supplies two sets of parts for one row of tabs, 44 high within the page and 47 high when it
 * sticks. The title of the sticky set has a line height of 47, equal to its tab, which centres it
 * vertically, and quiet dims it. The hint is an image beside the title in the page, but a dot
 * placed absolutely in the sticky tab, so there it takes no room in the layout.
 */
import { StyleSheet } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'

/**
 * Both rows spread this first and add their own height and ground. Without as const, values such
 * as 'row' would widen to string and no longer fit the style types.
 */
const row = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  width: '100%',
  paddingHorizontal: 16,
} as const

/** The row of tabs above the recommended people: as it lies in the page, and as it sticks to the top. */
export const NetworkV7Styles = makeParts((tokens, isDark) => ({
  tabAllImprove: view({ ...row, height: 44, backgroundColor: tokens['bg-card'] }),
  tabLeft: view({ flexDirection: 'row', justifyContent: 'flex-start' }),
  tabRight: view({ flexGrow: 0, alignItems: 'center', justifyContent: 'center', minWidth: 20 }),
  tabNormalStyleImprove: touchable({
    flexDirection: 'row',
    alignItems: 'flex-end',
    height: 44,
    paddingRight: 33,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
  }),
  V7HintImprove: image({ width: 13, height: 13, marginLeft: 1, marginBottom: 12 }),
  V7TabTitle: text({ fontSize: 14, fontWeight: '400', color: tokens['common-primary'] }),
  seperateLine: view({ width: StyleSheet.hairlineWidth, height: 14, backgroundColor: tokens['common-disabled'] }),

  tabAllStickyUpdate: view({
    ...row,
    height: 47,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: tokens['bg-card'],
  }),
  tabNormalStyleStickyUpdate: touchable({
    justifyContent: 'center',
    height: 47,
    paddingRight: 26,
    overflow: 'hidden',
  }),
  tabImgWrap: view({ alignItems: 'center', justifyContent: 'center', height: '100%' }),
  tabNormalStyleStickyImg: image({ width: 34, height: 18 }),
  V7TabTitleStickyUpdate: text(
    { fontSize: 16, lineHeight: 47, fontWeight: '400', color: tokens['common-primary'] },
    { quiet: { color: isDark ? tokens['common-tertiary'] : '#AFB1BC' } },
  ),
  V7HintStickyUpdate: view({
    position: 'absolute',
    top: 11,
    right: 21,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: isDark ? tokens['common-red'] : '#FF263E',
  }),
}))
