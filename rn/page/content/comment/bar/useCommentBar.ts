import type { ReactNode, Ref } from 'react'
import { usePageContext } from '@/core/page/PageContext'
import type { PanelStatus } from '@/page/content/comment/input/BoardProps'
import type { KeyboardPanelHandle } from '@/page/content/comment/input/KeyboardPanel'
import type { ReplyTarget } from '@/page/content/comment/store/CommentHost'
import type { CommentingStore } from '@/page/content/comment/store/CommentingStore'
import { commentSent } from '@/page/content/comment/store/commentSent'
import type { SentComment } from '@/page/post/actions/commentApi'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'
import type { CommentSendInput } from '@/page/record/comment/CommentSendInput'
import type { CommentUserName } from '@/page/record/comment/CommentUserName'

/** What a page of comments asks of the input at its foot. */
export interface PageBarProps {
  panelRef?: Ref<KeyboardPanelHandle>
  beforeInputPress?: () => boolean
  onInputPress?: () => void
  /** What was prepared for one comment is not for the next. */
  onReset?: () => void
  /** The page's own fields of the request. */
  sendParams?: () => object
  /** Puts a comment that answers nobody into the page's list. */
  addComment: (comment: CommentRecord, input: CommentSendInput, name?: CommentUserName) => void
  /** Asks for the page's list anew. */
  refresh: () => unknown
  isFolded?: (target: ReplyTarget) => boolean
  onSent?: (input: CommentSendInput, target: ReplyTarget | null, name?: CommentUserName) => void
  supplementNode?: ReactNode
  /** Beside the input. */
  children?: ReactNode
}

interface Content {
  store: CommentingStore
  /** The post, or the anonymous one. */
  id: { fid: string } | { gid: string }
  /** Sends a comment under a name. */
  send: (params: object, name?: CommentUserName) => Promise<SentComment>
}

/** The same for all contents: whom a comment answers, and what follows once it is sent. */
export function useCommentBar({ store, id, send }: Content, page: PageBarProps) {
  const { react_id } = usePageContext()
  // While a picture is uploaded, the member may begin another comment.
  const { replyData } = store
  const { panelRef, beforeInputPress, supplementNode, children, onReset } = page

  const open = (kind: PanelStatus) => {
    onReset?.()
    store.setReplyData(null)
    store.openKeyboardPanel(kind)
  }
  const handleInputPress = () => {
    page.onInputPress?.()
    open('text')
  }
  const handleBottomEmojiPress = () => open('emoji')

  const handleSendComment = (input: CommentSendInput, name?: CommentUserName) =>
    send({ ...input, rn: 1, ...id, ...page.sendParams?.(), ...(replyData && { reply_to: replyData.id }) }, name)

  const handleSendSuccess = (reply: SentComment, input: CommentSendInput, name?: CommentUserName) => {
    page.onSent?.(input, replyData, name)
    const isFolded = replyData ? page.isFolded?.(replyData) : false
    const add = (comment: CommentRecord) => page.addComment(comment, input, name)
    commentSent({ react_id, ...id, target: replyData, isFolded, add, refresh: page.refresh }, reply, input)
  }

  return {
    store,
    ...id,
    panelRef,
    beforeInputPress,
    supplementNode,
    children,
    onInputPress: handleInputPress,
    onEmojiPress: handleBottomEmojiPress,
    onClose: onReset,
    sendComment: handleSendComment,
    onSendSuccess: handleSendSuccess,
  }
}
