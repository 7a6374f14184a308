/*
 * Shows a company's head above two pinned tabs, its content and its jobs. `CompanyPageStore` holds
 * the head's data, and a separate feed store, prepared before the first drawing is done, holds the
 * content. One effect listens, loads and records the visit; coming back to the page loads the head
 * again. Which head is drawn follows from two things: what `companyData` holds and whether a load
 * has finished.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useMemo, useRef, useState } from 'react'
import { BlockLoader } from '@/components/page/BlockLoader'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { PinnedTabs, type PinnedTabsHandle } from '@/components/tab/PinnedTabs'
import { addLifeCycleListener } from '@/core/events/addLifeCycleListener'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { number, text } from '@/core/record/values'
import { logV2 } from '@/core/tracking/pingUrls'
import { CompanyBeltBanner } from '@/page/company/content/CompanyBeltBanner'
import { CompanyPageStore } from '@/page/company/data/CompanyPageStore'
import type { CompanyPing } from '@/page/company/data/CompanyPing'
import { CorpAccountMissingView } from '@/page/company/data/CorpAccountMissingView'
import { CompanyJobsTab } from '@/page/company/job/CompanyJobsTab'
import { spaceJobs } from '@/page/company/job/companyJobSources'
import { CompanyHeaderSkeleton } from '@/page/company/space/CompanyHeaderSkeleton'
import { ConcernSpaceFeedStore } from '@/page/company/space/ConcernSpaceFeedStore'
import { SpaceContentList } from '@/page/company/space/SpaceContentList'
import { SpaceHeader } from '@/page/company/space/SpaceHeader'
import { FeedListActionTopTab } from '@/page/content/feed/list/feedListActions'

const route = record({
  ...{ webcid: text, tab: number, fr: text, from: text },
  /** Of the content: the list that it comes from, and the post that leads here. */
  ...{ page_tab: text, tag_id: text, ejid: text, top_content_id: text, top_content_type: text },
})

const tabs = [
  { key: 'content', name: '动态' },
  { key: 'job', name: '职位' },
]

const { Head } = makeParts(tokens => ({ Head: view({ backgroundColor: tokens['bg-card'] }) }))

/**
 * Makes the feed store from the route. Fields that the content does not need, such as `fr` and
 * `tab`, land in `top` and are left there.
 */
function makeContent({ page_tab, tag_id = '0', webcid, ...top }: Partial<Record<string, string | number>>) {
  const { ejid, top_content_id, top_content_type } = top
  const store = new ConcernSpaceFeedStore()
  // Ours until the server's own is known.
  store.setApi('cooperation/space_content_list')
  // The store merges these into the query of each page that it asks for, so the post that led here
  // is named in later requests too.
  store.setRequestExtra({ tag_id, webcid, ejid, top_content_id, top_content_type })
  // An empty `page_tab` counts as a missing one, hence `||`.
  store.setPageTab(String(page_tab || 'company_middle_page'))
  // Comes last, when the path and the extras from which the store builds its requests are in
  // place.
  store.onPrepareData()
  return store
}

/** The space of a company: what it publishes, and its jobs. */
const CompanyMiddlePage = observer(function CompanyMiddlePage() {
  const page = usePageContext()
  const query = useRoute(route)
  const { webcid = '', tab = 0, top_content_id } = query
  const [store] = useState(() => new CompanyPageStore())
  // Made once for the life of the page, from the first `query`; a later change of the route does
  // not rebuild it.
  const [content] = useState(() => makeContent(query))
  // `tab` is a position in `tabs`: 1 opens the jobs, 0 the content. A number without a tab, such
  // as 5, falls back to the content.
  const [openTab, setOpenTab] = useState(tabs[tab]?.key ?? 'content')
  const [isLoaded, setLoaded] = useState(false)
  const list = useRef<PinnedTabsHandle>(null)

  // Both functions are dependencies of the effect below. A new pair would stop the listening, then
  // load and record the visit again, so they are remembered.
  const { load, ping } = useMemo(() => {
    const from = { fr: query.from || query.fr, webcid, tab }
    const ping: CompanyPing = (event, fields) => logV2(page, event, { ...from, ...fields })
    const load = async () => {
      // Without company data this brings the skeleton back in place of the error; with data the
      // head stays visible during a reload.
      setLoaded(false)
      // Asked for only while there is none, and not awaited, so the banner holds up nothing.
      if (store.beltData.length === 0) store.getBeltMes({ material_id: 833 })
      await Promise.all([store.getCompanyData({ webcid }), store.getBillboardData({ webcid })])
      // Reached once both requests have resolved. If there is still no company data, the head now
      // shows the error, whose button calls `load` again.
      setLoaded(true)
    }
    return { load, ping }
  }, [store, page, query, webcid, tab])

  useEffect(() => {
    const stop = store.listen({ webcid })
    load()
    // Loads anew on the host's resume, as the data may have changed meanwhile.
    const returns = addLifeCycleListener({ react_id: page.react_id, onHostResume: load })
    ping('company_middle_pageshow')
    return () => {
      stop()
      returns.remove()
    }
  }, [store, webcid, load, ping, page.react_id])

  const { companyData, billboardData, beltData } = store
  // A head that still grows would push the content down again.
  const hasHead = Boolean(companyData) || isLoaded
  // Runs only for visits that lead to a certain post, and only once the head has its content or
  // its error. The bar is brought up half a second later; leaving the page, or losing the head
  // again, cancels the timer.
  useEffect(() => {
    if (!top_content_id || !hasHead) return
    const timer = setTimeout(() => list.current?.showBar(), 500)
    return () => clearTimeout(timer)
  }, [top_content_id, hasHead])

  // Gives the tabs the same function between drawings, unless the company, the records or the
  // content store change.
  const renderPage = useMemo(
    () => (key: string) =>
      key === 'job' ? (
        <CompanyJobsTab webcid={webcid} ping={ping} source={spaceJobs} />
      ) : (
        <SpaceContentList store={content} />
      ),
    [webcid, ping, content],
  )

  // An empty object means that the company has no account here, while a missing one means still
  // loading or failed. The return stands below all hooks, since React needs them to run in the
  // same order each time.
  if (companyData && Object.keys(companyData).length === 0) return <CorpAccountMissingView />
  return (
    <Page pageTitle="企业空间">
      <PinnedTabs
        ref={list}
        tabs={tabs}
        openTab={openTab}
        onChangeTab={setOpenTab}
        renderPage={renderPage}
        onRefresh={openTab === 'content' ? () => content.pages.refresh(FeedListActionTopTab) : undefined}
        header={
          <Head>
            {companyData ? <SpaceHeader webcid={webcid} company={companyData} billboard={billboardData} /> : null}
            {companyData || isLoaded ? null : <CompanyHeaderSkeleton />}
            {!companyData && isLoaded ? <BlockLoader status="error" onErrorClick={load} /> : null}
            <CompanyBeltBanner webcid={webcid} beltData={beltData} ping={ping} />
          </Head>
        }
      />
    </Page>
  )
})

export default CompanyMiddlePage
