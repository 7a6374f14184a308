/*
 * Lists the people of the job circle under two pills, one for all and one for those with a
 * position. The active pill gives the `sort` that `fetchMembers` asks with, page by page. A row of
 * the type `whiteboard` is drawn as empty space, any other as a contact card, and changes to
 * contacts reach the loaded rows through `followMembers`.
 */
import { use, useCallback, useState } from 'react'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { PillScrollTabBar } from '@/components/tab/PillScrollTabBar'
import { ExposureContainer } from '@/core/exposure/ExposureContainer'
import type { Follow } from '@/core/list/Follow'
import { usePagedList } from '@/core/list/usePagedList'
import { usePageContext } from '@/core/page/PageContext'
import { type CircleMember, getJobCircleMembers } from '@/page/content/circle/job/jobCircleApi'
import { JobCircleContext } from '@/page/job/JobCircleContext'
import { NetworkAddFriendCard } from '@/page/network/card/NetworkAddFriendCard'
import { followContacts } from '@/page/network/followContacts'
import { get5TabCardAvtiveText } from '@/page/network/networkTabs'

const { Frame, Blank } = makeParts(tokens => ({
  Frame: view({ flex: 1, backgroundColor: tokens['bg-card'] }),
  Blank: view({ height: 72 }),
}))

const sorts = [
  { id: 'all', name: '全部' },
  /** Those who have jobs to offer. */
  { id: 'has_position', name: '有职位' },
]

/**
 * The first of the three that is neither null nor undefined wins: a row without `id` whose card
 * has the `ktid` 12 gets the key '12'.
 */
const keyOf = ({ id, card }: CircleMember) => String(id ?? card?.ktid ?? card?.id)
const isBlank = ({ type }: CircleMember) => type === 'whiteboard'

/**
 * A blank row gets an `id` made of page and index, so the third row of page 2 becomes `blank_2_2`.
 * As `...row` is spread after it, an `id` that the row brings itself wins.
 */
async function fetchMembers(page: number, { sort }: { sort: string }) {
  const { list, remain } = await getJobCircleMembers(sort, page)
  // Blank rows have no number, and rows that share one are shown once.
  const rows = list?.map((row, index) => (isBlank(row) ? { id: `blank_${page}_${index}`, ...row } : row))
  // The second part is the page to go on with: after page 1 it is 2.
  return [{ list: rows, remain }, page + 1] as const
}

/**
 * `followContacts` works on contacts while the list holds rows, so the `card` is picked out of
 * each row. `?? []` lets `flatMap` skip rows that have none. The cards are handed on as the same
 * objects, not as copies.
 */
const followMembers: Follow<CircleMember> = change =>
  followContacts(apply => change(rows => apply(rows.flatMap(({ card }) => card ?? []))))

/** The people of the job circle. */
export function JobCircleMemberList(_props: { tabLabel?: string }) {
  const { req } = usePageContext()
  const { refreshTrigger } = use(JobCircleContext)
  const [active, setActive] = useState(0)
  const sort = sorts[active]?.id ?? 'all'
  // `fetchMembers` reads only `sort`. `refreshTrigger` is in the filter so that a refresh gives a
  // different filter although the pill is the same.
  const members = usePagedList({ fetcher: fetchMembers, filter: { sort, refreshTrigger }, follow: followMembers })

  // Depends on `req` alone, so that switching pills does not hand the list a new function.
  const renderMember = useCallback(
    ({ item, index }: { item: CircleMember; index: number }) =>
      isBlank(item) ? (
        <Blank />
      ) : (
        <NetworkAddFriendCard
          {...item}
          index={index}
          req={req}
          exposure_key={keyOf(item)}
          forbiddenLongPress
          activeText={get5TabCardAvtiveText(item)}
          card_info_type={3}
          activeStyle="green"
          inProfileLcpAb={false}
          from="jobCircle"
        />
      ),
    [req],
  )
  return (
    <Frame>
      <PillScrollTabBar tabs={sorts.map(({ name }) => name)} activeTab={active} goToPage={setActive} />
      <ExposureContainer exposureMode="virtualList">
        <PagedFlatList
          pages={members}
          keyExtractor={keyOf}
          renderItem={renderMember}
          emptyText={active === 0 ? '这里还没有人' : '还没有人带着职位来'}
        />
      </ExposureContainer>
    </Frame>
  )
}
