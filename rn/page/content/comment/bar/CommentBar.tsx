import { observer } from 'mobx-react-lite'
import type { ReactNode, Ref } from 'react'
import { badProfileIntercept } from '@/page/content/badProfileIntercept'
import type { SentComment } from '@/page/content/comment/api/commentApi'
import type { BoardProps, PanelStatus } from '@/page/content/comment/input/BoardProps'
import { BottomInput } from '@/page/content/comment/input/BottomInput'
import KeyboardPanel, { type KeyboardPanelHandle } from '@/page/content/comment/input/KeyboardPanel'
import type { CommentRecord } from '@/page/content/comment/record/CommentRecord'
import type { CommentingStore } from '@/page/content/comment/store/CommentingStore'

type Sending = Pick<BoardProps<SentComment>, 'sendComment' | 'onSendSuccess' | 'onUserNameChange' | 'supplementNode'>

interface Props extends Sending {
  store: CommentingStore
  /** The post. */
  fid: string
  /** The comment that is answered where the member chose nobody to answer. */
  cid?: CommentRecord['id']
  panelRef?: Ref<KeyboardPanelHandle>
  /** False keeps the input closed. */
  beforeInputPress?: () => boolean
  onInputPress: () => void
  onEmojiPress: () => void
  /** The board was closed: what was prepared for it is not for the next comment. */
  onClose?: () => void
  /** Beside the input. */
  children?: ReactNode
}

/** The look of the input at the foot of a page, and the board that it opens. */
export const CommentBar = observer(function CommentBar(props: Props) {
  const { store, fid, cid = '', panelRef, beforeInputPress, onInputPress, onEmojiPress, onClose, children } = props
  const { sendComment, onSendSuccess, onUserNameChange, supplementNode } = props
  const { replyData, commentUserNames, offeredUserNames, commentPlaceholder, keyboardPanelVisible } = store

  const changePanelVisible = (kind: PanelStatus) => {
    if (kind === 'none') {
      store.setReplyData(null)
      onClose?.()
    }
    store.changeKeyboardPanelVisible(kind)
  }
  const shared = {
    commentUserNames: offeredUserNames,
    // Where a part of the names is offered, the choice is not the member's for all others.
    onUserNameChange: offeredUserNames.length === commentUserNames.length ? onUserNameChange : undefined,
    trackArgs: { content_id: fid, content_type: 'feed' },
  }
  return (
    <>
      <BottomInput
        {...shared}
        placeholder={commentPlaceholder}
        beforeInputPress={beforeInputPress}
        onInputPress={onInputPress}
        onEmojiPress={onEmojiPress}
      >
        {children}
      </BottomInput>
      <KeyboardPanel
        {...shared}
        ref={panelRef}
        cacheKey={`feed_${fid}_${replyData?.id ?? cid}`}
        placeholder={replyData ? `回复 ${replyData.u?.name ?? ''}：` : commentPlaceholder}
        scene="feed"
        visibleStatus={keyboardPanelVisible as PanelStatus}
        changePanelVisible={changePanelVisible}
        beforeSend={() => badProfileIntercept()}
        sendComment={sendComment}
        onSendSuccess={onSendSuccess}
        supplementNode={supplementNode}
      />
    </>
  )
})
