import { observer } from 'mobx-react-lite'
import { type ReactElement, type Ref, useCallback } from 'react'
import type { FlatList } from 'react-native'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { ListCardSkeleton } from '@/components/skeleton/ListCardSkeleton'
import { ExposureContainer } from '@/core/exposure/ExposureContainer'
import { BigJobCard } from '@/page/job/card/BigJobCard'
import type { JobListStore } from '@/page/job/home/JobListStore'
import type { JobCardRecord } from '@/page/job/JobCardRecord'
import type { JobPing } from '@/page/job/jobPing'

interface Props {
  store: JobListStore
  sid: string
  ping: JobPing
  header: ReactElement
  listRef: Ref<FlatList<JobCardRecord>>
  onRefresh: () => void
}

const { Frame } = makeParts(tokens => ({
  Frame: view({ flex: 1, backgroundColor: tokens['bg-page'] }),
}))

const keyOf = ({ ejid, id }: JobCardRecord) => String(ejid ?? id)

/** The jobs that are recommended, below the ways to the member's own. */
export const SeekerJobView = observer(function SeekerJobView({ store, sid, ping, header, onRefresh, listRef }: Props) {
  const { showListData, fromSuffix, getSlides, pages } = store
  const renderJob = useCallback(
    ({ item, index }: { item: JobCardRecord; index: number }) => (
      <BigJobCard
        value={item}
        cardIndex={index}
        ping={ping}
        sid={sid}
        fromSuffix={fromSuffix}
        showFeedbackEntrance
        getSlides={getSlides}
      />
    ),
    [ping, sid, fromSuffix, getSlides],
  )
  return (
    <Frame>
      <ExposureContainer exposureMode="virtualList">
        <PagedFlatList
          listRef={listRef}
          isMainScrollView
          pages={{ ...pages.of(showListData), refresh: onRefresh }}
          keyExtractor={keyOf}
          renderItem={renderJob}
          ListHeaderComponent={header}
          skeleton={<ListCardSkeleton />}
          emptyText="没有更多职位了"
        />
      </ExposureContainer>
    </Frame>
  )
})
