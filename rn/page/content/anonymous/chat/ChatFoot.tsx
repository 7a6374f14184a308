/*
 * Chooses the foot of a chat from the store: a note with a button that lifts the member's own
 * block, a note that the other one takes no messages, or the input bar. As an observer it switches
 * by itself when the block state changes. A press on the bar just sets the store's panel status.
 */
import { observer } from 'mobx-react-lite'
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { getBottomSpace } from '@/core/device/screen'
import type { NicknameChatRoomStore } from '@/page/content/anonymous/chat/NicknameChatRoomStore'
import { BottomInput } from '@/page/content/comment/input/BottomInput'

interface Props {
  store: NicknameChatRoomStore
  isUnblocking: boolean
  onUnblock: () => void
}

const { Foot, Note } = makeParts(tokens => ({
  Foot: view({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    minHeight: 56 + getBottomSpace(),
    paddingHorizontal: 16,
    paddingBottom: getBottomSpace(),
    borderTopWidth: 0.5,
    borderTopColor: tokens['common-border'],
    backgroundColor: tokens['bg-card'],
  }),
  Note: text({ flexShrink: 1, fontSize: 14, color: tokens['common-secondary'] }),
}))

/** Where the member writes, or why not. */
export const ChatFoot = observer(function ChatFoot({ store, isUnblocking, onUnblock }: Props) {
  if (store.isBlockedByMe) {
    return (
      <Foot>
        <Note>你已屏蔽对方</Note>
        <Button type="button_s_exact_gray_round" sending={isUnblocking} onClick={onUnblock}>
          解除屏蔽
        </Button>
      </Foot>
    )
  }
  // Never true together with the case above: isBlocked is 1 for the member's own block, and 2 with
  // a blockLimit of 0 for a refusal.
  if (store.isRefused) {
    return (
      <Foot>
        <Note>{refusal}</Note>
      </Foot>
    )
  }
  return (
    <BottomInput
      placeholder="写小纸条"
      commentUserNames={store.user}
      // There is no other name to choose.
      beforeAvatarPress={() => false}
      onInputPress={() => store.changePanelStatus('text')}
      onEmojiPress={() => store.changePanelStatus('emoji')}
    />
  )
})

/**
 * The chat room shows the same words as a toast when a message is refused.
 */
export const refusal = '对方暂时不收你的小纸条'
