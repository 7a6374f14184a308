/*
 * Chooses what stands below the answers from the loading states of the store, the number of rows
 * and the flags more and isAmbiguity.
 */
import { observer } from 'mobx-react-lite'
import { FooterLoader } from '@/components/loader/FooterLoader'
import { FilteredNote, NoComments } from '@/page/content/comment/row/parts/NoComments'
import type { CommentLv2Store } from '@/page/content/comment/store/CommentLv2Store'

interface Props {
  lv2Store: CommentLv2Store
  /** Begins an answer. */
  onWrite: () => void
}

/** What follows the last answer that is loaded. */
export const Level2End = observer(function Level2End({ lv2Store, onWrite }: Props) {
  const { loaderStatus, loadMoreStatus, commentList, more, isAmbiguity, loadMoreComments } = lv2Store
  // Here the empty list is tested first, the other way round than in Level1End, so it wins over
  // the note on filtered answers.
  if (loaderStatus === 'success' && commentList.length === 0) return <NoComments onPress={onWrite} />
  if (!more && isAmbiguity) return <FilteredNote>已过滤部分不当评论</FilteredNote>
  return <FooterLoader status={loadMoreStatus} onErrorClick={loadMoreComments} />
})
