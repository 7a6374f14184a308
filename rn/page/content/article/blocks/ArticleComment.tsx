import { memo, useMemo } from 'react'
import type { ArticleFeed } from '@/page/content/article/ArticleFeed'
import { FeedCommentRow } from '@/page/content/comment/row/FeedCommentRow'
import { confirmCommentDelete } from '@/page/content/comment/row/parts/confirmCommentDelete'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'

/** What rows ask of the page. It stays the same while the page is open. */
export interface CommentTaps {
  likeComment: (cid: CommentRecord['id'], like: number, index: number) => Promise<unknown>
  delComment: (cid: CommentRecord['id']) => unknown
}

interface Props {
  data: CommentRecord
  index: number
  fid: ArticleFeed['id']
  taps: CommentTaps
}

/** A comment on an article, on top of it or in the list below. */
export const ArticleComment = memo(function ArticleComment({ data, index, fid, taps }: Props) {
  const feed = useMemo(() => ({ id: fid }), [fid])
  return (
    <FeedCommentRow
      data={data}
      feed={feed}
      index={index}
      fromPage="headline"
      fetchCommentLike={({ cid, like }) => taps.likeComment(cid, like, index)}
      deleteComment={({ cids, n }) => confirmCommentDelete(n > 0, () => taps.delComment(cids))}
    />
  )
})
