/*
 * Shows the posts of one collection, with the route supplying both the title and the request. The
 * page creates the store once, loads it on mounting, and listens for changes to the posts until it
 * unmounts. The same `load` serves the retry after an error.
 */
import { omit } from 'es-toolkit'
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { Page } from '@/components/page/Page'
import { linkFields } from '@/core/config/routeFields'
import { hearAll } from '@/core/events/broadcastOf'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { FeedList } from '@/page/content/feed/list/FeedList'
import { imagePreviewChanged } from '@/page/content/feed/list/imagePreviewChanged'
import { MainFeedCardMap } from '@/page/content/feed/MainFeedCardMap'
import { CollectionListStore } from '@/page/content/feed/pages/collection/CollectionListStore'

const route = record({ title: text })

const extraFeedInfo = { tab: 'collection_list' }

/** The posts of one collection. Its route's fields, such as the `id`, are those of the request. */
const CollectionList = observer(function CollectionList() {
  const { req } = usePageContext()
  const { title = '合集' } = useRoute(route)
  const [store] = useState(() => new CollectionListStore())

  // The title is for the bar alone, so it is taken out: a route with `id` and `title` asks with
  // `id`. `void` makes the function return nothing, as an effect may return only a cleanup.
  const load = () => void store.getCollectionList(omit(linkFields(req), ['title']))
  // biome-ignore lint/correctness/useExhaustiveDependencies: the route never changes
  useEffect(load, [])
  useEffect(() => {
    // Both are called apart from `posts`, so they have to stay bound to it.
    const { listen, actionToImgPreviewChange } = store.posts
    return hearAll(listen(), imagePreviewChanged.hear(actionToImgPreviewChange))
  }, [store])

  // There is no `onEndReached`, since one request brings the whole collection.
  return (
    <Page pageTitle={title}>
      <FeedList
        data={store.list ?? []}
        feedCardMap={MainFeedCardMap}
        extraFeedInfo={extraFeedInfo}
        isMainScrollView
        loaderStatus={store.loaderStatus}
        loaderErrorMsg={store.posts.loaderErrorMsg}
        loadMoreStatus={store.posts.loadMoreStatus}
        retryOnInitError={load}
        footerText="没有更多了"
      />
    </Page>
  )
})

export default CollectionList
