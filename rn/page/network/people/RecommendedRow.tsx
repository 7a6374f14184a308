import { memo } from 'react'
import { SwipeRow } from '@/components/list/SwipeRow'
import { isIOS } from '@/core/device/isIOS'
import { showActionSheet } from '@/core/message/showActionSheet'
import { usePageContext } from '@/core/page/PageContext'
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
  look?: Partial<CardProps>
}

const unknown = '不认识'

/** A recommended person. Whom the member does not know is taken out: by a swipe, on Android by a long press. */
export const RecommendedRow = memo(function RecommendedRow({ store, row, index, look }: Props) {
  const { req, react_id } = usePageContext()
  const ignore = () => void store.ignore(row.card)
  const asksByLongPress = !isIOS()
  const card = (
    <NetworkAddFriendCard
      {...row}
      {...look}
      index={index}
      exposure_key={keyOfPerson(row)}
      from={store.source.from}
      req={req}
      activeText={get5TabCardAvtiveText(row)}
      useLongPress={asksByLongPress}
      closeRowByAndroid={
        asksByLongPress ? () => showActionSheet(react_id, [unknown], choice => choice === 0 && ignore()) : undefined
      }
    />
  )
  if (asksByLongPress) return card
  return (
    <SwipeRow label={unknown} onAction={ignore}>
      {card}
    </SwipeRow>
  )
})
