/*
 * Shows alumni of the selected school as a paged list that can be narrowed by a kind of work.
 * AlumniPeople first loads the work tags of the school, then People holds the chosen tag and lets
 * it filter the paged requests. The list has its own scrolling switched off and is given no
 * refresh; a pull of the page reaches it through useTabRefresh.
 */
import { useState } from 'react'
import type { ListRenderItemInfo } from 'react-native'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { RecordLoader } from '@/components/page/RecordLoader'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { PillScrollTabBar } from '@/components/tab/PillScrollTabBar'
import { usePagedList } from '@/core/list/usePagedList'
import { useRecord } from '@/core/list/useRecord'
import { usePageContext } from '@/core/page/PageContext'
import { getIntRecoList, getIntRecoTabs, type WorkTag } from '@/page/content/circle/alumni/alumniApi'
import { useTabRefresh } from '@/page/content/circle/alumni/alumniRefresh'
import { useSelectSchoolId } from '@/page/content/circle/alumni/alumniState'
import { NetworkAddFriendCard } from '@/page/network/card/NetworkAddFriendCard'
import { followContacts } from '@/page/network/followContacts'
import type { ContactCardData } from '@/page/record/person/ContactCardData'

type Id = number | string

const { Ground } = makeParts(tokens => ({ Ground: view({ backgroundColor: tokens['bg-card'] }) }))

/** Alumni of the selected school, by their work. */
export function AlumniPeople() {
  const sid = useSelectSchoolId()
  const work = useRecord({ fetcher: getIntRecoTabs, filter: sid })
  return (
    <Ground>
      <RecordLoader record={work}>
        {({ tabs, curTab }) => <People key={sid} sid={sid} tabs={tabs} first={curTab} />}
      </RecordLoader>
    </Ground>
  )
}

/**
 * Falls back to id just where ktid is null or undefined: a ktid of 0 gives the key '0'.
 */
const keyOf = ({ ktid, id }: ContactCardData) => String(ktid ?? id)
/**
 * Pairs the answer with the number of the page to ask for next: page 2 comes back with 3.
 */
const fetchPeople = async (page: number, filter: { sid?: Id; tag_key?: string }) =>
  [await getIntRecoList({ ...filter, page, count: 10 }), page + 1] as const

function People({ sid, tabs, first }: { sid?: Id; tabs: readonly WorkTag[]; first?: WorkTag }) {
  // The first tag is read on mount alone. The key on People, the school's id, mounts it anew for
  // another school, so a tag of the former one can't get into the filter.
  const [tag, setTag] = useState(first)
  const people = usePagedList({
    fetcher: fetchPeople,
    filter: { sid, tag_key: tag?.tag_key },
    follow: followContacts,
  })
  useTabRefresh(people.refresh)
  return (
    <>
      {tabs.length > 0 ? (
        <PillScrollTabBar
          tabs={tabs.map(({ tag_key = '', tag_name = tag_key }) => tag_name)}
          activeTab={tag ? tabs.indexOf(tag) : 0}
          goToPage={index => setTag(tabs[index])}
        />
      ) : null}
      <PagedFlatList
        pages={{ ...people, refresh: undefined }}
        keyExtractor={keyOf}
        renderItem={drawPerson}
        scrollEnabled={false}
        emptyText="还没有找到这样的校友"
      />
    </>
  )
}

const drawPerson = ({ item, index }: ListRenderItemInfo<ContactCardData>) => <Person card={item} index={index} />

function Person({ card, index }: { card: ContactCardData; index: number }) {
  const { req } = usePageContext()
  return (
    <NetworkAddFriendCard
      {...{ card, index, req }}
      cmf_count={card.cmf}
      exposure_key={keyOf(card)}
      from="alumni_circle"
      forbiddenLongPress
    />
  )
}
