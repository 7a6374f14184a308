/*
 * Draws a found person as a BaseContactCard and fills its right end with the one step that fits:
 * write to a friend, show that the request is out, or ask. The operation is created here but
 * rendered inside the card's provider, which is why it can read `_action` from the context.
 */
import { useTapOnce } from '@/core/util/useTapOnce'
import { type BaseCardProps, BaseContactCard } from '@/page/network/card/BaseContactCard'
import { useContactCard } from '@/page/network/card/context/ContactCardContext'
import { besideName, CardActionButton } from '@/page/network/card/parts/CardActionButton'
import { AppliedButton } from '@/page/network/friend/AppliedButton'
import { useAddFriendCardAction } from '@/page/network/friend/useAddFriendCardAction'

/** Somebody whom a search has found, and who can be asked to become a friend. */
export function AddFriendCard(card: Partial<BaseCardProps>) {
  const { contact, pingback } = card
  if (!contact) return null
  // Setting `contact` again after the check gives both users of `found` a contact that is surely
  // there, though the props are partial.
  const found = { ...card, contact }
  return (
    <BaseContactCard
      {...found}
      pingback={{ ...pingback, can_addfr: false, can_uh: false }}
      id={`addfriendcard_${contact.id}`}
      parentComponent="addfriendcard"
      getOperationView={<AddFriendOperation {...found} />}
    />
  )
}

function AddFriendOperation(card: BaseCardProps) {
  const { _action } = useContactCard()
  const { add_friend_applied, onPingClick, onAddFriend } = useAddFriendCardAction(card)
  const ask = useTapOnce((press?: unknown) => {
    onPingClick(press)
    // Without a profile nothing is sent, and its dialog is open.
    onAddFriend().catch(() => {})
  })
  // Friendship is tested before the request, so a friend gets 发消息 even if a request is still
  // marked as applied.
  if (card.contact.dist === 1) return <CardActionButton onClick={_action?.onSendMessage}>发消息</CardActionButton>
  if (add_friend_applied) return <AppliedButton btn_style={besideName} />
  return (
    <CardActionButton icon="add-friend" onClick={ask}>
      好友
    </CardActionButton>
  )
}
