import { loadMoreLook } from '@/components/loader/loadMoreLook'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { calcPaddingBottom } from '@/components/scale/design750'

/**
 * For callers who name it: the line at the end of a page, above the free room there, and what stands in the place of
 * the page's first rows. `FooterLoader` is the usual one.
 */
export const LoadMorePageParts = makeParts(tokens => ({
  LoadMoreContainer: view({
    ...loadMoreLook.content,
    height: loadMoreLook.content.height + calcPaddingBottom(),
    paddingBottom: calcPaddingBottom(),
    backgroundColor: tokens['bg-page'],
  }),
  LoadMoreText: text(loadMoreLook.text),
  LoadingWrap: view({ flex: 1, padding: 100 }),
  LoadingText: text({ ...loadMoreLook.text, textAlign: 'center' }),
}))
