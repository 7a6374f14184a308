/*
 * Draws one row of the radar within the timeline of days, as a collection card or as a contact
 * card. The list hands in the time of the row above, and the page hands in the unlock handler,
 * which is bound here to the row's own item.
 */
import { memo } from 'react'
import type { MyCard } from '@/core/member/MyCard'
import { ContactCard } from '@/page/network/card/ContactCard'
import type { UnlockClick } from '@/page/network/card/context/CardProps'
import { CollectionCard } from '@/page/network/radar/CollectionCard'
import { DayTimeline } from '@/page/network/radar/DayTimeline'
import { isCollection, type RadarItem } from '@/page/network/radar/RadarItem'

interface Props {
  item: RadarItem
  index: number
  prev_publish_time?: number
  mycard?: MyCard
  from?: string
  exposure_key?: string
  unlockPress: (card: RadarItem, click: UnlockClick) => unknown
}

/**
 * Shared with the person cards of the nest. Being one object for all rows, it does not count as a
 * changed prop when a row is drawn again.
 */
export const shortName = { maxWidth: 110 }

/** A row of the radar: several people at once, or one. */
export const RadarListItem = memo(function RadarListItem({ item, index, prev_publish_time, ...list }: Props) {
  const { mycard, from, exposure_key, unlockPress } = list
  return (
    <DayTimeline index={index} publish_time={item.publish_time} prev_publish_time={prev_publish_time}>
      {isCollection(item) ? (
        <CollectionCard item={item} exposure_key={exposure_key} />
      ) : (
        <ContactCard
          card={item}
          index={index}
          mycard={mycard}
          from={from}
          exposure_key={exposure_key}
          activeText={item.login_tip}
          activeStyle="green"
          nameStyle={shortName}
          needUnlock
          forbiddenLongPress
          unlockPress={click => unlockPress(item, click)}
        />
      )}
    </DayTimeline>
  )
})
