/*
 * Picks the one footer that stands below the comments. The order of the cases is the rule here:
 * loading hides an older failure, a failure hides that there is more, and the words about an empty
 * list come last.
 */
import { observer } from 'mobx-react-lite'
import { FooterLoader } from '@/components/loader/FooterLoader'
import { FilteredNote, NoComments } from '@/page/content/comment/row/parts/NoComments'
import type { DetailCommentStore } from '@/page/content/comment/store/DetailCommentStore'

interface Props {
  detailStore: { headerLoaderStatus: string }
  commentStore: DetailCommentStore
  onRetry: () => void
  /** Asks for the next page. */
  fetchMore: () => void
  /** Begins a comment. */
  onWrite: () => void
}

const foldedEnds = { init: 'idle', success: 'idle', fetching: 'loading', error: 'error' } as const

/** What follows the last comment that is loaded. */
export const CommentsEnd = observer(function CommentsEnd(props: Props) {
  const { detailStore, commentStore, onRetry, fetchMore, onWrite } = props
  const { commentLoaderStatus: status, commentList, more, isAmbiguity, hasFoldComment } = commentStore
  const { foldExpanded, foldedRemain, foldedLoadMoreStatus: folded } = commentStore
  if (status === 'fetching') return <FooterLoader status="loading" />
  // The post above may still be the copy that the page was opened with.
  const hasFailed = status === 'error' || detailStore.headerLoaderStatus === 'error'
  if (hasFailed) return <FooterLoader status="error" onErrorClick={onRetry} />
  // The list itself asks for the next page when its end comes near, so nothing here needs a press.
  if (more) return <FooterLoader status="idle" />
  // Folded comments have pages of their own, reached once the open ones are all loaded. A failed
  // page is asked for again with `fetchMore`, not `onRetry`.
  if (foldExpanded && foldedRemain) return <FooterLoader status={foldedEnds[folded]} onErrorClick={fetchMore} />
  if (isAmbiguity) return <FilteredNote>已过滤部分不当评论</FilteredNote>
  if (commentList.length > 0 || hasFoldComment) return <FooterLoader status="empty" />
  return <NoComments onPress={onWrite} />
})
