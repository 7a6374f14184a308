import { loadMoreLook } from '@/components/loader/loadMoreLook'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'

/**
 * For callers who name it: the line after the last row, and one that offers a newer version of the app. `FooterLoader`
 * is the usual one.
 */
export const LoadMoreUpdateParts = makeParts(tokens => ({
  LoadMoreContent: view(loadMoreLook.content),
  LoadMoreText: text({ ...loadMoreLook.text, marginRight: scaleSize(10), fontSize: scaleSize(28) }),
  UpdateText: text({
    marginRight: scaleSize(10),
    marginBottom: scaleSize(24),
    fontSize: scaleSize(24),
    color: tokens['common-blue'],
  }),
}))
