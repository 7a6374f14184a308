import { loadMoreLook } from '@/components/loader/loadMoreLook'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

/** One centred line after the last row of a list. */
export const LoadMoreParts = makeParts(() => ({
  LoadMoreContent: view(loadMoreLook.content),
  LoadMoreText: text(loadMoreLook.text),
}))
