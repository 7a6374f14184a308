import { observer } from 'mobx-react-lite'
import { CommentBar } from '@/page/content/comment/bar/CommentBar'
import { type PageBarProps, useCommentBar } from '@/page/content/comment/bar/useCommentBar'
import type { CommentingStore } from '@/page/content/comment/store/CommentingStore'
import { addCmtApi } from '@/page/post/actions/commentApi'
import type { CommentUserName } from '@/page/record/comment/CommentUserName'

interface Props extends PageBarProps {
  store: CommentingStore
  fid: string
}

/** The input at the foot of a page with the comments on a post, and the board that it opens. */
export const FeedCommentBar = observer(function FeedCommentBar({ store, fid, ...page }: Props) {
  const send = (params: object, name?: CommentUserName) => addCmtApi({ username_type: name?.username_type, ...params })
  return <CommentBar {...useCommentBar({ store, id: { fid }, send }, page)} />
})
