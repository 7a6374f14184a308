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
import { FeedListWithLoader } from '@/page/content/feed/list/FeedListWithLoader'
import { FeedListActionTopTab } from '@/page/content/feed/list/feedListActions'
import { companySpaceConcern } from '@/page/network/followCompany'

const { Nothing } = makeParts(() => ({ Nothing: view({ paddingTop: 64 }) }))

function makeFeed() {
  const feed = new ConcernSpaceFeedStore()
  feed.setApi('cooperation/concern_space_content_list')
  feed.setPageTab('my_follow_company')
  feed.onPrepareData()
  return feed
}

/** The companies that the member follows, and below them what these publish. */
const FollowedCompanies = observer(function FollowedCompanies() {
  const page = usePageContext()
  const followed = useStore<UserConcernListStore>('MyFollowCompanyStore')
  const [feed] = useState(makeFeed)
  const { concernList, selectOrderIdx } = followed
  const order = orders[selectOrderIdx]?.value

  useEffect(() => void followed.getConcernList({ order }), [followed, order])
  useEffect(
    () =>
      hearAll(
        feed.listen(),
        companySpaceConcern.hear(() => {
          followed.getConcernList({ order: orders[followed.selectOrderIdx]?.value })
          feed.getData(FeedListActionTopTab)
        }),
        () => feed.pages.close(),
      ),
    [followed, feed],
  )

  const cards = concernList.length > 0 ? <ConcernCards store={followed} /> : null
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

const MyFollowCompanyPage = injectStore(FollowedCompanies, { MyFollowCompanyStore: UserConcernListStore })
export default MyFollowCompanyPage
