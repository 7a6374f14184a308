/*
 * Shows the followed companies as cards above a feed of their posts. Two stores work together: the
 * injected one holds the companies and their order, and a feed made here holds the posts and asks
 * for the companies whenever its first page is loaded. Choosing another order asks for the
 * companies alone, while news of a follow goes to the feed.
 */
import { reaction } from 'mobx'
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { EmptyPageView } from '@/components/empty/EmptyPageView'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { hearAll } from '@/core/events/broadcastOf'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { injectStore, useStore } from '@/core/store/injectStore'
import { ConcernCards, orders } from '@/page/company/space/ConcernCards'
import { ConcernSpaceFeedStore } from '@/page/company/space/ConcernSpaceFeedStore'
import { UserConcernListStore } from '@/page/company/space/UserConcernListStore'
import type { FeedPageParams } from '@/page/content/feed/list/FeedListStore'
import { FeedListWithLoader } from '@/page/content/feed/list/FeedListWithLoader'
import { FeedListActionTopTab } from '@/page/content/feed/list/feedListActions'
import { companySpaceConcern } from '@/page/network/followCompany'

/**
 * The chosen index is read at the time of the call, so each question carries the current order. An
 * index outside `orders` gives an undefined order instead of an error.
 */
const askCompanies = ({ getConcernList, selectOrderIdx }: UserConcernListStore) =>
  getConcernList({ order: orders[selectOrderIdx]?.value })

const { Nothing } = makeParts(() => ({ Nothing: view({ paddingTop: 64 }) }))

/** What the companies publish. Whenever it is loaded anew, they are too. */
class FollowedFeedStore extends ConcernSpaceFeedStore {
  /**
   * The callback is stored only after `super()` has returned, so the base constructor must not
   * load a first page.
   */
  constructor(private readonly askCompanies: () => unknown) {
    super()
  }

  override onRefreshData(params: FeedPageParams) {
    // Page 0, an empty page and a missing one all count as the first; page 1 and later leave the
    // companies alone. The answer is not awaited: both requests run side by side, and since
    // `getConcernList` catches its own errors, a failure there does not stop the posts.
    if (!Number(params.page)) this.askCompanies()
    return super.onRefreshData(params)
  }
}

function makeFeed(followed: UserConcernListStore) {
  const feed = new FollowedFeedStore(() => askCompanies(followed))
  // Ours until the server's own is known.
  feed.setApi('cooperation/concern_space_content_list')
  feed.setPageTab('my_follow_company')
  feed.onPrepareData()
  return feed
}

/** The companies that the member follows, and below them what these publish. */
const FollowedCompanies = observer(function FollowedCompanies() {
  const page = usePageContext()
  const followed = useStore<UserConcernListStore>('MyFollowCompanyStore')
  // The initializer runs once per mount, so the feed and its pages outlive a redraw.
  const [feed] = useState(() => makeFeed(followed))
  // The reaction does not run for the index it starts with, only for a later change. The first
  // question for companies is thus left to the feed, and they are not asked for twice.
  useEffect(
    () =>
      hearAll(
        feed.listen(),
        companySpaceConcern.hear(() => feed.getData(FeedListActionTopTab)),
        reaction(
          () => followed.selectOrderIdx,
          () => askCompanies(followed),
        ),
        () => feed.pages.close(),
      ),
    [followed, feed],
  )

  // The same cards go into the header and the empty view, so the companies stay visible when they
  // have no posts. Without companies this is null, and the empty view then takes its title from
  // the feed's message.
  const cards = followed.concernList.length > 0 ? <ConcernCards store={followed} /> : null
  const discover = () => openSchemaThrottle(page, screenRoute('HotCompanyPage', { fr: 'my_follow_company' }))
  return (
    <Page pageTitle="关注的公司">
      <FeedListWithLoader
        dataStore={feed}
        ListHeaderComponent={cards}
        listEmptyView={() => (
          <>
            {cards}
            <Nothing>
              <EmptyPageView
                title={cards ? '这些公司还没有新内容' : feed.loading_error_msg}
                subtitle="关注的公司发布的内容会出现在这里"
                btnText="去发现"
                btnClick={discover}
              />
            </Nothing>
          </>
        )}
      />
    </Page>
  )
})

/**
 * The key must equal the name given to `useStore` above.
 */
const MyFollowCompanyPage = injectStore(FollowedCompanies, { MyFollowCompanyStore: UserConcernListStore })
export default MyFollowCompanyPage
