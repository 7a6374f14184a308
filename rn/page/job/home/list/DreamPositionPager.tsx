import { observer } from 'mobx-react-lite'
import { useCallback, useEffect } from 'react'
import { Animated, type ListRenderItemInfo, useWindowDimensions, View } from 'react-native'
import { KTFlatList } from '@/components/list/KTFlatList'
import { usePager } from '@/components/tab/usePager'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import type { JobTab } from '@/page/job/home/JobTab'
import { choosePosition } from '@/page/job/home/list/choosePosition'
import { JobRow, keyOfJob } from '@/page/job/home/list/JobRow'
import { JobsEnd, JobsSkeleton } from '@/page/job/home/list/JobsEnd'
import type { JobCardRecord } from '@/page/job/JobCardRecord'

/** The lists of the expected positions side by side. Only the chosen one has jobs: the others are as they begin. */
export const DreamPositionPager = observer(function DreamPositionPager({ tab }: { tab: JobTab }) {
  const { width } = useWindowDimensions()
  const { lv3Position, currentLv3Position } = tab.list.filters
  const positions = Object.keys(lv3Position)
  const chosen = positions.indexOf(currentLv3Position)
  const { scrollProps, activeTab, goToPage } = usePager({
    initialPage: chosen,
    width,
    count: positions.length,
    onChangeTab: ({ i }) => choosePosition(tab, positions[i] ?? ''),
  })
  const follow = useEffectEvent(goToPage)
  // A swipe may end while further jobs are on their way: then nothing was chosen, and it goes back.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the page that was reached is one to go back from
  useEffect(() => follow(chosen), [chosen, activeTab])

  return (
    <Animated.ScrollView
      {...scrollProps}
      horizontal
      pagingEnabled
      scrollEnabled={!tab.list.isLoadingMore}
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
    >
      {positions.map((position, index) => (
        <View key={position} aria-hidden={index !== chosen} style={{ width }}>
          {index === chosen ? <PositionJobs tab={tab} /> : <JobsSkeleton />}
        </View>
      ))}
    </Animated.ScrollView>
  )
})

/** A list within a row of the tab's own list, by whose scrolling it knows what to draw. */
const PositionJobs = observer(function PositionJobs({ tab }: { tab: JobTab }) {
  const { list, exposure } = tab
  const renderJob = useCallback(
    ({ item, index }: ListRenderItemInfo<JobCardRecord>) => <JobRow tab={tab} job={item} place={index} />,
    [tab],
  )
  return (
    <KTFlatList
      data={list.listData}
      keyExtractor={keyOfJob}
      renderItem={renderJob}
      onViewableItemsChanged={exposure.onViewableItemsChanged}
      scrollEnabled={false}
      onEndReached={list.reachEnd}
      onEndReachedThreshold={0.5}
      ListFooterComponent={<JobsEnd tab={tab} />}
    />
  )
})
