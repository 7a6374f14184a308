/*
 * Ties a store of posts to the life of a tab and draws its list. Mounting loads the store and
 * subscribes it to broadcasts, unmounting undoes both, and as an observer the list is redrawn when
 * the store's observed fields change.
 */
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { hearAll } from '@/core/events/broadcastOf'
import type { AlumniTalkStore } from '@/page/content/circle/alumni/AlumniTalkStore'
import { useTabRefresh } from '@/page/content/circle/alumni/alumniRefresh'
import type { CompanyTalkStore } from '@/page/content/circle/alumni/CompanyTalkStore'
import { FeedList, type FeedListProps } from '@/page/content/feed/list/FeedList'
import { imagePreviewChanged } from '@/page/content/feed/list/imagePreviewChanged'
import type { FeedItem } from '@/page/record/feed/FeedItem'

interface Props extends Pick<FeedListProps<FeedItem>, 'feedCardMap' | 'emptyText' | 'footerText'> {
  store: AlumniTalkStore | CompanyTalkStore
  /** They stand above the others. */
  pending?: readonly FeedItem[]
}

const extraFeedInfo = { tab: 'alumni_circle' }
/**
 * One shared array, so that a missing pending does not bring a new value with each render.
 */
const nothing: readonly FeedItem[] = []

/** The posts under a tab. The page around them scrolls. */
export const AlumniFeed = observer(function AlumniFeed({ store, pending = nothing, ...listProps }: Props) {
  // If another store is passed, the old one stops listening and is closed before the new one
  // loads.
  useEffect(() => {
    store.load()
    const stop = hearAll(store.listen(), imagePreviewChanged.hear(store.actionToImgPreviewChange))
    return () => {
      stop()
      store.close()
    }
  }, [store])
  useTabRefresh(store.reload)
  // Pending posts are put in front in a new array. Without them the store's own list is handed on
  // uncopied.
  return (
    <FeedList
      {...listProps}
      data={pending.length > 0 ? [...pending, ...store.list] : store.list}
      extraFeedInfo={extraFeedInfo}
      loaderStatus={store.loaderStatus}
      loaderErrorMsg={store.loaderErrorMsg}
      retryOnInitError={store.load}
      loadMoreStatus={store.loadMoreStatus}
      onEndReached={store.loadMoreData}
      scrollEnabled={false}
      disablePingContext
    />
  )
})
