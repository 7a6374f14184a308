/*
 * Shows the radar under a single level of tabs, with a strip of trends above the list when there
 * are some. The route's two values go to `useRadarTabs` and again into the list's query, beside
 * the type and position of the chosen tab. `RadarList` fetches through `fetchRadar` and draws its
 * rows through `renderRow`, which adds the member's card and the unlock handler.
 */
import { useCallback } from 'react'
import { ScrollView } from 'react-native'
import { Page } from '@/components/page/Page'
import { useMyCard } from '@/core/member/useMyCard'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import type { UnlockClick } from '@/page/network/card/context/CardProps'
import { serverPaths } from '@/page/network/data/serverPaths'
import { fetchRadarItems } from '@/page/network/radar/fetchRadarItems'
import type { RadarItem } from '@/page/network/radar/RadarItem'
import { RadarList, type RadarRow } from '@/page/network/radar/RadarList'
import { RadarListItem } from '@/page/network/radar/RadarListItem'
import { RadarTabBar } from '@/page/network/radar/RadarTabBar'
import { RadarTrendCard } from '@/page/network/radar/RadarTrendCard'
import { unlockRadarPerson } from '@/page/network/radar/unlockRadarPerson'
import { useRadarTabs } from '@/page/network/radar/useRadarTabs'
import type { TrendCardItem } from '@/page/network/trend/TrendCardItem'

const route = record({ from_tag_type: text, from_biz_id: text })

const from = 'network_radar'
const room = { paddingVertical: 12, paddingRight: 12 }

/**
 * Stands outside the component, so it stays the same function from one render to the next and
 * `renderRow` need not depend on it. A new function each time would defeat the `memo` of
 * `RadarListItem`.
 */
const unlock = ({ ktid }: RadarItem, click: UnlockClick) => unlockRadarPerson(ktid, click)

/**
 * `RadarList` calls this when a reply brought at least one trend. The place in the list serves as
 * key and also goes to the card, which treats position 0 as the first.
 */
const renderTrends = (trends: readonly TrendCardItem[]) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={room}>
    {trends.map((item, position) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a trend has no name
      <RadarTrendCard key={position} item={item} position={position} from={from} />
    ))}
  </ScrollView>
)

/** People and news that the server has picked for the member. */
export default function NetworkRadar() {
  const { data: mycard } = useMyCard()
  const { from_tag_type, from_biz_id } = useRoute(route)
  const source = { from_tag_type, from_biz_id }
  const { radar_tabs, active_index, init, loadTabs, onChange } = useRadarTabs(source)
  // With no tabs yet the lookup gives `undefined`, so type and position stay undefined instead of
  // throwing.
  const { type, position_id } = radar_tabs[active_index] ?? {}
  const fetchRadar = useEffectEvent((page: number, query: object) => {
    // Whoever tries the list again wants its tabs, too.
    if (radar_tabs.length === 0) loadTabs()
    return fetchRadarItems(serverPaths.radarPeople, page, query)
  })
  // Depends on `mycard` alone; the other props are constants of the module. When the card arrives,
  // the rows are drawn again with it.
  const renderRow = useCallback(
    (row: RadarRow) => <RadarListItem {...row} mycard={mycard} from={from} unlockPress={unlock} />,
    [mycard],
  )
  return (
    <Page pageTitle="人脉雷达" loaderStatus={init ? 'success' : 'loading'}>
      {radar_tabs.length > 1 ? <RadarTabBar tabs={radar_tabs} active_index={active_index} onChange={onChange} /> : null}
      <RadarList
        fetcher={fetchRadar}
        query={{ type, position_id, ...source }}
        renderRow={renderRow}
        renderTrends={renderTrends}
      />
    </Page>
  )
}
