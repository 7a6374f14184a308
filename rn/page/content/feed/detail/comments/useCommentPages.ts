/*
 * Fetches the first comments when the page mounts and hands out fetchMore for the rest. While
 * commentStore.more holds, fetchMore asks for ordinary comments, and after that for folded ones,
 * if they are expanded and some remain. The effect that starts the first fetch also subscribes to
 * changes made elsewhere.
 */
import { useCallback, useEffect } from 'react'
import { linkFields } from '@/core/config/routeFields'
import { hearAll } from '@/core/events/broadcastOf'
import { usePageContext } from '@/core/page/PageContext'
import type { DetailCommentingStore } from '@/page/content/comment/store/DetailCommentingStore'
import type { DetailCommentStore } from '@/page/content/comment/store/DetailCommentStore'
import { type CommentedContent, folded, idOf } from '@/page/content/feed/detail/comments/CommentedContent'
import { hearViewerComments } from '@/page/content/feed/detail/comments/hearViewerComments'

interface Page {
  detailStore: DetailCommentingStore
  commentStore: DetailCommentStore
  /** Made once. */
  content: CommentedContent
}

/** Loads the comments of an open page, and keeps them in step with other pages. */
export function useCommentPages({ detailStore, commentStore, content }: Page) {
  const { req } = usePageContext()

  const fetchComments = useCallback(() => {
    // The ready-made ones come with the first page.
    const isFirst = commentStore.commentList.length === 0
    // The store has told why one failed, and its footer offers it again.
    commentStore.fetchDetailComments({ ...linkFields(req), ...content }).catch(() => {})
    // Not awaited, so it goes out beside the comments. As long as the list is empty, a further
    // call asks again.
    if (isFirst) detailStore.fetchGuideComments(idOf(content))
  }, [detailStore, commentStore, req, content])

  const fetchMore = () => {
    const { commentLoaderStatus, foldedLoadMoreStatus, more, foldExpanded, foldedCommentList, foldedRemain } =
      commentStore
    // Either request under way holds back both kinds, so reaching the end of the list twice does
    // not load a page twice.
    if (commentLoaderStatus === 'fetching' || foldedLoadMoreStatus === 'fetching') return
    if (more) fetchComments()
    else if (foldExpanded && foldedCommentList.length > 0 && foldedRemain)
      commentStore.fetchFoldedComments(folded(content)).catch(() => {})
  }

  // A new content object would change fetchComments and run all this again. The last two entries
  // subscribe to nothing: they are handed over to run at cleanup.
  useEffect(() => {
    fetchComments()
    return hearAll(
      commentStore.listen(content.fid ?? content.gid),
      hearViewerComments(commentStore, content),
      commentStore.eggPlayback.reset,
      detailStore.dropAiGuide,
    )
  }, [detailStore, commentStore, content, fetchComments])

  return { fetchMore, fetchComments }
}
