import { makeParts } from '@/components/parts/makeParts'
import { image, scrollView, text, view } from '@/components/parts/Part'

/** An empty page that is white all over. */
export const PageEmptyParts = makeParts(tokens => ({
  PageWrap: view({ flex: 1, backgroundColor: tokens['bg-card'] }),
  ContentWrapper: scrollView({ flex: 1 }),
  Empty: view({ marginTop: 180, alignItems: 'center' }),
  EmptyImg: image({ width: 192, height: 80, marginBottom: 36 }),
  EmptyText: text({ fontSize: 14, color: '#999999' }),
}))
