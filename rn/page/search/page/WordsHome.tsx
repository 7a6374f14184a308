/*
 * Loads and draws the words offered before a search, with the history above the recommendations.
 * They are read from the home store inside an observer, so a change there redraws them. A tap in
 * either section ends in `onSearch`.
 */
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { BlockLoader } from '@/components/page/BlockLoader'
import { type ClickSource, noteClickSource, SearchClickSource } from '@/page/search/clickSources'
import { HomeList } from '@/page/search/home/HomeList'
import type { SearchHomeStore } from '@/page/search/home/SearchHomeStore'
import { SearchHistorySection, SearchRecommendSection } from '@/page/search/home/TagSection'

interface Props {
  home: SearchHomeStore
  onSearch: (word: string) => void
}

/** The home of a page that searches for one thing: words that were looked for, and some to begin with. */
export const WordsHome = observer(function WordsHome({ home, onSearch }: Props) {
  // Loads on mount, and again if another store is passed. `void` drops what `loadData` returns,
  // since an effect may return nothing but a clean-up function.
  useEffect(() => void home.loadData(), [home])
  const { data, history, loading_status, errorMsg, loadData } = home
  // Makes a tap handler for one section. The source is noted before the search starts, so that
  // what reads it during the search finds this tap and not an earlier one.
  const from = (source: ClickSource) => (word: string) => {
    noteClickSource(source)
    onSearch(word)
  }
  return (
    <HomeList>
      <BlockLoader status={loading_status || 'success'} loaderErrorTitle={errorMsg} onErrorClick={loadData} />
      <SearchHistorySection
        tags={history}
        show_more
        show_clear_all
        show_tag_delete
        clickTag={from(SearchClickSource.history)}
        clickDelTag={home.removeWord}
        clickClearAll={home.clearHistory}
      />
      <SearchRecommendSection
        title={data?.recs?.title || undefined}
        tags={data?.recs?.data}
        clickTag={from(SearchClickSource.recommended)}
      />
    </HomeList>
  )
})
