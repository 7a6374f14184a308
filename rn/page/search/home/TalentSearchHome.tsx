/*
 * Draws the home of a people search from three sources: the home store, a store of people looked
 * at, and an optional hot list. Both stores load when the view mounts; the hot list comes through
 * useRecord. The loader is one part among others here, so whatever has arrived is drawn beside it.
 * A tapped word has its source noted, starts the search and then enters the history.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { BlockLoader } from '@/components/page/BlockLoader'
import { makeParts } from '@/components/parts/makeParts'
import { part, view } from '@/components/parts/Part'
import { useRecord } from '@/core/list/useRecord'
import { usePageContext } from '@/core/page/PageContext'
import { readAs } from '@/core/record/record'
import { JobSpeedupServiceList } from '@/page/member/JobSpeedupServiceList'
import { contactBoard } from '@/page/search/board/contactBoard'
import { fetchHotList } from '@/page/search/board/fetchHotList'
import { RankBoardTabs } from '@/page/search/board/RankBoardTabs'
import { type ClickSource, noteClickSource, SearchClickSource } from '@/page/search/clickSources'
import { MemberSearchHistoryStore } from '@/page/search/history/MemberSearchHistoryStore'
import { SearchHistoryLadyGentlemenGroup } from '@/page/search/history/SearchHistoryLadyGentlemenGroup'
import { HomeList } from '@/page/search/home/HomeList'
import { SearchHomeStore } from '@/page/search/home/SearchHomeStore'
import { SearchHistorySection, SearchRecommendSection } from '@/page/search/home/TagSection'
import { searchHome } from '@/page/search/request/homeRecords'
import { searchPaths } from '@/page/search/request/searchPaths'
import { sendRequest } from '@/page/search/request/searchRequest'

interface TalentSearchHomeProps {
  /** Starts a search on the page. Words of the boards bring a record of their own. */
  onSearch: (word: string, extra?: object) => void
  /** Goes into every record. */
  actionPingParams?: object
  /** What everybody searches for stands before the boards of people. */
  showTrendingRank?: boolean
  /** Boards of people are there, whatever the home brings. */
  showContactRanks?: boolean
  /** Of a page that adds words to the history, too. */
  home?: SearchHomeStore
}

const { Block, Services } = makeParts(() => ({
  Block: view({ paddingTop: 12, paddingHorizontal: 16 }),
  Services: part(JobSpeedupServiceList, { marginBottom: 14 }),
}))

/**
 * The record is read through searchHome, so the store gets its data in the form that this reader
 * gives it.
 */
const fetchHome = () => sendRequest({ ...searchPaths.contactHome, params: {} }).then(readAs(searchHome))
/**
 * Makes a new store at each call. Its ptype, contact, is what addHistory falls back on when it is
 * called with a word alone.
 */
export const makeTalentHome = () => new SearchHomeStore(fetchHome, { ptype: 'contact' })
/**
 * A hook cannot be called under a condition, so the condition sits in the fetcher: when the ranks
 * are not wanted it answers with an empty list and asks nobody.
 */
const fetchRankList = (isShown: boolean) => (isShown ? fetchHotList() : Promise.resolve([]))

/** The home of a page that searches for people. */
export const TalentSearchHome = observer(function TalentSearchHome({ onSearch, ...props }: TalentSearchHomeProps) {
  const { actionPingParams, showTrendingRank = false, showContactRanks = false } = props
  const context = usePageContext()
  // The store of the first render is kept for good; another home passed in later is not taken up.
  const [home] = useState(() => props.home ?? makeTalentHome())
  const [people] = useState(() => new MemberSearchHistoryStore())
  // The list is empty until the answer is here. status goes into the key of the tabs, so they are
  // mounted anew when it changes and can take in boards that came late.
  const { data: newRankList = [], status } = useRecord({ fetcher: fetchRankList, filter: showContactRanks })
  // Neither store changes during the life of the view, so this runs on mount. A store passed in is
  // loaded as well, even if it already has data.
  useEffect(() => {
    home.loadData()
    people.loadData()
  }, [home, people])

  const { data, loading_status, history, sid } = home
  const { jobAccCard, recs, boards } = data ?? {}
  // Words of the boards may bring a ptype, which is handed on as an object; for others extra is
  // undefined. The history gets the word without that ptype, so it is filed under the store's own.
  // A board word 加班 of type everything calls onSearch with { ptype: 'everything' } but is added as
  // contact.
  const from = (source: ClickSource) => (word: string, ptype?: string) => {
    noteClickSource(source)
    onSearch(word, ptype ? { ptype } : undefined)
    home.addHistory(word)
  }
  const ofPeople = boards?.data ?? []
  // Order alone depends on showTrendingRank: hot list H and people boards P give H, P with it and
  // P, H without. The result is used when showContactRanks is set; otherwise the tabs get the
  // people boards by themselves.
  const contactRanks = showTrendingRank ? [...newRankList, ...ofPeople] : [...ofPeople, ...newRankList]
  return (
    <HomeList page="TalentSearchMainpage">
      <BlockLoader status={loading_status || 'success'} loaderErrorTitle={home.errorMsg} onErrorClick={home.loadData} />
      {jobAccCard ? (
        <Block>
          <Services data={jobAccCard} />
        </Block>
      ) : null}
      {data?.histories ? (
        <>
          <SearchHistorySection
            tags={history}
            show_more
            show_clear_all
            show_tag_delete
            clickTag={from(SearchClickSource.history)}
            clickDelTag={home.removeWord}
            clickClearAll={async () => {
              // Has to finish first, or the people could be read before the server has cleared
              // them. If it fails, the reload is skipped and the error goes on to the caller.
              await home.clearHistory()
              // Not awaited, so clearing counts as done without waiting for the people.
              people.loadData()
            }}
          />
          <SearchHistoryLadyGentlemenGroup member_search_history={people.member_search_history} $store={people} />
        </>
      ) : null}
      <SearchRecommendSection
        title={recs?.title || undefined}
        tags={recs?.data}
        clickTag={from(SearchClickSource.recommended)}
      />
      <Block>
        <RankBoardTabs
          // The tabs take their places once.
          key={`${sid}-${status}`}
          context={context}
          sid={sid}
          rank_list={showContactRanks ? contactRanks : ofPeople}
          customViews={contactBoard}
          ping_params={actionPingParams}
          doSearch={from(SearchClickSource.rank)}
        />
      </Block>
    </HomeList>
  )
})
