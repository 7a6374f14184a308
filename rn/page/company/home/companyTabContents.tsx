import { observer } from 'mobx-react-lite'
import { useMemo } from 'react'
import { PageSpin } from '@/components/page/PageSpin'
import { PageContext, usePageContext } from '@/core/page/PageContext'
import { watchRecord } from '@/core/store/sharedRecord'
import { loadLater } from '@/core/util/loadLater'
import type { ContentSubTab } from '@/page/company/content/contentRequests'
import type { CompanyPageStore } from '@/page/company/data/CompanyPageStore'
import type { CompanyPing } from '@/page/company/data/CompanyPing'
import type { CompanyTabKey } from '@/page/company/data/companyTabs'

/** What a tab takes from the page around it. All of it stays the same as long as the page is open. */
export interface CompanyHome {
  store: CompanyPageStore
  webcid?: string
  ping: CompanyPing
  /** Leads to another tab, at the top of the page. */
  goToTab: (key: CompanyTabKey) => void
  /** Leads to the first row under the pinned bar. */
  showFirstRow: () => void
}

// No tab is evaluated before it is shown.
const later = <Props extends object>(load: () => Promise<React.ComponentType<Props>>) =>
  loadLater(async () => ({ default: await load() }), <PageSpin />)

const IntroTab = later(async () => (await import('@/page/company/home/intro/CompanyIntroTab')).CompanyIntroTab)
const JobsTab = later(async () => (await import('@/page/company/job/CompanyJobsTab')).CompanyJobsTab)
const FeedTab = later(async () => (await import('@/page/company/content/CompanyFeedTab')).CompanyFeedTab)
const ContentList = later(async () => (await import('@/page/company/content/CompanyContentList')).CompanyContentList)
const ReviewTab = later(async () => (await import('@/page/company/review/CompanyReviewTab')).CompanyReviewTab)
const AskingTab = later(async () => (await import('@/page/content/asking/CompanyAskingTab')).CompanyAskingTab)

const Intro = observer(function Intro({ store, webcid, ping, goToTab }: CompanyHome) {
  const { page_version, companyData = {}, managerData, product_data } = store
  const showPosts = () => goToTab('feed')
  return (
    <IntroTab
      webcid={webcid}
      version={page_version}
      cinfo={{ ...watchRecord(companyData) }}
      manager_data={managerData}
      product_data={product_data}
      ping={ping}
      onJobTitleClick={() => goToTab('job')}
      onFeedTitleClick={showPosts}
      onFeedsBottomLabelClick={showPosts}
    />
  )
})

/** What its posts send says that they stood here, and not how the home was opened. */
function Feed({ webcid, ping }: CompanyHome) {
  const page = usePageContext()
  const own = useMemo(() => {
    const query = { webcid, current_tab: 1, sortby: 0, fr: 'company_index' }
    return { ...page, req: { component: page.req.component, ...query, query } }
  }, [page, webcid])
  return (
    <PageContext value={own}>
      <FeedTab webcid={webcid} ping={ping} />
    </PageContext>
  )
}

const Reviews = observer(function Reviews({ store, ping, showFirstRow }: CompanyHome) {
  // A rating may come from another page, while the home shows another tab.
  const showOwn = () => {
    if (store.currentTab === 'review') showFirstRow()
  }
  return (
    <ReviewTab
      cname={store.companyData?.name}
      reviewCount={store.billboardData.review_count}
      ping={ping}
      scrollToIndex={showOwn}
    />
  )
})

const tellSubTab =
  ({ ping, webcid }: CompanyHome, tab_name: string) =>
  (tab: ContentSubTab) =>
    ping('company_index.content_list.sub_tab.click', { webcid, tab_name, sub_tab_name: tab.name || tab.tab_text })

/** What stands under each tab. A kind that nobody knows is empty. */
export const companyTabContents: Record<string, (home: CompanyHome) => React.ReactNode> = {
  company_intro: home => <Intro {...home} />,
  job: ({ webcid, ping }) => <JobsTab webcid={webcid} ping={ping} />,
  company_feed: home => <Feed {...home} />,
  feed: home => <ContentList webcid={home.webcid} listType="community" onTabChange={tellSubTab(home, '精选')} />,
  enterprise_feed: home => (
    <ContentList webcid={home.webcid} listType="enterprise" onTabChange={tellSubTab(home, '企业')} />
  ),
  review: home => <Reviews {...home} />,
  asking: ({ webcid }) => <AskingTab webcid={webcid} />,
} satisfies Record<CompanyTabKey, (home: CompanyHome) => React.ReactNode>
