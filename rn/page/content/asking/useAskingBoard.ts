import { useState } from 'react'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import type { AskingAnswer } from '@/page/content/asking/AskingAnswer'
import type { KeyboardPanelKind } from '@/page/content/comment/store/CommentHost'
import { getCommentUserNames } from '@/page/content/comment/userNames'
import type { CommentUserName } from '@/page/record/comment/CommentUserName'

interface Writing {
  comment_usernames: readonly CommentUserName[]
  chooseName: (name: CommentUserName) => void
  /** The answer that is replied to. */
  src_comment?: AskingAnswer
}

/** Whether the input is open, and whom the text is for. */
export function useAskingBoard({ comment_usernames, chooseName, src_comment }: Writing) {
  const [keyboardPanelVisible, changeKeyboardPanelVisible] = useState<KeyboardPanelKind>('none')
  const [replyData, setReplyData] = useState<AskingAnswer | null>(null)

  /** Null: it is for what the page shows above all others. */
  const reply = useEffectEvent((target: AskingAnswer | null, kind: KeyboardPanelKind = 'text') => {
    setReplyData(target)
    changeKeyboardPanelVisible(kind)
  })
  const openKeyboard = useEffectEvent(() => {
    // Whoever writes already goes on.
    if (keyboardPanelVisible === 'none') reply(null)
  })
  const above = { cmt1: src_comment, cmt2: replyData }
  return {
    openKeyboard,
    reply,
    store: {
      keyboardPanelVisible,
      changeKeyboardPanelVisible,
      replyData,
      setReplyData,
      commentUserNames: comment_usernames,
      offeredUserNames: getCommentUserNames({ defaultUserNames: comment_usernames, ...above }),
      changeUserNames: chooseName,
      isForRealNames: false,
      commentPlaceholder: '',
    },
  }
}

export type AskingBoard = ReturnType<typeof useAskingBoard>
