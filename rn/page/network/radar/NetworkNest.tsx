/*
 * Shows people of the radar under tabs that may have a second level. The route's values and the
 * member's `u` form `source`, which goes both to the tabs' hook and into the list's query. The
 * hook answers with the tabs and what is chosen in both levels; from these come the type, position
 * and sub type that the list asks for. Rows can switch tabs in turn through `jumpToNestTabs`.
 */
import { useCallback } from 'react'
import { Page } from '@/components/page/Page'
import { useMyCard } from '@/core/member/useMyCard'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { serverPaths } from '@/page/network/data/serverPaths'
import { fetchRadarItems } from '@/page/network/radar/fetchRadarItems'
import { NestListItem } from '@/page/network/radar/NestListItem'
import { NestSubTabs } from '@/page/network/radar/NestSubTabs'
import { RadarList, type RadarRow } from '@/page/network/radar/RadarList'
import { RadarTabBar } from '@/page/network/radar/RadarTabBar'
import { useRadarLevelTabs } from '@/page/network/radar/useRadarLevelTabs'

const route = record({
  from_tag_type: text,
  from_biz_id: text,
  sub_from_tag_type: text,
  department: text,
  degree: text,
  recall: text,
  old_tag_type: text,
  old_tag_text: text,
  old_query_param: text,
  jump_mem_fr: text,
})

const from = 'network_nest'
/** Guides and some lights name the tab to which they lead. */
const tabTarget = record({ tab_type: text }, 'tab_type')

/** The radar by kinds of people, some of them with kinds of their own. */
export default function NetworkNest() {
  const { auth_info } = usePageContext()
  const { data: mycard } = useMyCard()
  const { from_tag_type, from_biz_id, sub_from_tag_type, department, degree, recall, jump_mem_fr, ...given } =
    useRoute(route)
  const { old_tag_type, old_tag_text, old_query_param } = given
  // Sent with the tabs' request and the list's alike, so a field added here reaches both.
  // `jump_mem_fr` is left out on purpose of neither: it goes to the rows alone.
  const source = {
    u: auth_info.u,
    from_tag_type,
    from_biz_id,
    sub_from_tag_type,
    department,
    degree,
    recall,
    old_tag_type,
    old_tag_text,
    old_query_param,
  }
  const { tabs, levels, active_index, active_sub_index, init, ...change } = useRadarLevelTabs(source)
  const { loadTabs, chooseTab, chooseSubTab } = change
  // Before there are tabs `active_index` is -1. The lookup then finds nothing, and the empty
  // object leaves all four values undefined.
  const { type: tab_type, text: tab_text, position_id, industry_text } = tabs[active_index] ?? {}
  const subTabs = levels[active_index]?.tabs ?? []

  // `loadTabs` is not awaited: the list's own request goes out at once with the query it was
  // handed.
  const fetchNest = useEffectEvent((page: number, query: object) => {
    // Whoever tries the list again wants its tabs, too.
    if (tabs.length === 0) loadTabs()
    return fetchRadarItems(serverPaths.nestPeople, page, query)
  })
  // The check for `undefined` matters: a target that names no tab would otherwise match the first
  // tab without a type. When no tab matches, `findIndex` gives -1 and the choice stays as it was.
  const jumpToNestTabs = useEffectEvent((target: object) => {
    const index = tabs.findIndex(({ type }) => type !== undefined && type === tabTarget(target)?.tab_type)
    if (index >= 0) chooseTab(index)
  })
  // A change in one of these values makes a new `renderRow`, and with it a new `renderItem` in
  // `RadarList`, so the rows are drawn with the new tab or card.
  const renderRow = useCallback(
    (row: RadarRow) => (
      <NestListItem {...row} {...{ mycard, from, tab_text, tab_type, recall, jump_mem_fr, jumpToNestTabs }} />
    ),
    [mycard, tab_text, tab_type, recall, jump_mem_fr],
  )
  return (
    <Page pageTitle="人脉雷达" loaderStatus={init ? 'success' : 'loading'}>
      {tabs.length > 1 ? (
        <RadarTabBar tabs={tabs} active_index={active_index} onChange={(_tab, index) => chooseTab(index)} />
      ) : null}
      {subTabs.length > 0 ? (
        <NestSubTabs
          tabs={subTabs}
          active_index={active_sub_index}
          industry_text={industry_text}
          onChange={chooseSubTab}
        />
      ) : null}
      <RadarList
        fetcher={fetchNest}
        query={{ type: tab_type, position_id, sub_type: subTabs[active_sub_index]?.type, ...source }}
        renderRow={renderRow}
      />
    </Page>
  )
}
