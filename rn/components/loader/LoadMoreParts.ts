import { loadMoreLook } from '@/components/loader/loadMoreLook'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

/** For callers who name it: one centred line after the last row of a list. `FooterLoader` is the usual one. */
export const LoadMoreParts = makeParts(() => ({
  LoadMoreContent: view(loadMoreLook.content),
  LoadMoreText: text(loadMoreLook.text),
}))
