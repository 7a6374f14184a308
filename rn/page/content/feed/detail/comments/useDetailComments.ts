import { reaction, when } from 'mobx'
import { useEffect, useState } from 'react'
import { FeedDetailCommentStore } from '@/page/content/comment/store/FeedDetailCommentStore'
import { useCommentPages } from '@/page/content/feed/detail/comments/useCommentPages'
import type { detailRoute } from '@/page/content/feed/detail/detailRoute'
import type { FeedDetailStore } from '@/page/content/feed/detail/FeedDetailStore'
import { sendFeedActionChangedBroadcast } from '@/page/post/actions/feedNews'
import { changeCommentCount } from '@/page/record/feed/feedChanges'

/** The comments of an open post, whose number all other pages take too. */
export function useDetailComments(detailStore: FeedDetailStore, { fid, orderbyMode }: ReturnType<typeof detailRoute>) {
  const [commentStore] = useState(() =>
    Object.assign(new FeedDetailCommentStore(), { orderbyMode, isFailureTold: () => !detailStore.hasPost }),
  )
  const [content] = useState({ fid })
  const pages = useCommentPages({ detailStore, commentStore, content })
  useEffect(() => createCmtCountReaction(detailStore, commentStore), [detailStore, commentStore])
  return { commentStore, content, ...pages }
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
