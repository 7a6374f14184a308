import { observer } from 'mobx-react-lite'
import { useLayoutEffect } from 'react'
import { StyleSheet } from 'react-native'
import { BlockLoader } from '@/components/page/BlockLoader'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import type { LoadStatus } from '@/core/list/LoadStatus'
import type { ListEntry } from '@/page/content/feed/list/ListEntry'
import { StoreFeedList, type StoreFeedListProps, type StoreOfList } from '@/page/content/feed/list/StoreFeedList'

interface LoadingStore<Entry extends ListEntry> extends StoreOfList<Entry> {
  loading_status: LoadStatus | 'fetching' | ''
  loading_error_msg: string
  initDataIfNeed(): unknown
  retryInitData(): unknown
}

interface Props<Entry extends ListEntry> extends StoreFeedListProps<Entry> {
  dataStore: LoadingStore<Entry>
  /** Shows the shape of a feed while that loads. */
  useFeedHomeLoading?: boolean
}

const { Frame, Ground } = makeParts(tokens => ({
  Frame: view({ flex: 1 }),
  Ground: view({ flex: 1, backgroundColor: tokens['bg-card'] }),
}))

function List<Entry extends ListEntry>({ useFeedHomeLoading, ...listProps }: Props<Entry>) {
  const { dataStore, listEmptyView, style } = listProps
  const { loading_status, loading_error_msg, feeds, mergedFeeds = feeds } = dataStore
  // The last post may have been deleted, and the member's own may be all that there are.
  const found = mergedFeeds.length > 0 ? 'success' : 'empty'
  const status = loading_status === 'success' || loading_status === 'empty' ? found : loading_status
  useLayoutEffect(() => void dataStore.initDataIfNeed(), [dataStore])

  // A list that is loaded anew stays as it is meanwhile.
  const isCovered = status !== 'success' && !(status === 'empty' && listEmptyView) && feeds.length === 0
  const { backgroundColor } = StyleSheet.flatten(style) ?? {}
  return (
    <Frame>
      {isCovered ? (
        <Ground style={backgroundColor !== undefined && { backgroundColor }}>
          {status ? (
            <BlockLoader
              status={status === 'fetching' ? 'loading' : status}
              loadingType={useFeedHomeLoading ? 'skeleton' : 'spin'}
              loaderErrorTitle={loading_error_msg}
              onErrorClick={() => dataStore.retryInitData()}
              emptyText={(loading_status === 'empty' && loading_error_msg) || undefined}
            />
          ) : null}
        </Ground>
      ) : null}
      <StoreFeedList {...listProps} />
    </Frame>
  )
}

/** A list of stores with its first load. A store that has loaded before is drawn as it is. */
export const FeedListWithLoader = observer(List) as typeof List
