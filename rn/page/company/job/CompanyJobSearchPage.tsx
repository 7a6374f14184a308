/*
 * A page for searching the jobs of one company, in three steps: home with positions to pick,
 * suggestions while typing, and results with filters. useSearchSteps decides which pane is active,
 * while the store holds the input, suggestions, filter options and found jobs. Typed text, a
 * suggestion or a picked position all go through the same search function, which informs the steps
 * first and then the store.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useMemo } from 'react'
import { SearchBar } from '@/components/bar/SearchBar'
import { useSearchSteps } from '@/components/hook/useSearchSteps'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { Page } from '@/components/page/Page'
import { TabPane } from '@/components/tab/TabPane'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { injectStore, useStore } from '@/core/store/injectStore'
import { ping } from '@/core/tracking/ping'
import { CompanyJobCard } from '@/page/company/job/CompanyJobCard'
import { CompanyJobFilters } from '@/page/company/job/CompanyJobFilters'
import { CompanySearchJobStore } from '@/page/company/job/CompanySearchJobStore'
import { JobSearchHome } from '@/page/company/job/JobSearchHome'
import { JobSuggestions } from '@/page/company/job/JobSuggestions'
import type { JobCardRecord } from '@/page/job/JobCardRecord'

const route = record({ webcid: text, fr: text })

/** Looks for jobs of one company. */
const SearchPage = observer(function SearchPage() {
  const { webcid, fr } = useRoute(route)
  const store = useStore<CompanySearchJobStore>('CompanySearchJobStore')
  const { bar, currentView, arrival, searchValue, handleSearchSubmit } = useSearchSteps({ focusAfter: 300 })

  useEffect(() => {
    // Set before the options are requested. Arriving from the company page sends 1, any other
    // origin 0.
    store.setExtraParams({ webcid, ignore_vip_control: fr === 'company_index' ? 1 : 0 })
    store.getSelectData({ webcid })
    ping('bprofile_company_job_search_page_show', { webcid })
    // What listen returns becomes the cleanup, so it runs on leaving and before the effect starts
    // over.
    return store.listen()
  }, [store, webcid, fr])

  useEffect(() => {
    // The store gets the text in every step, but suggestions are requested only while their pane
    // is open.
    store.setInputVal(searchValue)
    if (currentView !== 'sug') return
    // Waits for a pause in typing: three letters 100 ms apart clear the first two timers, and one
    // request goes out 300 ms after the last.
    const pause = setTimeout(store.getSugResult, 300)
    return () => clearTimeout(pause)
  }, [store, searchValue, currentView])

  // A picked position comes with an empty title; typed text comes without a position.
  const search = (title: string, position?: string) => {
    handleSearchSubmit(title)
    store.search(title, position)
  }
  // The first group of options is taken for the positions. Its entries are flattened into one
  // list, and those without a value fall out.
  const [positions] = store.selectData
  return (
    <Page CustomTitleBar={<SearchBar {...bar} placeholder="搜索职位" onSearch={search} />}>
      <TabPane isActive={currentView === 'home'} arrival={arrival}>
        <JobSearchHome
          positions={positions?.list.flatMap(({ value }) => value || []) ?? []}
          onChoose={position => search('', position)}
        />
      </TabPane>
      <TabPane isActive={currentView === 'sug'}>
        <JobSuggestions typed={searchValue.trim()} titles={store.sugList.map(({ text }) => text)} onSearch={search} />
      </TabPane>
      <TabPane isActive={currentView === 'result'} arrival={arrival}>
        <Results webcid={webcid} />
      </TabPane>
    </Page>
  )
})

/**
 * Observes the store by itself, so changes in the found jobs or filters need not redraw the search
 * bar and the other panes.
 */
const Results = observer(function Results({ webcid }: { webcid?: string }) {
  const store = useStore<CompanySearchJobStore>('CompanySearchJobStore')
  // Kept for as long as the store is the same, so the list gets a stable function. sid is read
  // when a card is drawn, not when the function is made, so a card drawn after a new choice
  // carries the new id.
  const renderJob = useMemo(
    () =>
      ({ item, index }: { item: JobCardRecord; index: number }) => (
        <CompanyJobCard value={item} cardIndex={index} sid={store.sid} ping={store.ping} getSlides={store.getSlides} />
      ),
    [store],
  )
  return (
    <>
      <CompanyJobFilters
        questions={store.questions}
        status={store.selectStatus}
        onRetry={() => store.getSelectData({ webcid })}
        onChoose={store.choose}
      />
      <PagedFlatList
        pages={store.pages.of(store.feeds)}
        keyExtractor={keyOf}
        renderItem={renderJob}
        style={room}
        emptyText="没有找到相关职位"
        footerText="没有更多职位了"
      />
    </>
  )
})

/**
 * Prefers ejid and falls back to id, turned into the string that a list key has to be.
 */
const keyOf = ({ ejid, id }: JobCardRecord) => String(ejid ?? id)
const room = { paddingTop: 8 }

/**
 * The name under which the store is given here is the one that SearchPage and Results ask for, so
 * all of them must change together.
 */
const CompanyJobSearchPage = injectStore(SearchPage, { CompanySearchJobStore })
export default CompanyJobSearchPage
