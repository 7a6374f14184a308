import { handleDirectChat } from '@/page/network/chat/handleDirectChat'
import { addFriendOfCard } from '@/page/network/friend/addFriendOfCard'
import { handleUnlockPress } from '@/page/network/open/handleUnlockPress'

/** For callers who name it: what every card can do about its person. */
export const cardActions = { addFriend: addFriendOfCard, handleDirectChat, handleUnlockPress }
