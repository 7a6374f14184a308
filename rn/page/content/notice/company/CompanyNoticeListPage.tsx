/*
 * Shows the notices from companies as a root page with its own store slice. NoticeList does the
 * loading and scrolling; this page gives it a source, a way to draw a notice and a key for it.
 * Replies reach the company_notice_list slice through the actions that fetchNoticeList dispatches.
 * A press for older notices is logged with the page's context.
 */
import type { ListRenderItemInfo } from 'react-native'
import { Page } from '@/components/page/Page'
import { usePageContext } from '@/core/page/PageContext'
import { createRootPage } from '@/core/store/createRootPage'
import { getVariables } from '@/core/variables/getVariables'
import { type CompanyNotice, companyNotice } from '@/page/content/notice/company/CompanyNotice'
import { CompanyNoticeItem } from '@/page/content/notice/company/CompanyNoticeItem'
import { CompanyNoticeLogModel } from '@/page/content/notice/company/CompanyNoticeLogModel'
import { company_notice_list } from '@/page/content/notice/company/company_notice_list'
import { NoticeList } from '@/page/content/notice/feed/NoticeList'
import { useFetchingPage } from '@/styles/fragment/useFetchingPage'

/**
 * The name builds the action change_company_notice_list_loading, which the reducer must list under
 * just that key, or the loading state would not change.
 */
const source = {
  name: 'company_notice_list',
  path: 'cooperation/company_msgs',
  notice: companyNotice,
  badge: 'company_tab',
}

/**
 * The index stands in only where a notice has no uuid.
 */
const keyOf = ({ uuid }: CompanyNotice, index: number) => uuid ?? String(index)
const renderNotice = ({ item, index }: ListRenderItemInfo<CompanyNotice>) => (
  <CompanyNoticeItem data={item} idx={index} />
)

/** Whoever opens the page takes part in this trial. */
const trial = { asking_invite_style: 'base' }

function CompanyNotices() {
  const context = usePageContext()
  useFetchingPage({ initFetchData: () => getVariables(trial) })
  return (
    <Page pageTitle="公司消息">
      <NoticeList
        source={source}
        renderItem={renderNotice}
        keyExtractor={keyOf}
        onPressHistory={notice => CompanyNoticeLogModel.logHistoryClick(context, notice)}
      />
    </Page>
  )
}

/** What companies tell the member, the latest first. */
const CompanyNoticeListPage = createRootPage(CompanyNotices, { company_notice_list })

export default CompanyNoticeListPage
