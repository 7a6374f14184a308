import { observer } from 'mobx-react-lite'
import { memo } from 'react'
import { SwipeRow } from '@/components/list/SwipeRow'
import { isIOS } from '@/core/device/isIOS'
import { showActionSheet } from '@/core/message/showActionSheet'
import { usePageContext } from '@/core/page/PageContext'
import { watchRecord } from '@/core/store/sharedRecord'
import type { CardProps } from '@/page/network/card/context/CardProps'
import { NetworkAddFriendCard } from '@/page/network/card/NetworkAddFriendCard'
import { get5TabCardAvtiveText } from '@/page/network/networkTabs'
import { keyOfPerson, type PeopleListStore } from '@/page/network/people/PeopleListStore'
import type { RecommendedContact } from '@/page/network/people/PeopleSource'

interface Props {
  store: PeopleListStore
  row: RecommendedContact
  index: number
  /** What the page wants of every card. */
  look: Partial<CardProps>
}

const unknown = '不认识'

const Row = observer(function RecommendedRow({ store, row, index, look }: Props) {
  const { req, react_id } = usePageContext()
  const { from, isFixed } = store.source
  const ignore = () => void store.ignore(row)
  const asksByLongPress = !isFixed && !isIOS()
  const card = (
    <NetworkAddFriendCard
      {...row}
      {...(isFixed ? undefined : look)}
      index={index}
      exposure_key={keyOfPerson(row)}
      from={from}
      req={req}
      activeText={get5TabCardAvtiveText({ card: watchRecord(row.card) })}
      noLongPress={!asksByLongPress}
      useLongPress={asksByLongPress}
      closeRowByAndroid={() => showActionSheet(react_id, [unknown], choice => choice === 0 && ignore())}
    />
  )
  if (isFixed || asksByLongPress) return card
  return (
    <SwipeRow label={unknown} onAction={ignore}>
      {card}
    </SwipeRow>
  )
})

/**
 * A recommended person. Whom the member does not know is taken out: by a swipe, on Android by a long press. Those who
 * move up then are not drawn again: their records keep the first place.
 */
export const RecommendedRow = memo(
  Row,
  (before, now) => before.row === now.row && before.store === now.store && before.look === now.look,
)
