/*
 * Chooses the footer of the comments from the two loading states of the store, the number of rows
 * and the flags more and isAmbiguity.
 */
import { observer } from 'mobx-react-lite'
import { FooterLoader } from '@/components/loader/FooterLoader'
import { BlockLoader } from '@/components/page/BlockLoader'
import { FilteredNote, NoComments } from '@/page/content/comment/row/parts/NoComments'
import type { Level1Store } from '@/page/content/comment/store/Level1Store'

interface Props {
  lv1Store: Level1Store
  onRetry: () => void
  /** Begins a comment. */
  onWrite: () => void
}

/** What follows the last comment that is loaded. */
export const Level1End = observer(function Level1End({ lv1Store, onRetry, onWrite }: Props) {
  const { loaderStatus, loadMoreStatus, loaderErrorMsg, commentList, more, isAmbiguity, loadMoreComments } = lv1Store
  if (loaderStatus === 'success' && loadMoreStatus !== 'loading') {
    // Tested before the empty list, so a list without rows but with isAmbiguity set shows this
    // note and not NoComments.
    if (!more && isAmbiguity) return <FilteredNote>已过滤部分不当评论</FilteredNote>
    if (loadMoreStatus === 'empty' && commentList.length === 0) return <NoComments onPress={onWrite} />
  }
  // With rows on screen a retry repeats loadMoreComments alone; without them the loader below
  // calls onRetry.
  if (commentList.length > 0) return <FooterLoader status={loadMoreStatus} onErrorClick={loadMoreComments} />
  return <BlockLoader status={loadMoreStatus} loaderErrorTitle={loaderErrorMsg} onErrorClick={onRetry} />
})
