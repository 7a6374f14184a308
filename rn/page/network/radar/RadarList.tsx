import { type ReactElement, useCallback, useRef } from 'react'
import type { ListRenderItemInfo } from 'react-native'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { ExposureContainer } from '@/core/exposure/ExposureContainer'
import { usePagedList } from '@/core/list/usePagedList'
import { followContacts } from '@/page/network/followContacts'
import type { fetchRadarItems } from '@/page/network/radar/fetchRadarItems'
import { getPublishTime, type RadarItem } from '@/page/network/radar/RadarItem'
import type { TrendCardItem } from '@/page/network/trend/TrendCardItem'

export interface RadarRow {
  item: RadarItem
  index: number
  /** Of the last row above that has one. */
  prev_publish_time?: number
  exposure_key: string
}

interface Props<Query extends object> {
  fetcher: (page: number, query: Query) => ReturnType<typeof fetchRadarItems>
  /** The chosen tab, in the words of the server. */
  query: Query
  /** One that stays the same draws each row once. */
  renderRow: (row: RadarRow) => ReactElement
  renderTrends?: (trends: readonly TrendCardItem[]) => ReactElement
}

const keyOf = ({ radar_id, ktid, type }: RadarItem) => String(radar_id || ktid || type)

/** What the radar has found under a tab, day by day. */
export function RadarList<Query extends object>({ fetcher, query, renderRow, renderTrends }: Props<Query>) {
  const found = usePagedList({ fetcher, filter: query, follow: followContacts })
  const rows = useRef(found.list)
  rows.current = found.list
  const renderItem = useCallback(
    ({ item, index }: ListRenderItemInfo<RadarItem>) => {
      const above = rows.current.slice(0, rows.current.indexOf(item))
      // Guides between the people belong to no day.
      const prev_publish_time = above.map(getPublishTime).findLast(Boolean)
      return renderRow({ item, index, prev_publish_time, exposure_key: keyOf(item) })
    },
    [renderRow],
  )
  return (
    <ExposureContainer exposureMode="virtualList">
      <PagedFlatList
        pages={found}
        keyExtractor={keyOf}
        renderItem={renderItem}
        ListHeaderComponent={found.extra?.length ? renderTrends?.(found.extra) : null}
        emptyText="雷达暂时没有新发现"
      />
    </ExposureContainer>
  )
}
