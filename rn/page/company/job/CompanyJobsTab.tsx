/*
 * Shows a company's jobs as cards beneath a row of filters. A filter store built from the source
 * holds the choices, and its search query, together with webcid, forms the filter of the paged
 * list, which gets its pages from the same source. Cards take their slides from the list as it
 * stands when they ask. The filter row is hidden only when the list is empty and nothing is
 * filtered; with a filter set it stays, so that the choice can be undone.
 */
import { observer } from 'mobx-react-lite'
import { useMemo, useRef, useState } from 'react'
import { IconPicture } from '@/components/icon/IconPicture'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { makeParts } from '@/components/parts/makeParts'
import { touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { usePagedList } from '@/core/list/usePagedList'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import type { CompanyPing } from '@/page/company/data/CompanyPing'
import { CompanyJobCard, tellJobsOnce } from '@/page/company/job/CompanyJobCard'
import { CompanyJobFilterStore } from '@/page/company/job/CompanyJobFilterStore'
import { CompanyJobFilters } from '@/page/company/job/CompanyJobFilters'
import { type CompanyJobSource, homeJobs } from '@/page/company/job/companyJobSources'
import { followJobs } from '@/page/job/card/followJobs'
import { slidesOf } from '@/page/job/card/openJob'
import type { JobCardRecord } from '@/page/job/JobCardRecord'

interface CompanyJobsTabProps {
  webcid?: string
  ping: CompanyPing
  /** How the page asks for them. */
  source?: CompanyJobSource
}

const { Search } = makeParts(() => ({
  Search: touchable({ alignItems: 'center', justifyContent: 'center', width: 48, height: 44 }),
}))

/**
 * The id stands in only when ejid is null or undefined, and String gives the list a text key in
 * either case.
 */
const keyOf = ({ ejid, id }: JobCardRecord) => String(ejid ?? id)

/** The open jobs of a company. The page around them scrolls. */
export const CompanyJobsTab = observer(function CompanyJobsTab({
  webcid,
  ping,
  source = homeJobs,
}: CompanyJobsTabProps) {
  const page = usePageContext()
  const { tokens } = useTheme()
  const { version, u } = page.auth_info
  // The initializer runs on the first render only, so one store keeps the choices across renders.
  // A later change of source or webcid does not reach it.
  const [filter] = useState(() => {
    const filter = new CompanyJobFilterStore(source, webcid)
    filter.setAuthInfo({ version, u })
    return filter
  })
  const { sid, questions, isFiltered } = filter
  const jobs = usePagedList({
    // The page is spread last and so wins over a page in the query. The second element is the
    // number of the next page: after page 1 comes 2.
    fetcher: async (page, query: object) => [await source.getJobs({ ...query, page }), page + 1],
    filter: { webcid, ...filter.getSearchQuery() },
    follow: followJobs,
  })
  // Rewritten on every render, this ref lets the memoized renderer below reach the newest list
  // without depending on it; otherwise each loaded page would make a new renderer.
  const shown = useRef(jobs.list)
  shown.current = jobs.list

  // A new sid or ping brings a new tellJobsOnce, so what was already recorded is forgotten and
  // cards can be recorded again under the new sid.
  const renderJob = useMemo(() => {
    const tell = tellJobsOnce(ping)
    const getSlides = () => slidesOf(shown.current)
    return ({ item, index }: { item: JobCardRecord; index: number }) => (
      <CompanyJobCard value={item} cardIndex={index} sid={sid} ping={tell} getSlides={getSlides} />
    )
  }, [sid, ping])

  const search = () => openSchemaThrottle(page, screenRoute('CompanyJobSearchPage', { webcid, fr: 'company_index' }))
  return (
    <>
      {jobs.status === 'empty' && !isFiltered ? null : (
        <CompanyJobFilters
          questions={questions}
          status={filter.isLoaded ? 'success' : filter.loaderStatus}
          onOpen={filter.ask}
          onRetry={filter.setOptions}
          onChoose={filter.choose}
          corner={
            <Search accessibilityLabel="搜索职位" onPress={search}>
              <IconPicture kind="search" size={18} color={tokens['common-secondary']} />
            </Search>
          }
        />
      )}
      <PagedFlatList
        pages={jobs}
        keyExtractor={keyOf}
        renderItem={renderJob}
        scrollEnabled={false}
        style={room}
        emptyText={isFiltered ? '没有符合条件的职位' : '这家公司还没有在招的职位'}
        footerText="没有更多职位了"
      />
    </>
  )
})

const room = { paddingTop: 8 }
