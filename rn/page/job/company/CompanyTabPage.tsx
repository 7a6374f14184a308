/*
 * Shows the hiring companies of the chosen tab in one virtual list. The tab bar and a line of
 * advice are rows of that list, ahead of the companies, so everything scrolls together. The store
 * holds the tabs, the companies and the state of loading: a tap on a tab changes it, and the rows
 * and the footer redraw from it.
 */
import { observer } from 'mobx-react-lite'
import { useCallback, useEffect, useMemo, useRef } from 'react'
import type { FlatList, ListRenderItemInfo } from 'react-native'
import { KTFlatList } from '@/components/list/KTFlatList'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { ExposureContainer } from '@/core/exposure/ExposureContainer'
import { ping } from '@/core/tracking/ping'
import { CompanyCard } from '@/page/job/company/CompanyCard'
import { CompanyListEnd } from '@/page/job/company/CompanyListEnd'
import { CompanyTabBar } from '@/page/job/company/CompanyTabBar'
import type { CompanyTabStore } from '@/page/job/company/CompanyTabStore'
import type { CompanyTab, HiringCompany } from '@/page/job/company/HiringCompany'
import { useCompanyPings } from '@/page/job/company/useCompanyPings'

interface Props {
  /** That of the page around it. */
  store: CompanyTabStore
  /** It stands in the job-search circle, where rows are as wide as the screen. */
  isJobCircleExp?: boolean
}

/** Rows ahead of the companies. */
const topRows = ['tab-bar', 'whiteboard'] as const

/**
 * The two top rows are plain strings and companies are records, which is how rendering and keys
 * tell them apart.
 */
type Row = (typeof topRows)[number] | HiringCompany

const { Frame, Whiteboard } = makeParts(tokens => ({
  Frame: view({ flex: 1, backgroundColor: tokens['bg-page'] }),
  Whiteboard: text({
    paddingHorizontal: 12,
    paddingTop: 6,
    paddingBottom: 8,
    fontSize: 12,
    lineHeight: 17,
    color: tokens['common-tertiary'],
    backgroundColor: tokens['bg-page'],
  }),
}))

/** Companies that are hiring now. */
export const CompanyTabPage = observer(function CompanyTabPage({ store, isJobCircleExp = false }: Props) {
  const listRef = useRef<FlatList<Row>>(null)
  // Read during render so that the observer tracks them; the row callback below then works with
  // these values.
  const { list, tab, pageAB, pages, loadMoreStatus } = store
  const tab_id = tab?.tab_id
  const tellInView = useCompanyPings()
  // Whatever init returns is given to React as the cleanup, so it has to be a function or nothing.
  useEffect(() => store.init(), [store])

  const rows = useMemo<Row[]>(() => [...topRows, ...list], [list])
  // Reads the tab index from the store at the moment of the tap, so the callback need not be
  // rebuilt when the tab changes. The `tab_id` that is reported is that of the tapped tab and
  // hides the outer one, which is still the current tab.
  const chooseTab = useCallback(
    ({ tab_id }: CompanyTab, index: number) => {
      // The second tap of a double tap.
      if (index === store.tab_index) return
      store.changeList()
      ping('job_index_seeker.company_tab.rec_tag.click', { tab: tab_id })
      // The rejection is swallowed here, as errors are drawn by CompanyListEnd from the store.
      store.getCompanyJobList({ page: 0, tab_index: index }).catch(() => {})
      listRef.current?.scrollToOffset({ offset: 0, animated: true })
    },
    [store],
  )
  // The dependencies cover every value the rows use: a new tab or a first company gives a new
  // function, which lets rows be drawn again.
  const renderRow = useCallback(
    ({ item }: ListRenderItemInfo<Row>) => {
      if (item === 'tab-bar') {
        return <CompanyTabBar store={store} isJobCircleExp={isJobCircleExp} onTabClick={chooseTab} />
      }
      if (item === 'whiteboard') {
        // Without companies the row renders nothing but stays in the data, so the companies still
        // begin at index 2 and the sticky indices still fit.
        return list.length > 0 ? <Whiteboard>点开公司，看在招职位和员工点评</Whiteboard> : null
      }
      return <CompanyCard company={item} tab_id={tab_id} pageAB={pageAB} isJobCircleExp={isJobCircleExp} />
    },
    [store, isJobCircleExp, chooseTab, list.length, tab_id, pageAB],
  )
  return (
    <Frame>
      <ExposureContainer exposureMode="virtualList">
        <KTFlatList
          listRef={listRef}
          isMainScrollView={false}
          data={rows}
          keyExtractor={keyOf}
          renderItem={renderRow}
          stickyHeaderIndices={isJobCircleExp ? second : first}
          showsVerticalScrollIndicator={false}
          nestedScrollEnabled
          scrollEventThrottle={3}
          refreshing={pages.refreshing}
          onRefresh={pages.refresh}
          onEndReached={() => {
            // What has failed waits for a tap.
            if (loadMoreStatus === 'success') pages.loadMore()
          }}
          onEndReachedThreshold={0.5}
          viewabilityConfig={halfInView}
          onViewableItemsChanged={({ viewableItems }) => tellInView(viewableItems, tab_id)}
          ListFooterComponent={<CompanyListEnd store={store} />}
        />
      </ExposureContainer>
    </Frame>
  )
})

/**
 * The first company is row 2, so `webcid` 88 gives the key "88-0". The position keeps keys
 * distinct when a company is listed twice.
 */
const keyOf = (row: Row, index: number) => (typeof row === 'string' ? row : `${row.webcid}-${index - topRows.length}`)
/**
 * Kept outside the component, so the list receives the same arrays at each render.
 */
const first = [0]
const second = [1]
/**
 * A row counts as seen once half of its own height is visible.
 */
const halfInView = { itemVisiblePercentThreshold: 50 }
