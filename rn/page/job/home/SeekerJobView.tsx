import { observer } from 'mobx-react-lite'
import { type ReactElement, type ReactNode, useCallback } from 'react'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { ListCardSkeleton } from '@/components/skeleton/ListCardSkeleton'
import { ExposureContainer } from '@/core/exposure/ExposureContainer'
import { BigJobCard } from '@/page/job/card/BigJobCard'
import type { JobTab } from '@/page/job/home/JobTab'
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

const { Frame } = makeParts(tokens => ({
  Frame: view({ flex: 1, backgroundColor: tokens['bg-page'] }),
}))

const keyOf = ({ ejid, id }: JobCardRecord) => String(ejid ?? id)

/** The jobs that are recommended, below the ways to the member's own. */
export const SeekerJobView = observer(function SeekerJobView({ tab, header, guidePage, guides }: Props) {
  const { sid, ping, listRef, refreshAll } = tab
  const { showListData, fromSuffix, getSlides, pages } = tab.list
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
      {guidePage ?? (
        <ExposureContainer exposureMode="virtualList">
          <PagedFlatList
            listRef={listRef}
            isMainScrollView
            pages={{ ...pages.of(showListData), refresh: refreshAll }}
            keyExtractor={keyOf}
            renderItem={renderJob}
            ListHeaderComponent={header}
            skeleton={<ListCardSkeleton />}
            emptyText="没有更多职位了"
          />
        </ExposureContainer>
      )}
      {guides}
    </Frame>
  )
})
