/*
 * Shows two lists of income in tabs, with a title row that follows the open tab. One state holds
 * the tab: the route sets its first value, and `onChangeTab` moves it afterwards.
 */
import { useState } from 'react'
import { Page } from '@/components/page/Page'
import { ScrollableTabView } from '@/components/tab/ScrollableTabView'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { number } from '@/core/record/values'
import { getCreatorProfitApi, getRevenueListApi } from '@/page/content/creator/api/revenueApi'
import { TabPage } from '@/page/content/creator/content/TabPage'
import { IncomeList } from '@/page/content/creator/income/IncomeList'
import { IncomeDetailTitleRow } from '@/page/content/creator/widget/IncomeDetailTitleRow'

const route = record({ tab: number })

/** What a creator has earned: from the platform, and in activities. */
export default function CreatorIncome() {
  const opened = useRoute(route)
  // Just 1 opens the second tab. A missing number, 0 or 7 all give 0, so the first page is one
  // that exists.
  const [tab, setTab] = useState(opened.tab === 1 ? 1 : 0)
  return (
    <Page pageTitle="创作收益">
      <IncomeDetailTitleRow curTab={tab} />
      <ScrollableTabView initialPage={tab} onChangeTab={({ i }) => setTab(i)}>
        <TabPage tabLabel="平台收益">
          <IncomeList ask={getRevenueListApi} emptyText="还没有平台收益" />
        </TabPage>
        <TabPage tabLabel="活动红包">
          <IncomeList ask={getCreatorProfitApi} emptyText="还没有活动红包" />
        </TabPage>
      </ScrollableTabView>
    </Page>
  )
}
