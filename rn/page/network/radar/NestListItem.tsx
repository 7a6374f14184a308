/*
 * Chooses the card for one row of the nest by the item's type and, for a person, by the kind of
 * the chosen tab. Guides and collections have cards of their own, and an item of another type is
 * taken for a person. Props that belong to the whole list travel on in `list` to `RadarPerson`,
 * which builds one set of card props and an unlock handler for both person cards.
 */
import { memo } from 'react'
import type { MyCard } from '@/core/member/MyCard'
import { ping } from '@/core/tracking/ping'
import { ContactCard } from '@/page/network/card/ContactCard'
import type { UnlockClick } from '@/page/network/card/context/CardProps'
import { CollectionCard } from '@/page/network/radar/CollectionCard'
import { DayTimeline } from '@/page/network/radar/DayTimeline'
import { HotHiringTagCard } from '@/page/network/radar/HotHiringTagCard'
import { MemberGuideCard } from '@/page/network/radar/MemberGuideCard'
import { getPublishTime, isCollection, type RadarItem } from '@/page/network/radar/RadarItem'
import { shortName } from '@/page/network/radar/RadarListItem'
import { isSeniorHotHiringTab } from '@/page/network/radar/radarTabKinds'
import { SubTabGuideCard } from '@/page/network/radar/SubTabGuideCard'
import { unlockRadarPerson } from '@/page/network/radar/unlockRadarPerson'

interface Props {
  item: RadarItem
  index: number
  prev_publish_time?: number
  mycard?: MyCard
  from?: string
  /** The chosen tab: its words and its kind. */
  tab_text?: string
  tab_type?: string
  /** What the page was opened with, for the records. */
  recall?: string
  exposure_key?: string
  /** Where the member centre learns that the member came from. */
  jump_mem_fr?: string
  jumpToNestTabs: (target: object) => void
}

export const CLICK_EVENT_NAME = 'network_radar_person_click'

/** A row of the nest: a guide, several people at once, or one. */
export const NestListItem = memo(function NestListItem({ item, index, prev_publish_time, ...list }: Props) {
  const { tab_text, exposure_key } = list
  const publish_time = getPublishTime(item)
  // Returned before `DayTimeline`, so this guide stands outside the days. The sub tab guide
  // further down does go through the timeline.
  if (item.type === 'member_guide') {
    return <MemberGuideCard guide={item.guide} ping_extra={{ tab_text }} exposure_key={exposure_key} />
  }
  // A row with no publish time, or with 0, gets `hasLine` false.
  return (
    <DayTimeline
      index={index}
      publish_time={publish_time}
      prev_publish_time={prev_publish_time}
      hasLine={Boolean(publish_time)}
    >
      {item.type === 'sub_tab_guide_card' ? (
        <SubTabGuideCard
          data={item}
          tab_text={tab_text}
          exposure_key={exposure_key}
          jumpToNestTabs={list.jumpToNestTabs}
        />
      ) : isCollection(item) ? (
        <CollectionCard item={item} tab_text={tab_text} exposure_key={exposure_key} />
      ) : (
        <RadarPerson {...list} item={item} index={index} />
      )}
    </DayTimeline>
  )
})

function RadarPerson({ item, index, ...list }: Omit<Props, 'prev_publish_time'>) {
  const { from, tab_text, tab_type, recall, jump_mem_fr } = list
  // The click is recorded with action 3 when the answer is exactly `false` or an empty text. Any
  // other answer, `undefined` included, passes unrecorded. The card gets the answer back in both
  // cases, but if the call rejects, neither the record nor the return is reached.
  const unlock = async (click: UnlockClick) => {
    const token = await unlockRadarPerson(item.ktid, click, jump_mem_fr)
    if (token === false || token === '') {
      const { id: uid2, radar_id } = item
      ping(CLICK_EVENT_NAME, { uid2, radar_id, publish_time: getPublishTime(item), from, tab_text, action: 3 })
    }
    return token
  }
  // Both person cards spread these props, so a change here reaches both. `activeText` falls back
  // to `login_tip` when the relation text is missing or empty.
  const card = {
    index,
    mycard: list.mycard,
    from,
    tab_text,
    exposure_key: list.exposure_key,
    activeText: item.relation_identity_text || item.login_tip,
    activeStyle: 'green',
    nameStyle: shortName,
    needUnlock: true,
    forbiddenLongPress: true,
    onPressLightDataV2: list.jumpToNestTabs,
    unlockPress: unlock,
  }
  // `??` keeps a `hire` of 0: it becomes '0', while a missing one becomes an empty text. With `||`
  // the two would look alike.
  return isSeniorHotHiringTab({ type: tab_type }) ? (
    <HotHiringTagCard
      {...card}
      item={item}
      from_tag_type={tab_type}
      recall={recall}
      hire={String(item.hire ?? '')}
      usesItemAction
    />
  ) : (
    <ContactCard {...card} card={item} />
  )
}
