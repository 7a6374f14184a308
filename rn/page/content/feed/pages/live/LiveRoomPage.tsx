/*
 * Shows what was said in a live room as a list of feed cards. `fetchFeeds` writes its progress and
 * its reply to the redux store of the page, and the component reads them back as `cover`, `reply`
 * and `failure`. The posts then move into a MobX `FeedListBase`, from which the list is drawn.
 */
import { runInAction } from 'mobx'
import { observer } from 'mobx-react-lite'
import { useCallback, useEffect, useLayoutEffect, useState } from 'react'
import { useSelector } from 'react-redux'
import { Page } from '@/components/page/Page'
import { hearAll } from '@/core/events/broadcastOf'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { createRootPage } from '@/core/store/createRootPage'
import { FeedList } from '@/page/content/feed/list/FeedList'
import { FeedListBase } from '@/page/content/feed/list/FeedListBase'
import { imagePreviewChanged } from '@/page/content/feed/list/imagePreviewChanged'
import { MainFeedCardMap } from '@/page/content/feed/MainFeedCardMap'
import { fetchFeeds } from '@/page/content/feed/pages/live/fetchFeeds'
import { type LiveState, liveReducers } from '@/page/content/feed/pages/live/liveReducers'
import { updateFeedEnvelopHash } from '@/page/record/feed/FeedIntake'

const route = record({ title: text })

const extraFeedInfo = { tab: 'live_room' }
/**
 * Turns the cover's words into those of the list. `idle` counts as `success` only if the reply has
 * `feeds`; a reply of `{}` is shown as an error that can be retried.
 */
const statusOf = { fetching: 'loading', error: 'error', idle: 'success' } as const

const LiveRoomFeeds = observer(function LiveRoomFeeds() {
  const context = usePageContext()
  const { title = '直播间' } = useRoute(route)
  const cover = useSelector(({ live }: LiveState) => live.get('cover'))
  const reply = useSelector(({ live }: LiveState) => live.get('reply'))
  const failure = useSelector(({ live }: LiveState) => live.get('failure'))
  // The initializer runs at the first render only, so one list object serves the page as long as
  // it is mounted.
  const [posts] = useState(() => new FeedListBase())

  // Serves the first load and the retry alike. `void` drops the promise, which an effect must not
  // return.
  const load = useCallback(() => void fetchFeeds({ context }), [context])
  useEffect(load, [load])
  // A layout effect runs before the frame is painted, so a new reply does not first appear with
  // the old posts.
  useLayoutEffect(() => {
    runInAction(() => (posts.list = updateFeedEnvelopHash(reply).feeds))
  }, [posts, reply])
  useEffect(() => hearAll(posts.listen(), imagePreviewChanged.hear(posts.actionToImgPreviewChange)), [posts])

  return (
    <Page pageTitle={title}>
      <FeedList
        data={posts.list}
        feedCardMap={MainFeedCardMap}
        extraFeedInfo={extraFeedInfo}
        isMainScrollView
        // An expired login answers without posts, which is not the same as none.
        loaderStatus={cover === 'idle' && !reply.feeds ? 'error' : statusOf[cover]}
        loaderErrorMsg={failure}
        retryOnInitError={load}
        emptyText="还没有人发言"
        footerText="没有更多了"
      />
    </Page>
  )
})

/** What was said in a live room. */
const LiveRoomPage = createRootPage(LiveRoomFeeds, liveReducers)

export default LiveRoomPage
