import { showProgressWhenSlow } from '@/core/message/progress'
import { showActionSheet } from '@/core/message/showActionSheet'
import { showDialog } from '@/core/message/showDialog'
import { currentPage } from '@/core/page/currentPage'
import { usePageContext } from '@/core/page/PageContext'
import { PersonCard } from '@/page/network/card/PersonCard'
import removeContact from '@/page/network/friend/removeContact'
import { FriendOperateButton } from '@/page/network/ownFriends/FriendOperateButton'
import { checkIsOccupied } from '@/page/network/ownFriends/friendsApi'
import type { ContactCardData } from '@/page/record/person/ContactCardData'

/** Whoever can hardly be won back is not given up by a slip. */
async function unfriend(card: ContactCardData) {
  const part = () => removeContact({ card })
  const { isOccupied } = await showProgressWhenSlow(checkIsOccupied(card.id))
  if (!isOccupied) return part()
  showDialog('很多人想认识这位好友', '解除后可能很难再加回来，仍要解除吗？', [
    { text: '再想想' },
    { text: '继续', onPress: part },
  ])
}

const openMenu = (card: ContactCardData) =>
  showActionSheet(currentPage.react_id, ['解除好友'], choice => choice === 0 && unfriend(card))

interface Props {
  card: ContactCardData
  index: number
  /** The list, as the records know it. */
  from: string
}

// The button has the room at the edge itself.
const upToEdge = { paddingRight: 0 }

/** A friend, with the way to part from them. */
export function FriendRow({ card, index, from }: Props) {
  const { req } = usePageContext()
  return (
    <PersonCard
      card={card}
      index={index}
      from={from}
      req={req}
      exposure_key={String(card.id)}
      mainStyle={upToEdge}
      getOperationView={<FriendOperateButton onPress={() => openMenu(card)} />}
    />
  )
}
