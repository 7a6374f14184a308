import { memo, useState } from 'react'
import { PageSpin } from '@/components/page/PageSpin'
import { ScrollableTabBar } from '@/components/tab/ScrollableTabBar'
import { TabPane } from '@/components/tab/TabPane'
import { useTabPlace } from '@/components/tab/useTabPlace'
import { loadLater } from '@/core/util/loadLater'
import { pingSearchTabClick } from '@/page/search/result/pingSearchTabClick'
import { SearchTabContext } from '@/page/search/SearchPageContext'
import { TABS, type TabKey, tabIndexOf } from '@/page/search/searchTabs'
import type { ResultViewProps } from '@/page/search/useSearchWord'

/** No view is evaluated before it is shown, nor drawn anew when it is shown again. */
const later = (load: () => Promise<{ default: React.ComponentType<ResultViewProps> }>) =>
  memo(loadLater(load, <PageSpin />))

const views: Record<TabKey, React.ComponentType<ResultViewProps>> = {
  everything: later(() => import('@/page/search/result/SearchResultPage')),
  contact: later(() => import('@/page/search/people/SearchListContact')),
  community: later(() => import('@/page/search/community/SearchListCommunity')),
  job: later(() => import('@/page/search/list/SearchResultListPage')),
}

interface Props {
  /** Of the tab in front. */
  ptype: TabKey
  word: string
  onTabChange: (ptype: TabKey) => void
}

const titles = TABS.map(({ label }) => label)

/** The results of a word, in one view for each kind. They rest while another word is typed. */
export const SearchResultTabView = memo(function SearchResultTabView({ ptype, word, onTabChange }: Props) {
  const activeTab = tabIndexOf(ptype)
  const place = useTabPlace(activeTab)
  const goToPage = (index: number) => {
    const tab = TABS[index]
    if (!tab || index === activeTab) return
    pingSearchTabClick({ from: ptype, to: tab.ptype, query: word })
    onTabChange(tab.ptype)
  }
  return (
    <SearchTabContext value={ptype}>
      <ScrollableTabBar
        tabs={titles}
        activeTab={activeTab}
        goToPage={goToPage}
        scrollValue={place}
        tabsStyle={packed}
      />
      {TABS.map(tab => (
        <TabPane key={tab.ptype} isActive={tab.ptype === ptype}>
          <ResultView ptype={tab.ptype} word={word} isActive={tab.ptype === ptype} />
        </TabPane>
      ))}
    </SearchTabContext>
  )
})

const packed = { flexGrow: 0 }

/** A view learns of a new word when it is shown: until then it asks for nothing. */
function ResultView({ ptype, word, isActive }: { ptype: TabKey; word: string; isActive: boolean }) {
  const [shown, setShown] = useState(word)
  if (isActive && shown !== word) setShown(word)
  const View = views[ptype]
  return <View searchValue={isActive ? word : shown} />
}
