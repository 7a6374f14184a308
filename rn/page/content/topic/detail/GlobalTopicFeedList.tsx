/*
 * Draws the posts of one topic through a store that lives as long as the mounted list. The first
 * effect asks for the first page and starts listening; reaching the end asks for the next page.
 * Posts that the member sends come in through the publish queue, and the store merges them with
 * the loaded ones. What the store holds is then narrowed to posts that have a card and handed to
 * the feed list, which draws each as a topic row.
 */
import { observer } from 'mobx-react-lite'
import { useCallback, useEffect, useMemo, useState } from 'react'
import type { ListRenderItemInfo } from 'react-native'
import { hearAll } from '@/core/events/broadcastOf'
import { findCard } from '@/page/content/feed/cards/maps/findCard'
import { FeedList, type FeedListProps } from '@/page/content/feed/list/FeedList'
import { imagePreviewChanged } from '@/page/content/feed/list/imagePreviewChanged'
import type { AddedPosts } from '@/page/content/feed/list/queue/AddedPosts'
import { usePublishQueue } from '@/page/content/feed/list/queue/usePublishQueue'
import type { PublishTask } from '@/page/content/publish/queue/PublishTask'
import type { TopicFeedsReply } from '@/page/content/topic/api/topicFeedApi'
import { feedCardMap } from '@/page/content/topic/detail/feedCardMap'
import { GlobalTopicFeedListStore } from '@/page/content/topic/detail/GlobalTopicFeedListStore'
import { GlobalTopicFeedRow } from '@/page/content/topic/detail/GlobalTopicFeedRow'
import { hearOtherPublish, topicQueues } from '@/page/content/topic/detail/hearTopicPublish'
import { isWrittenInto } from '@/page/content/topic/detail/topicPosts'
import type { TopicRequest } from '@/page/content/topic/detail/topicRequest'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import type { GlobalTopicHeaderData } from '@/page/record/topic/GlobalTopicHeaderData'

interface Props extends Pick<FeedListProps<FeedItem>, 'emptyText' | 'onViewableItemsChanged'> {
  /** Sent with every page. A list in another order is another list. */
  baseParams: TopicRequest
  /**
   * The store keeps the object of the first draw and checks posts against its id. A later object
   * reaches only the rows and the queue's onAdd.
   */
  headerData: GlobalTopicHeaderData
  /** The member looks after the posts of the topic. */
  showHostManageEntrance?: boolean
  showCircleInfo?: boolean
  /** Hears of each page as it came. */
  onLoadList?: (reply: TopicFeedsReply) => void
  onEndReached?: () => void
  /** A post of the member is on its way into the topic. */
  onPublishTaskAdd?: (posts: readonly PublishTask[]) => void
}

/**
 * Kept outside the component so that the reference never changes: the rows are memoized, and a new
 * object on each draw would redraw them all.
 */
const extraFeedInfo = { page_belong: 'global_topic_detail', tab: 'global_topic_list' }

/** The posts of a topic, in the list of its page. */
export const GlobalTopicFeedList = observer(function GlobalTopicFeedList({
  baseParams,
  headerData,
  showHostManageEntrance,
  showCircleInfo,
  onLoadList,
  onEndReached,
  onPublishTaskAdd,
  ...list
}: Props) {
  // The initializer runs once, so later baseParams are not taken over; another order needs a newly
  // mounted list, for instance under another key. The parameters must be set before the first
  // getData, because each page request spreads them over its page number and count of 10.
  const [store] = useState(() => {
    const posts = new GlobalTopicFeedListStore(headerData)
    posts.initBaseParam(baseParams)
    return posts
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the list is first drawn
  useEffect(() => {
    // The store remembers the callback of the latest getData call, so the retry and the end of the
    // list pass onLoadList again. A call without it would silence the page reports.
    store.getData(onLoadList)
    const stop = hearAll(
      store.listen(),
      imagePreviewChanged.hear(store.actionToImgPreviewChange),
      hearOtherPublish(store.onPublishSuccess),
    )
    // Listening ends first, so that no event reaches a store that has been closed.
    return () => {
      stop()
      store.close()
    }
  }, [store])

  // Built once, so the hook gets the same object on each draw. Additions go through the store's
  // own filter by topic. Success also marks the post's key as taken, which keeps a later page from
  // showing the same post twice.
  const [queued] = useState(() => ({
    onPublishTaskAdd: ({ feeds = [] }: AddedPosts) => store.onPublishTaskAdded(feeds),
    onPublishTaskChange: store.onPublishTaskChange,
    onPublishTaskDelete: store.onPublishTaskDelete,
    onPublishTaskSuccess: store.onPublishSuccess,
  }))
  usePublishQueue({
    store: queued,
    queues: topicQueues,
    onAdd(posts) {
      // The queues can carry posts for other topics. If two are added and one is written into this
      // topic, the callback gets that one; with none it is not called.
      const added = posts.filter(post => isWrittenInto(post, headerData.id))
      if (added.length > 0) onPublishTaskAdd?.(added)
    },
  })

  const { mergedFeeds } = store
  // Others would leave a gap.
  const posts = useMemo(() => mergedFeeds.filter(item => findCard(item, feedCardMap)), [mergedFeeds])
  // Keeps its identity until one of the three values changes, so an arriving page does not by
  // itself give the list a new renderer.
  const renderItem = useCallback(
    ({ item, index }: ListRenderItemInfo<FeedItem>) => (
      <GlobalTopicFeedRow
        item={item}
        index={index}
        headerData={headerData}
        showHostManageEntrance={showHostManageEntrance}
        showCircleInfo={showCircleInfo}
      />
    ),
    [headerData, showHostManageEntrance, showCircleInfo],
  )
  return (
    <FeedList
      {...list}
      scrollEnabled={false}
      disablePingContext
      data={posts}
      renderItem={renderItem}
      extraFeedInfo={extraFeedInfo}
      loaderStatus={store.loaderStatus}
      loaderErrorMsg={store.loaderErrorMsg}
      retryOnInitError={() => void store.getData(onLoadList)}
      loadMoreStatus={store.loadMoreStatus}
      loaderMoreStyle={aboveButton}
      onEndReached={() => {
        // Calling this repeatedly is harmless: getData returns at once while a further page is
        // loading or when nothing remains, and shares the running request for the first page. The
        // page's own callback runs in each of these cases.
        store.getData(onLoadList)
        onEndReached?.()
      }}
    />
  )
})

/** The button of the page floats over the end. */
const aboveButton = { marginBottom: 80 }
