/*
 * Shows ranked companies under a banner and a row of tabs, with CompanyWellStore holding the data.
 * An effect calls init with the tab_name of the route; until that opening is settled a block
 * loader stands in place of the list, and afterwards HotRows draws the rows. Reaching the end of
 * the list and tapping its error both call getList, while a tab chosen in the header goes to
 * changeTab, which empties the list and asks for its first page.
 */
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import type { ListRenderItemInfo } from 'react-native'
import { BlockLoader } from '@/components/page/BlockLoader'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, touchable, view } from '@/components/parts/Part'
import { readRoute } from '@/core/config/routeFields'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { CategoryTabBar } from '@/page/content/feed/list/tabs/CategoryTabBar'
import { type CompanyWellStore, companyKey } from '@/page/content/hot/companies/CompanyWellStore'
import { RankedCompanyRow } from '@/page/content/hot/companies/RankedCompanyRow'
import type { HotPaneProps } from '@/page/content/hot/HotPaneProps'
import { HotRows } from '@/page/content/hot/HotRows'
import type { RankedCompany } from '@/page/content/hot/hotApi'

const route = record({ tab_name: text })

const { Head, Banner, Picture } = makeParts(() => ({
  Head: view({ paddingTop: 12, paddingBottom: 8 }),
  Banner: touchable({ marginBottom: 8, paddingHorizontal: 12 }),
  Picture: netImage({ width: '100%', aspectRatio: 351 / 88, borderRadius: 8 }),
}))

const renderCompany = ({ item, index }: ListRenderItemInfo<RankedCompany>) => (
  <RankedCompanyRow
    company={item}
    index={index}
    exposureKey={companyKey(item)}
    event="hotpost_list.company_ranking"
    fr="company_ranking"
  />
)

/** The tab with companies in several ranks. */
const CompanyWellPane = observer(function CompanyWellPane({ rootStore, onFooterPress, listRef }: HotPaneProps) {
  const { req } = usePageContext()
  const { companyWellStore: store } = rootStore
  const { pageLoaderStatus, loaderStatus, loaderErrorMsg, list, getList } = store
  // init looks for a tab of this name and falls back to the first: a name it does not find gives
  // -1, which Math.max(0, -1) turns into 0. The error block calls this too, so a tap there starts
  // the whole opening again, tabs and banner included.
  const load = () => store.init(readRoute(req, route).tab_name)
  // biome-ignore lint/correctness/useExhaustiveDependencies: the route counts when the tab is first shown
  useEffect(() => {
    load()
  }, [store])

  // A first page of companies that fails does not end up here: getList keeps that error in
  // loaderStatus and init still sets "success", so HotRows shows it under the tabs. Failed tabs
  // give "error" here, and a reply without tabs "empty".
  if (pageLoaderStatus !== 'success')
    return (
      <BlockLoader
        status={pageLoaderStatus}
        emptyText="榜单正在更新中，先看看其他的吧"
        loaderErrorTitle={loaderErrorMsg}
        onErrorClick={load}
      />
    )
  return (
    <HotRows
      data={list}
      keyExtractor={companyKey}
      renderItem={renderCompany}
      listKey="company_well"
      listRef={listRef}
      ListHeaderComponent={<CompanyWellHeader store={store} />}
      loaderStatus={loaderStatus}
      errorMsg={loaderErrorMsg}
      onErrorClick={getList}
      onEndReached={getList}
      onFooterPress={onFooterPress}
    />
  )
})

const CompanyWellHeader = observer(function CompanyWellHeader({ store }: { store: CompanyWellStore }) {
  const context = usePageContext()
  const { banner, activeTabIndex, changeTab } = store
  const tabs = store.tabs.map(({ name = '' }) => ({ name }))
  return (
    <Head>
      {banner?.img ? (
        <Banner accessibilityLabel="活动" onPress={() => openSchemaThrottle(context, banner.target)}>
          <Picture source={{ uri: banner.img }} />
        </Banner>
      ) : null}
      <CategoryTabBar store={{ tabs, activeTabIndex }} onTabChange={changeTab} />
    </Head>
  )
})

export default CompanyWellPane
