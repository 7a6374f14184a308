/*
 * Lists people page by page under one of two titles, picked by the route's `type`. The picked
 * entry brings its own list hook, and `useBoostPages` turns that into the state the list draws:
 * first load, failure, refresh and further pages. Each request goes through `load`, which keeps
 * the number of the page to ask for next.
 */
import { useEffect, useRef, useState } from 'react'
import { PersonRow } from '@/components/layout/PersonRow'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { Page } from '@/components/page/Page'
import { open_contact_detail } from '@/core/navigation/openers/open_contact_detail'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { useTapOnce } from '@/core/util/useTapOnce'
import { ShowcaseLine } from '@/page/person/showcase/ShowcaseLine'
import { useBoostGrowthList, useBoostWelcomeList } from '@/page/profile/promotion/useBoostList'
import type { ContactCardData } from '@/page/record/person/ContactCardData'

const route = record({ type: text })

const lists = {
  growth: { title: '新增人脉', useList: useBoostGrowthList, empty: '推广主页后，新认识的人会出现在这里' },
  welcome: { title: '欢迎你的人', useList: useBoostWelcomeList, empty: '还没有人欢迎你，先完善资料吧' },
}

const keyOf = ({ id }: ContactCardData) => String(id)

function BoostPerson({ person }: { person: ContactCardData }) {
  const { id: uid, trackable_token } = person
  const open = useTapOnce(() => open_contact_detail({ uid, trackable_token, uinfo: person }))
  return (
    <PersonRow person={person} onPress={open}>
      <ShowcaseLine showcase={person.showcase} />
    </PersonRow>
  )
}

const renderPerson = ({ item }: { item: ContactCardData }) => <BoostPerson person={item} />

/** Page by page, with what has failed. */
function useBoostPages(useList: typeof useBoostGrowthList) {
  const { data, loadData, fetching } = useList()
  const next = useRef(0)
  const [hasFailed, setFailed] = useState(false)
  const [refreshing, setRefreshing] = useState(false)
  const { contacts: list = [], more } = data ?? {}

  const load = useEffectEvent(async (page: number) => {
    // A call during a running request does nothing, so scrolling cannot ask for the same page
    // twice. A refresh at that moment ends at once as well.
    if (fetching.current) return
    setFailed(false)
    const reply = await loadData(page, 10, page === 0)
    // The number moves on only after a reply, so a failed page 2 is asked for again as page 2. A
    // refresh that succeeds sets it back to 1.
    if (reply) next.current = page + 1
    else setFailed(true)
  })
  useEffect(() => void load(0), [])

  // No data and no failure counts as loading, which also covers the first draw, before the effect
  // has run.
  const isLoading = !data && !hasFailed
  // A failure comes before `more`. Here 'empty' means that nothing further follows, even when the
  // list has rows.
  const state = hasFailed ? 'error' : more ? 'success' : 'empty'
  // The whole list turns to an error only when it has no rows. If 20 people are shown and the next
  // page fails, `status` stays 'success' and only `moreStatus` tells of it.
  return {
    list,
    status: isLoading ? 'loading' : hasFailed && list.length === 0 ? 'error' : 'success',
    moreStatus: isLoading ? 'loading' : state,
    errorMsg: '加载失败',
    refreshing,
    async refresh() {
      setRefreshing(true)
      await load(0)
      setRefreshing(false)
    },
    fetchMore: () => load(next.current),
  } as const
}

/** People whom a promoted profile has brought, by the list that the route names. */
export default function BoostPeoplePage() {
  const { type } = useRoute(route)
  // Any type but 'welcome', a missing one too, gives the growth list. The hook comes from this
  // lookup, so the type must stay the same while the page is mounted.
  const { title, useList, empty } = lists[type === 'welcome' ? 'welcome' : 'growth']
  const pages = useBoostPages(useList)
  return (
    <Page pageTitle={title}>
      <PagedFlatList
        pages={pages}
        keyExtractor={keyOf}
        renderItem={renderPerson}
        emptyText={empty}
        footerText="没有更多了"
      />
    </Page>
  )
}
