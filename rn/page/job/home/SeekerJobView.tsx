import { observer } from 'mobx-react-lite'
import { type ReactElement, type ReactNode, useCallback, useMemo } from 'react'
import { type ListRenderItemInfo, View, type ViewToken } from 'react-native'
import { KTFlatList } from '@/components/list/KTFlatList'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { ExposureContainer } from '@/core/exposure/ExposureContainer'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { JobFilterRow } from '@/page/job/home/filter/JobFilterRow'
import type { JobTab } from '@/page/job/home/JobTab'
import { CompleteBanner } from '@/page/job/home/list/CompleteBanner'
import { DreamPositionPager } from '@/page/job/home/list/DreamPositionPager'
import { JobRow, keyOfJob } from '@/page/job/home/list/JobRow'
import { JobsEnd } from '@/page/job/home/list/JobsEnd'
import { ListMatchTip } from '@/page/job/home/list/ListMatchTip'
import { RefreshTip } from '@/page/job/home/list/RefreshTip'
import { JobHunttingEmptyTop } from '@/page/job/hunting/JobHunttingEmptyTop'
import type { JobCardRecord } from '@/page/job/JobCardRecord'

interface Props {
  tab: JobTab
  /** Stands above the filters and scrolls away with the jobs: the search bar, the ways to the member's own, a banner. */
  header: ReactElement
  /** Stands in the place of the header, the filters and the jobs: a question to answer first. */
  guidePage?: ReactElement
  /** Lies over the page: tips, popups and dialogs. */
  guides?: ReactNode
}

/** Rows ahead of the jobs. The first one stays at the top. */
const LIST_TOP_SECTIONS = ['sticky', 'completeBanner'] as const

type Row = (typeof LIST_TOP_SECTIONS)[number] | 'pager' | JobCardRecord

const { Frame, UnderBar } = makeParts(tokens => ({
  Frame: view({ flex: 1, backgroundColor: tokens['bg-page'] }),
  UnderBar: view({ paddingTop: 8 }),
}))

const keyOf = (row: Row) => (typeof row === 'string' ? row : keyOfJob(row))

/** The jobs that are recommended, below the ways to the member's own. */
export const SeekerJobView = observer(function SeekerJobView({ tab, header, guidePage, guides }: Props) {
  const { list, scroll, exposure } = tab
  const { listData, loaderStatus, pages } = list
  const { hasPositions } = list.filters
  const rows = useMemo<Row[]>(
    () => [...LIST_TOP_SECTIONS, ...(hasPositions ? (['pager'] as const) : listData)],
    [hasPositions, listData],
  )
  // A pager's own list reports its jobs. The handler stays: the list refuses another one later on.
  const reportJobs = useEffectEvent((change: { viewableItems: ViewToken[] }) => {
    if (!hasPositions) exposure.onViewableItemsChanged(change)
  })
  const renderRow = useCallback(
    ({ item, index }: ListRenderItemInfo<Row>) => {
      if (item === 'sticky') return <JobFilterRow tab={tab} />
      if (item === 'completeBanner') {
        return (
          <UnderBar>
            <CompleteBanner tab={tab} />
            <ListMatchTip tab={tab} />
          </UnderBar>
        )
      }
      if (item === 'pager') return <DreamPositionPager tab={tab} />
      return <JobRow tab={tab} job={item} place={index - LIST_TOP_SECTIONS.length} />
    },
    [tab],
  )
  return (
    <Frame>
      {guidePage ?? (
        <ExposureContainer exposureMode="scrollView">
          <KTFlatList
            listRef={scroll.listRef}
            isMainScrollView
            data={rows}
            keyExtractor={keyOf}
            renderItem={renderRow}
            initialNumToRender={LIST_TOP_SECTIONS.length + 6}
            stickyHeaderIndices={underHeader}
            ListHeaderComponent={
              <View onLayout={scroll.layOutHeader}>
                {header}
                {tab.isHunttingEmpty ? <JobHunttingEmptyTop /> : null}
              </View>
            }
            ListFooterComponent={hasPositions ? null : <JobsEnd tab={tab} />}
            // At the start the jobs of the last time stand there while new ones come.
            refreshing={
              (pages.refreshing && !tab.isHostRefreshing) || (loaderStatus === 'loading' && listData.length > 0)
            }
            onRefresh={tab.refreshAll}
            onEndReached={hasPositions ? undefined : list.reachEnd}
            onEndReachedThreshold={0.5}
            onLayout={scroll.layOutList}
            onScroll={tab.follow}
            scrollEventThrottle={16}
            onViewableItemsChanged={reportJobs}
          />
        </ExposureContainer>
      )}
      <RefreshTip tab={tab} />
      {guides}
    </Frame>
  )
})

const underHeader = [1]
