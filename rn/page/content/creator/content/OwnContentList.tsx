/*
 * Draws one kind of the member's own content as a feed list. An `OwnContentStore` made on mount
 * holds the posts and their loading states; the list shows them and hands retrying, refreshing and
 * loading further pages back to the store. While mounted, the store also hears of changes made
 * elsewhere.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { hearAll } from '@/core/events/broadcastOf'
import { type AskContent, OwnContentStore } from '@/page/content/creator/content/OwnContentStore'
import { FeedList, type FeedListProps } from '@/page/content/feed/list/FeedList'
import { imagePreviewChanged } from '@/page/content/feed/list/imagePreviewChanged'
import type { FeedCardMap } from '@/page/post/FeedCard'
import type { FeedItem } from '@/page/record/feed/FeedItem'

interface Props extends Pick<FeedListProps<FeedItem>, 'renderItem' | 'extraFeedInfo' | 'emptyText'> {
  ask: AskContent
  feedCardMap: FeedCardMap
}

/** A list of what the member has written. */
export const OwnContentList = observer(function OwnContentList({ ask, feedCardMap, ...look }: Props) {
  // Made once for each mount: a later `ask` doesn't reach the store, so another kind of content
  // needs a new mount.
  const [store] = useState(() => new OwnContentStore(ask, feedCardMap))
  // Loads and starts listening together; on unmount the listeners stop before the store is closed.
  useEffect(() => {
    store.load()
    const stop = hearAll(store.listen(), imagePreviewChanged.hear(store.actionToImgPreviewChange))
    return () => {
      stop()
      store.close()
    }
  }, [store])

  // `observer` redraws for what is read during the render, here and in `store.isPulled` below.
  const { list, loaderStatus, loaderErrorMsg, loadMoreStatus } = store
  return (
    <FeedList
      {...look}
      data={list}
      feedCardMap={feedCardMap}
      loaderStatus={loaderStatus}
      loaderErrorMsg={loaderErrorMsg}
      loadMoreStatus={loadMoreStatus}
      retryOnInitError={store.load}
      onEndReached={store.loadMoreData}
      refreshing={store.isPulled}
      onRefresh={store.pull}
      footerText="没有更多了"
    />
  )
})
