import { makeParts } from '@/components/parts/makeParts'
import { image, scrollView, text, view } from '@/components/parts/Part'

/** For callers who name it: an empty page that is white all over. `BlockLoader` is the usual one. */
export const PageEmptyParts = makeParts(tokens => ({
  PageWrap: view({ flex: 1, backgroundColor: tokens['bg-card'] }),
  ContentWrapper: scrollView({ flex: 1 }),
  Empty: view({ marginTop: 180, alignItems: 'center' }),
  EmptyImg: image({ width: 192, height: 80, marginBottom: 36 }),
  EmptyText: text({ fontSize: 14, color: '#999999' }),
}))
