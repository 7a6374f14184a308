/*
 * Feeds the member's own new posts into the store by two routes: publish queues, which report a
 * post from its start to its end, and broadcasts, which bring only the finished post. The
 * broadcasts are heard at once, the queues only after the host has confirmed that it supports
 * them.
 */
import { useEffect } from 'react'
import { hearAll } from '@/core/events/broadcastOf'
import { isSupportSchema } from '@/core/host/isSupportSchema'
import type { FriendFeedListStore } from '@/page/content/feed/pages/friend/FriendFeedListStore'
import { FRIEND_FEED_NEW_PUB_SCHEMA } from '@/page/content/publish/entrance/friendFeedPublish'
import { moodPublished } from '@/page/content/publish/mood/moodApi'
import { addFeedPublishListener, publishSucceeded } from '@/page/content/publish/publishListeners'
import { publishTargets } from '@/page/content/publish/queue/publishTargets'

const targets = [publishTargets.FRIEND_FEED_NEW_PUB_TARGET_NORMAL_FEED, publishTargets.FRIEND_FEED_NEW_PUB_TARGET_QA]

/**
 * The store's handlers are arrow fields, so they keep their this when passed bare. Failure shares
 * the handler for progress, as both just update the card with the same hash.
 */
const hearQueues = (store: FriendFeedListStore) =>
  hearAll(
    ...targets.map(
      postPubTarget =>
        addFeedPublishListener({
          config: { postPubTarget, noNeedFormat: true },
          onTaskAdd: store.onPublishTaskAdd,
          onTaskDelete: store.onPublishTaskDelete,
          onTaskProgressChange: store.onPublishTaskChange,
          onTaskFail: store.onPublishTaskChange,
          onTaskSuccess: store.onPublishTaskSuccess,
        }).remove,
    ),
  )

/** Shows what the member writes to friends. Hosts without a page for that send it by way of the home feed. */
export function useOwnFriendPosts(store: FriendFeedListStore) {
  useEffect(() => {
    let stopQueues: (() => void) | undefined
    // The host may answer after the cleanup has run; without this flag the queues would then be
    // joined with nobody left to stop them.
    let isClosed = false
    isSupportSchema(FRIEND_FEED_NEW_PUB_SCHEMA).then(isSupported => {
      if (isSupported && !isClosed) stopQueues = hearQueues(store)
    })
    const stop = hearAll(
      moodPublished.hear(({ feed }) => store.showPost(feed)),
      publishSucceeded.hear(({ target, publish_return_data }) => {
        // Posts for other targets are passed over here.
        if (target === publishTargets.MainPublishTarget) store.showPost(publish_return_data?.feed)
      }),
    )
    return () => {
      isClosed = true
      stop()
      stopQueues?.()
    }
  }, [store])
}
