/*
 * Puts a store of other circles' posts on a page with its own title bar, list and footer. The
 * route gives the member's circle, which goes both to the store for its requests and to the footer
 * as the place to publish. The store loads on mount and is closed on unmount. Name and statuses
 * flow from it into header, list and footer.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { BackButton } from '@/components/bar/BackButton'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { STATUS_BAR_HEIGHT } from '@/components/theme/textStyles'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { GossipCardMap } from '@/page/content/anonymous/list/GossipCardMap'
import { OtherHotCirclesFooter } from '@/page/content/circle/modal/OtherHotCirclesFooter'
import { OtherHotCirclesHeader } from '@/page/content/circle/modal/OtherHotCirclesHeader'
import { OtherCirclesStore } from '@/page/content/circle/others/OtherCirclesStore'
import { FeedList } from '@/page/content/feed/list/FeedList'
import { useFeedListPage } from '@/page/content/feed/list/useFeedListPage'

const route = record({ webcid: text })
/**
 * Made once outside the component, so the list gets the same object on each drawing.
 */
const extraFeedInfo = { tab: 'other_hot_circles' }

/**
 * Back lies over the left padding of Head. Its top and its height of 64 match the title row in
 * OtherHotCirclesHeader, so a change there must be made here too.
 */
const { Head, Back } = makeParts(tokens => ({
  // The title stands beside the way back.
  Head: view({ paddingLeft: 32, backgroundColor: tokens['bg-page'] }),
  Back: view({ position: 'absolute', top: STATUS_BAR_HEIGHT, left: 4, justifyContent: 'center', height: 64 }),
}))

/** What is much read in the circles of other companies, from the end of the member's own. */
const OtherHotCircles = observer(function OtherHotCircles() {
  const { webcid = '' } = useRoute(route)
  // The initialiser runs on the first drawing only, so the store keeps its loaded posts across
  // redraws, and also keeps the webcid it began with.
  const [store] = useState(() => new OtherCirclesStore(webcid))
  useFeedListPage({ store, tabName: 'other_hot_circles', onRefresh() {} })
  // The cleanup hands over store.close itself, and retryOnInitError below does the same with
  // store.load, so both have to work when called without the store in front.
  useEffect(() => {
    store.load()
    return store.close
  }, [store])

  // Read while the observer draws, so the title and the footer follow when the store changes them.
  const { name, loaderStatus, loadMoreStatus } = store
  return (
    <Page
      CustomTitleBar={
        <Head>
          <OtherHotCirclesHeader info={{ name }} />
          <Back>
            <BackButton />
          </Back>
        </Head>
      }
    >
      <FeedList
        data={store.mergedFeeds}
        feedCardMap={GossipCardMap}
        extraFeedInfo={extraFeedInfo}
        loaderStatus={loaderStatus}
        loaderErrorMsg={store.loaderErrorMsg}
        retryOnInitError={store.load}
        loadMoreStatus={loadMoreStatus}
        onEndReached={store.loadMoreData}
        footerText={
          <OtherHotCirclesFooter currentWebcid={webcid} loaderStatus={loaderStatus} loadMoreStatus={loadMoreStatus} />
        }
      />
    </Page>
  )
})

export default OtherHotCircles
