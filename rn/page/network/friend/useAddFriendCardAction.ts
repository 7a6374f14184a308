import { usePageContext } from '@/core/page/PageContext'
import { addFriendOfCard } from '@/page/network/friend/addFriendOfCard'
import { useAddFriendChatBroadListener } from '@/page/network/friend/useAddFriendChatBroadListener'
import { addFriendClickCommonPing, type FoundCard } from '@/page/network/track/addFriendPings'

/** The button of a card that asks its person to become a friend. Each tap is recorded once, whichever card draws it. */
export function useAddFriendCardAction(card: FoundCard) {
  const page = usePageContext()
  const { add_friend_applied } = useAddFriendChatBroadListener(card)
  return {
    add_friend_applied,
    onPingClick(event?: unknown) {
      if (!card.useNewBaseContactCard) return
      addFriendClickCommonPing(card, page.req)
      card.addFriendClickPing?.(card, page.req, event)
    },
    onAddFriend: () => addFriendOfCard(card, page),
  }
}
