/*
 * Shows the posts of the job circle for the chosen filter, and a button to write one. A
 * `JobSearchCircleFeedStore` of its own holds the rows, and as an observer the component draws
 * again when the store's fields it reads change. The publish queue is tied to the same store, so
 * posts on their way appear above the loaded ones.
 */
import { observer } from 'mobx-react-lite'
import { use, useEffect, useRef, useState } from 'react'
import type { FlatList } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { usePageContext } from '@/core/page/PageContext'
import { JobSearchCircleFeedStore } from '@/page/content/circle/job/JobSearchCircleFeedStore'
import { jobCirclePaths } from '@/page/content/circle/job/jobCirclePaths'
import type { FeedRow } from '@/page/content/feed/home/tabbed/rows'
import { FeedList } from '@/page/content/feed/list/FeedList'
import { usePublishQueue } from '@/page/content/feed/list/queue/usePublishQueue'
import { MainFeedCardMap } from '@/page/content/feed/MainFeedCardMap'
import { PublishButton } from '@/page/content/feed/pages/subtab/PublishButton'
import { openNativePublish } from '@/page/content/publish/entrance/openNativePublish'
import type { PublishQueueName } from '@/page/content/publish/publishListeners'
import { publishTargets } from '@/page/content/publish/queue/publishTargets'
import { getListParams } from '@/page/job/getListParams'
import { JobCircleContext } from '@/page/job/JobCircleContext'

interface Props {
  tabLabel: string
  /** Cities and a kind of work, as `getListParams` reads them. */
  filter: string
  /**
   * Called on a pull. The load itself follows only when the caller changes `refreshTrigger` in the
   * context, as nothing here loads in direct answer to it.
   */
  onRefresh: () => void
}

const { Frame } = makeParts(() => ({ Frame: view({ flex: 1 }) }))

const extraFeedInfo = { tab: 'job_search_circle' }
/**
 * Goes both into the queue that is watched and into the page that the button opens, so that the
 * two agree.
 */
const { publishTarget: target } = jobCirclePaths
const queues: readonly PublishQueueName[] = [[publishTargets.ContentPublishContainer, target]]

/** What the people of the job circle write. */
export const JobCirclePosts = observer(function JobCirclePosts({ filter, onRefresh }: Props) {
  const context = usePageContext()
  const { refreshTrigger } = use(JobCircleContext)
  // The initialiser runs once per mount, so the store outlives a change of filter; `load` empties
  // and fills the same one.
  const [store] = useState(() => new JobSearchCircleFeedStore())
  const scrollViewRef = useRef<FlatList<FeedRow>>(null)
  usePublishQueue({ store, scrollViewRef, queues })

  // Own posts that went online are taken out first, then `initData` empties the list and asks with
  // the new choice. It also serves as the retry after an error, and then reads the filter of the
  // latest render.
  const load = () => {
    const { city, lv2 } = getListParams(filter)
    store.clearSuccessPublishFeeds()
    return store.initData(city, lv2)
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: for each choice, and when the circle is loaded anew
  useEffect(() => void load(), [filter, refreshTrigger])
  // Leaving the page needs both steps: `stop` ends the following of broadcasts, and `close` drops
  // requests that are still under way, so that no late reply fills a list nobody sees.
  useEffect(() => {
    const stop = store.listen()
    return () => {
      stop()
      store.close()
    }
  }, [store])

  // `refreshing` stays false because a reload shows through `loaderStatus`, which `initData` sets
  // to 'loading'.
  return (
    <Frame>
      <FeedList<FeedRow>
        data={store.mergedFeeds}
        listRef={scrollViewRef}
        feedCardMap={MainFeedCardMap}
        extraFeedInfo={extraFeedInfo}
        loaderStatus={store.loaderStatus}
        loaderErrorMsg={store.loaderErrorMsg}
        retryOnInitError={load}
        loadMoreStatus={store.loadMoreStatus}
        onEndReached={store.loadMoreData}
        emptyText="还没有人在这里说话，来开个头吧"
        refreshing={false}
        onRefresh={onRefresh}
      />
      <PublishButton
        onPress={() => openNativePublish(context, 'vornkelto://postpub', { target, fr: 'job_search_circle' })}
      />
    </Frame>
  )
})
