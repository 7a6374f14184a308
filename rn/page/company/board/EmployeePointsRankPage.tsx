/*
 * Shows a company's points board in two tabs, this month and in total, with the member's own row
 * over the bottom edge. Two PointsList stores hold the data, and the page, being an observer,
 * redraws as they change. The list that the route asks for is opened at once and alone governs the
 * page's title, loading and error state; each tab opens its own list on mounting. The tab in front
 * decides whose own row is shown and what is logged.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { TitleBar } from '@/components/bar/TitleBar'
import { LoadingContext } from '@/components/page/LoadingContext'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { ScrollableTabView } from '@/components/tab/ScrollableTabView'
import { TabBarV5 } from '@/components/tab/TabBarV5'
import { getSafeBottomMargin } from '@/core/device/screen'
import { goBack } from '@/core/navigation/goBack'
import { openSchema } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { logV2 } from '@/core/tracking/pingUrls'
import { appendParams } from '@/core/util/urls'
import { PointsList } from '@/page/company/board/PointsList'
import { PointsRankRow } from '@/page/company/board/PointsRankRow'
import { PointsRankTab } from '@/page/company/board/PointsRankTab'
import { usePublishedPost } from '@/page/company/board/usePublishedPost'
import { openEditor } from '@/page/content/openEditor'
import { mainQueues } from '@/page/content/publish/publishListeners'

const route = record({ webcid: text, list_type: text, theme_id: text })

/**
 * Lies over the lists and takes no room from them, so PointsRankTab has to leave space at the end
 * of its rows.
 */
const { MyInfo } = makeParts((tokens, isDark) => ({
  MyInfo: view({
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    paddingBottom: getSafeBottomMargin(),
    backgroundColor: tokens['bg-card'],
    // A shadow does not show on dark ground.
    borderTopWidth: isDark ? 1 : 0,
    borderTopColor: tokens['common-border'],
    boxShadow: isDark ? 'none' : '0 -2px 12px rgba(21, 22, 31, 0.08)',
  }),
}))

/** Who has done most for the page of their company: this month, and since ever. */
const EmployeePointsRankPage = observer(function EmployeePointsRankPage() {
  const page = usePageContext()
  const { webcid, list_type, theme_id } = useRoute(route)
  // Made in the initializer so that rows and paging outlive each render. Both keep the webcid of
  // the first one. Their order has to match the tabs below, since the tab's index picks the list.
  const [lists] = useState(() => [new PointsList(webcid, 'month'), new PointsList(webcid, 'total')] as const)
  // Only "total" opens the second tab; a missing or unknown list_type opens the month.
  const initialPage = list_type === 'total' ? 1 : 0
  const [tab, setTab] = useState(initialPage)
  usePublishedPost()

  const first = lists[initialPage]
  useEffect(() => {
    // The tab calls open on the same list as well. Whichever comes second does nothing, so the
    // first page is asked for once.
    first.open()
    return () => {
      // Closes both lists, whichever tab was in front, as the tabs themselves close nothing.
      for (const { pages } of lists) pages.close()
    }
  }, [first, lists])

  // Taken from the first list even after a change of tab, so the other list cannot put the whole
  // page back into loading.
  const { isLoaded, loaderStatus, loaderErrorMsg, title } = first
  const shown = lists[tab] ?? first
  // Waits for the first list's answer and then logs again whenever the tab changes: opening on the
  // month and moving to the total gives two entries, with tab "month" and then "total".
  useEffect(() => {
    if (isLoaded) logV2(page, 'rank_page_show', { theme_id, tab: shown.list_type })
  }, [isLoaded, page, theme_id, shown])

  // The address is built on the press, so newPost may stand further down in the module.
  const publish = () => openEditor(() => openSchema(page, appendParams('vornkelto://postpub', newPost)))
  // Each list has its own row, empty until its first answer. Without an avatar nothing is drawn,
  // so after a change of tab the row can be gone until the other list has loaded.
  const { my_info } = shown
  return (
    <LoadingContext
      status={isLoaded ? '' : loaderStatus}
      errorText={loaderErrorMsg}
      noTip
      errorClick={first.pages.load}
      bypassText="关闭"
      bypassClick={() => goBack(page.react_id)}
    >
      <Page CustomTitleBar={<TitleBar title={title || '员工贡献积分榜'} dividerLine={false} />}>
        <ScrollableTabView
          initialPage={initialPage}
          onChangeTab={({ i }) => setTab(i)}
          renderTabBar={() => <TabBarV5 style={wide} titleStyleNormal={normal} titleStyleActive={active} />}
        >
          <PointsRankTab tabLabel="月榜" list={lists[0]} />
          <PointsRankTab tabLabel="总榜" list={lists[1]} />
        </ScrollableTabView>
        {my_info.avatar ? (
          <MyInfo>
            <PointsRankRow row={my_info} isShowBtn onPress={publish} />
          </MyInfo>
        ) : null}
      </Page>
    </LoadingContext>
  )
})

export default EmployeePointsRankPage

// It goes to the home feed.
const newPost = { target: mainQueues[0]?.[1], fr: 'employee_points_rank' }

const wide = { marginHorizontal: 0 }
const normal = { fontSize: 15 }
const active = { fontSize: 15, fontWeight: '500' } as const
