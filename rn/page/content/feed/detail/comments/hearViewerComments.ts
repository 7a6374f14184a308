import { isSameId } from '@/core/util/isSameId'
import type { DetailCommentStore } from '@/page/content/comment/store/DetailCommentStore'
import type { CommentedContent } from '@/page/content/feed/detail/comments/CommentedContent'
import { imagePreviewChanged } from '@/page/content/feed/list/imagePreviewChanged'

/** What is written in the host's picture viewer is announced as a number alone: the page looks for it. */
export const hearViewerComments = (store: DetailCommentStore, { fid, gid }: CommentedContent) =>
  imagePreviewChanged.hear(({ type, id, comment_count = 0 }) => {
    const isMine = Number(type) === (gid === undefined ? 1 : 2) && isSameId(id, fid ?? gid)
    if (!isMine || comment_count <= store.total) return
    store.setTotal(comment_count)
    store.refresh()
  })
