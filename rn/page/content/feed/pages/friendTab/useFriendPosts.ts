/*
 * Connects the friend feeds to what happens to posts elsewhere: publishing tasks, moods, deletions
 * and posts no longer wanted. Each event is passed on to the list stores of the opened tabs, and a
 * list left empty is loaded again after a short wait. All subscriptions are made in one effect and
 * end together.
 */
import { useEffect } from 'react'
import type { ContentConfig } from '@/core/config/getContentConfig'
import { hearAll } from '@/core/events/broadcastOf'
import type { TabbedFeedListStore } from '@/page/content/feed/home/tabbed/TabbedFeedListStore'
import type { FriendFeedTab, SearchTabsStore } from '@/page/content/feed/pages/friendTab/SearchTabsStore'
import { moodPublished } from '@/page/content/publish/mood/moodApi'
import { newSteps } from '@/page/content/publish/newSteps'
import { addFeedPublishListener, publishSucceeded } from '@/page/content/publish/publishListeners'
import { publishTargets } from '@/page/content/publish/queue/publishTargets'
import { feedDeleted, feedUnwilled } from '@/page/post/actions/feedBroadcasts'
import { offerPush } from '@/page/post/actions/offerPush'
import type { FeedItem } from '@/page/record/feed/FeedItem'

const friendTargets = [
  publishTargets.FRIEND_FEED_NEW_PUB_TARGET_NORMAL_FEED,
  publishTargets.FRIEND_FEED_NEW_PUB_TARGET_QA,
]

/** Shows in the friend feeds what the member writes, and takes out what is deleted or not wanted. */
export function useFriendPosts(tabs: SearchTabsStore, contentConfig: Promise<ContentConfig>) {
  useEffect(() => {
    const { scrollViewRef } = tabs
    let isClosed = false
    const inAll = (act: (feed: TabbedFeedListStore, tab: FriendFeedTab) => void) => {
      // openTabs is read at each event, so a tab opened after the subscription is reached too.
      for (const tab of tabs.openTabs) act(tab.listStore, tab)
    }
    const fillSoon = (tab: FriendFeedTab, wait: number, isStillWanted = () => true) =>
      setTimeout(() => !isClosed && isStillWanted() && tabs.forceRefresh(tab, 'first_load'), wait)

    const showNew = (post?: FeedItem) => {
      // A success that carries no post is passed over.
      if (post) inAll(feed => feed.appendMoodFeed({ feeds: [post], scrollViewRef }))
    }
    const remove = (post: Parameters<TabbedFeedListStore['onTaskFeedDeleted']>[0]) =>
      inAll((feed, tab) => {
        feed.onTaskFeedDeleted(post)
        // isListWillEmpty is read 200 ms after the deletion, so only a list that then still
        // reports itself as running empty is loaded.
        fillSoon(tab, 200, () => feed.isListWillEmpty)
      })
    const isNewStep = newSteps()
    const normalPublishSuccess = (posts: readonly FeedItem[]) => {
      inAll((feed, tab) => {
        feed.onPublishTaskSuccess(posts)
        if (feed.isEmptyList) fillSoon(tab, 200)
      })
      // The step is judged for each success, and the offer also needs content_show_push_dialog
      // from the config, which may arrive later.
      if (isNewStep(posts)) contentConfig.then(config => config.content_show_push_dialog && offerPush('content'))
    }
    const change = (posts: readonly FeedItem[]) => inAll(feed => feed.onPublishTaskChange(posts))

    // There is one publish listener for each of the two friend targets. hearAll joins their remove
    // functions with the other subscriptions into a single stop.
    const stop = hearAll(
      ...friendTargets.map(
        postPubTarget =>
          addFeedPublishListener({
            config: { postPubTarget, noNeedFormat: true },
            onTaskAdd: feeds => inAll(feed => feed.onPublishTaskAdd({ feeds, scrollViewRef })),
            onTaskDelete: posts => inAll(feed => feed.onPublishTaskDelete(posts)),
            onTaskProgressChange: change,
            onTaskFail: change,
            onTaskSuccess: normalPublishSuccess,
          }).remove,
      ),
      publishSucceeded.hear(({ target, publish_return_data }) => {
        // Posts for the main target come through this broadcast, while the friend targets are
        // served by the listeners above.
        if (target === publishTargets.MainPublishTarget) showNew(publish_return_data?.feed)
      }),
      moodPublished.hear(({ feed: post }) => {
        showNew(post)
        // Checked after showNew, so a list that took the mood in is not loaded again.
        inAll((feed, tab) => feed.isEmptyList && fillSoon(tab, 100))
      }),
      feedDeleted.hear(remove),
      feedUnwilled.hear(remove),
    )
    return () => {
      // Waits already started are not cancelled; they find this flag and do nothing.
      isClosed = true
      stop()
    }
  }, [tabs, contentConfig])
}
