import { observer } from 'mobx-react-lite'
import { type ReactNode, type Ref, useEffect } from 'react'
import { usePageContext } from '@/core/page/PageContext'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { addCmtApi, type SentComment } from '@/page/content/comment/api/commentApi'
import { CommentBar } from '@/page/content/comment/bar/CommentBar'
import { selectedUserNames } from '@/page/content/comment/identity/selectedUserNames'
import { chosenNames, saveUserNames } from '@/page/content/comment/identity/storedNames'
import { getDefaultName } from '@/page/content/comment/identity/userNames'
import type { PanelStatus } from '@/page/content/comment/input/BoardProps'
import type { KeyboardPanelHandle } from '@/page/content/comment/input/KeyboardPanel'
import type { CommentRecord } from '@/page/content/comment/record/CommentRecord'
import type { CommentSendInput } from '@/page/content/comment/record/CommentSendInput'
import type { CommentUserName } from '@/page/content/comment/record/CommentUserName'
import type { ReplyTarget } from '@/page/content/comment/store/CommentHost'
import type { CommentingStore } from '@/page/content/comment/store/CommentingStore'
import { commentSent } from '@/page/content/comment/store/commentSent'

interface Props {
  store: CommentingStore
  fid: string
  panelRef?: Ref<KeyboardPanelHandle>
  beforeInputPress?: () => boolean
  onInputPress?: () => void
  /** What was prepared for one comment is not for the next. */
  onReset?: () => void
  /** The page's own fields of the request. */
  sendParams?: () => object
  /** Puts a comment that answers nobody into the page's list. */
  addComment: (comment: CommentRecord) => void
  isFolded?: (target: ReplyTarget) => boolean
  onSent?: (input: CommentSendInput, target: ReplyTarget | null) => void
  supplementNode?: ReactNode
  /** Beside the input. */
  children?: ReactNode
}

/** The input at the foot of a page with the comments on a post, and the board that it opens. */
export const FeedCommentBar = observer(function FeedCommentBar(props: Props) {
  const { store, fid, panelRef, beforeInputPress, onInputPress, onReset, sendParams, supplementNode, children } = props
  const { react_id, auth_info } = usePageContext()
  const { replyData } = store

  const handleUserNameChange = (names: readonly CommentUserName[]) => {
    // Where a page offers a part of the names, the choice is not the member's for all others.
    if (names.length < store.commentUserNames.length) return
    saveUserNames(`${chosenNames.feed}${auth_info.u ?? ''}`, names)
    const chosen = getDefaultName(names)
    if (chosen) store.changeUserNames(chosen)
  }
  const takeUserNames = useEffectEvent(handleUserNameChange)
  useEffect(() => selectedUserNames.hear(({ changedUserNames }) => takeUserNames(changedUserNames)), [])

  const open = (kind: PanelStatus) => {
    onReset?.()
    store.setReplyData(null)
    store.openKeyboardPanel(kind)
  }

  const handleSendComment = (input: CommentSendInput) =>
    addCmtApi({
      ...input,
      rn: 1,
      fid,
      username_type: store.currentUserType,
      ...sendParams?.(),
      ...(replyData && { reply_to: replyData.id }),
    })
  const handleSendSuccess = (reply: SentComment, input: CommentSendInput) => {
    props.onSent?.(input, replyData)
    const isFolded = replyData ? props.isFolded?.(replyData) : false
    commentSent({ react_id, fid, target: replyData, isFolded, add: props.addComment }, reply, input)
  }

  return (
    <CommentBar
      store={store}
      fid={fid}
      panelRef={panelRef}
      beforeInputPress={beforeInputPress}
      onInputPress={() => {
        onInputPress?.()
        open('text')
      }}
      onEmojiPress={() => open('emoji')}
      onClose={onReset}
      onUserNameChange={handleUserNameChange}
      sendComment={handleSendComment}
      onSendSuccess={handleSendSuccess}
      supplementNode={supplementNode}
    >
      {children}
    </CommentBar>
  )
})
