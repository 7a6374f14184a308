/*
 * Supplies the parts for two kinds of block. ModuleBlock sets no height and grows with its
 * content, whereas Container is a row of 52 that pushes its children to both ends. HighlightText
 * sets no font size, so inside another text it takes the size of that one.
 */
import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import {
  NETWORK_V6_MODULE_MARGIN_LEFT,
  NETWORK_V6_MODULE_MARGIN_RIGHT,
  NETWORK_V7_MODULE_GAP,
} from '@/page/network/module/moduleLayout'

/**
 * Both kinds of block spread this, so a change here moves them together and their edges stay in
 * line.
 */
const block = {
  marginLeft: NETWORK_V6_MODULE_MARGIN_LEFT,
  marginRight: NETWORK_V6_MODULE_MARGIN_RIGHT,
  marginBottom: NETWORK_V7_MODULE_GAP,
  borderRadius: 8,
}

/** The blocks of the newest network tab: with a content of their own, or as a bar of one line. */
export const V7ModuleParts = makeParts((tokens, isDark) => ({
  ModuleBlock: view({ ...block, backgroundColor: tokens['bg-card'] }),

  Container: view({
    ...block,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 52,
    paddingHorizontal: 16,
    backgroundColor: tokens['bg-card'],
  }),
  TitleWrap: view({ flexDirection: 'row', flexShrink: 1 }),
  Title: text({ fontSize: 14, fontWeight: '600', color: tokens['common-primary'] }),
  TitleText: text({ fontSize: 14, fontWeight: '400', color: tokens['common-primary'] }),
  HighlightText: text({ fontWeight: '600', color: tokens['common-blue'] }),
  ActionContainer: view({ flexDirection: 'row', alignItems: 'center' }),
  ActionText: text({ fontSize: 12, color: isDark ? tokens['common-blue'] : '#1963FF' }),
  ArrowIcon: image({ width: 12, height: 12, marginLeft: 2 }),
}))
