/*
 * Joins the draft to everything that can change it while the board is open: emoji, mentions,
 * pictures, the choice of name and sending. It holds the behaviour and leaves the drawing to
 * KeyboardPanelView. The board exists only while it is open, so mounting loads the draft and
 * unmounting keeps it.
 */
import { useEffect, useState } from 'react'
import { Settling } from '@/components/touch/Settling'
import { useBackButton } from '@/core/navigation/useBackButton'
import { usePageContext } from '@/core/page/PageContext'
import type { EmojiCode } from '@/core/util/emoji'
import type { BoardProps } from '@/page/content/comment/input/BoardProps'
import type { CommentDraft } from '@/page/content/comment/input/CommentDraft'
import { KeyboardPanelView } from '@/page/content/comment/input/KeyboardPanelView'
import { useBoardTools } from '@/page/content/comment/input/useBoardTools'
import { useCommentSend } from '@/page/content/comment/input/useCommentSend'
import { useMentionShortcuts } from '@/page/content/comment/input/useMentionShortcuts'
import { useQuickEmojis } from '@/page/content/comment/input/useQuickEmojis'
import { getDefaultName } from '@/page/content/comment/userNames'
import type { CommentUserName } from '@/page/record/comment/CommentUserName'

interface Props extends BoardProps {
  draft: CommentDraft
}

export default function KeyboardBoard({ draft, ...props }: Props) {
  const { visibleStatus, changePanelVisible, commentUserNames = [], onUserNameChange, onCancel } = props
  const [isChoosingName, chooseName] = useState(false)
  const { quickEmojis, noteUse } = useQuickEmojis()
  const shortcuts = useMentionShortcuts(usePageContext().auth_info.u)
  const tools = useBoardTools(draft, props, shortcuts.note)
  const send = useCommentSend(draft, props, () => changePanelVisible('none'))

  // The cleanup runs on every way of closing, as KeyboardPanel stops drawing this component at
  // 'none'. isShown tells work that ends later, such as a picture being picked, whether the board
  // is still there.
  useEffect(() => {
    draft.load()
    draft.isShown = true
    return () => {
      draft.isShown = false
      draft.keep()
    }
  }, [draft])

  // The draft is not cleared here, so a cancelled text is there again at the next opening.
  const cancel = () => {
    onCancel?.()
    changePanelVisible('none')
  }
  useBackButton(cancel)

  const insertEmoji = (code: EmojiCode) => {
    draft.insert(code)
    noteUse(code)
  }
  // At this point commentUserNames still has the old choice and names the new one, so the event
  // can report both.
  const changeNames = (names: CommentUserName[]) => {
    tools.track('switch_identity', {
      from_username_type: getDefaultName(commentUserNames)?.username_type,
      to_username_type: getDefaultName(names)?.username_type,
    })
    onUserNameChange?.(names)
    chooseName(false)
  }

  return (
    // It comes where the finger is: the other half of a double tap could send an earlier draft.
    <Settling after={visibleStatus}>
      <KeyboardPanelView
        {...props}
        draft={draft}
        isChoosingName={isChoosingName}
        onNamePress={() => chooseName(!isChoosingName)}
        onUserNameChange={changeNames}
        quickEmojis={quickEmojis}
        onEmojiPress={insertEmoji}
        onFocus={() => {
          // Going back to the text closes the list of names, and takes the emoji panel away if it
          // was open.
          chooseName(false)
          if (visibleStatus === 'emoji') changePanelVisible('text')
        }}
        onEmojiSwitch={() => {
          chooseName(false)
          tools.switchEmoji()
        }}
        onPicturePress={tools.pickPicture}
        onMentionPress={tools.mention}
        shortcuts={shortcuts}
        onShortcutPress={person => {
          // The '@' goes in by itself before the name, so these two calls must keep their order.
          draft.insert('@')
          draft.mention(person.name, person)
          shortcuts.note(person)
        }}
        onSend={send}
        onCancel={cancel}
      />
    </Settling>
  )
}
