import { reaction, when } from 'mobx'
import { useCallback, useEffect, useState } from 'react'
import { hearAll } from '@/core/events/broadcastOf'
import { usePageContext } from '@/core/page/PageContext'
import { FeedDetailCommentStore } from '@/page/content/comment/store/FeedDetailCommentStore'
import type { detailRoute } from '@/page/content/feed/detail/detailRoute'
import type { FeedDetailStore } from '@/page/content/feed/detail/FeedDetailStore'
import { sendFeedActionChangedBroadcast } from '@/page/content/post/actions/feedNews'
import { changeCommentCount } from '@/page/content/record/feed/feedChanges'

/** Loads the comments of an open post and keeps them, and their number everywhere, in step with other pages. */
export function useDetailComments(detailStore: FeedDetailStore, { fid, orderbyMode }: ReturnType<typeof detailRoute>) {
  const { req } = usePageContext()
  const [commentStore] = useState(() =>
    Object.assign(new FeedDetailCommentStore(), { orderbyMode, isFailureTold: () => !detailStore.hasPost }),
  )

  const fetchComments = useCallback(() => {
    // The ready-made ones come with the first page.
    const isFirst = commentStore.commentList.length === 0
    // The store has told why one failed, and its footer offers it again.
    commentStore.fetchDetailComments({ ...req.query, fid }).catch(() => {})
    if (isFirst) detailStore.fetchGuideComments(Number(fid))
  }, [detailStore, commentStore, req, fid])

  const fetchMore = () => {
    const { commentLoaderStatus, foldedLoadMoreStatus, more, foldExpanded, foldedCommentList, foldedRemain } =
      commentStore
    if (commentLoaderStatus === 'fetching' || foldedLoadMoreStatus === 'fetching') return
    if (more) fetchComments()
    else if (foldExpanded && foldedCommentList.length > 0 && foldedRemain)
      commentStore.fetchFoldedComments({ fid: Number(fid) }).catch(() => {})
  }

  useEffect(() => {
    fetchComments()
    return hearAll(
      commentStore.listen(fid),
      createCmtCountReaction(detailStore, commentStore),
      commentStore.eggPlayback.reset,
      detailStore.dropAiGuide,
    )
  }, [detailStore, commentStore, fid, fetchComments])

  return { commentStore, fetchMore, fetchComments }
}

/** Every list, card and page that shows the post takes its new number of comments. */
function createCmtCountReaction(detailStore: FeedDetailStore, commentStore: FeedDetailCommentStore) {
  const tell = (comment_cnt: number) => {
    const { feed } = detailStore
    changeCommentCount(feed, comment_cnt)
    sendFeedActionChangedBroadcast({ feed })
  }
  let stop = when(
    () => commentStore.commentLoaderStatus === 'success',
    () => {
      const { total } = commentStore
      const { comment_cnt = total } = detailStore.feed.common?.action_bar ?? {}
      // As a rule the server has told all others the same number. But the member may have written already.
      if (comment_cnt !== total) tell(total)
      stop = reaction(() => commentStore.total, tell)
    },
  )
  return () => stop()
}
