import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'

/**
 * For callers who name it: loading and its outcome, as a row at the end of a list or as a block in its place.
 * `BlockLoader` is the usual one.
 */
export const LoaderParts = makeParts((tokens, isDark) => ({
  Container: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'center', height: 60, flexShrink: 0 }),
  BlockView: view({ alignItems: 'center', justifyContent: 'center', height: 190 }),
  BlockText: text({ fontSize: 13, color: tokens['common-secondary'] }),
  BlockImage: image({ width: 150, height: 150 }),
  FinishedText: text({ fontSize: 14, color: '#7884A0' }),
  LoadingText: text({ marginLeft: 4, fontSize: 14, color: isDark ? tokens['common-tertiary'] : '#B1B6C1' }),
  LoadErrorText: text({ fontSize: 14, color: tokens['common-link'] }),
}))
