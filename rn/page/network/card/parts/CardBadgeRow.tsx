import { Dimensions } from 'react-native'
import { getContactVImageByUser } from '@/components/member/getContactVImageByUser'
import { useContactCard } from '@/page/network/card/context/ContactCardContext'
import { ActiveTimeMark } from '@/page/network/card/parts/ActiveTimeMark'
import { CardLevel } from '@/page/network/card/parts/CardLevel'
import { identityText } from '@/page/network/card/parts/identityText'
import { NameBadges } from '@/page/network/card/parts/NameBadges'

/** Beside the face, the button and what lies between them. */
const room = { maxWidth: Math.floor(Dimensions.get('window').width - (56 + 32 + 8 + 96 + 16)) }

const verified = { isUIV6: true }
/** As close as the other badges. */
const beside = { marginLeft: 4 }

/** After the name: the level, the verification, and since when the person has been away. */
export function CardBadgeRow() {
  const { card = {}, activeStyle } = useContactCard()
  // Else it stands after the career.
  const isAlone = !identityText(card)
  return (
    <NameBadges style={room}>
      <CardLevel fr="contact_card" />
      {isAlone ? getContactVImageByUser({ userInfo: card, componentParams: verified }) : null}
      <ActiveTimeMark activeStyle={activeStyle} style={beside} />
    </NameBadges>
  )
}
