import { observer } from 'mobx-react-lite'
import {
  type ReactElement,
  type Ref,
  use,
  useCallback,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useState,
} from 'react'
import type { ListRenderItemInfo } from 'react-native'
import { hearAll } from '@/core/events/broadcastOf'
import { useBroadcast } from '@/core/events/useBroadcast'
import { usePageContext } from '@/core/page/PageContext'
import { PageStateContext } from '@/core/page/PageStateContext'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { GossipCardMap } from '@/page/content/anonymous/list/GossipCardMap'
import { isCard } from '@/page/content/anonymous/list/isTargetOf'
import { QueuedPosts } from '@/page/content/anonymous/list/QueuedPosts'
import {
  type AskColumn,
  type ColumnPage,
  emptyText,
  TopicTabFeedListStore,
} from '@/page/content/anonymous/list/TopicTabFeedListStore'
import { findCard } from '@/page/content/feed/cards/maps/findCard'
import { FeedList, type FeedListProps } from '@/page/content/feed/list/FeedList'
import { imagePreviewChanged } from '@/page/content/feed/list/imagePreviewChanged'
import { publishSucceeded } from '@/page/content/publish/publishListeners'
import { publishedFromPage, publishedIntoTopic } from '@/page/content/publish/queue/publishedFromPage'
import type { FeedItem } from '@/page/record/feed/FeedItem'

export interface GossipListHandle {
  loadDataIfEmpty: () => void
  refreshListData: () => void
  /** The same in another order. What is shown stays until the first page is here. */
  reorderListData: () => void
  /** Shows another first page, and above it those of the member's posts that it does not have. */
  resetListData: (page: ColumnPage, own?: readonly FeedItem[]) => void
  clearListData: () => void
}

interface Props
  extends Omit<
    FeedListProps<FeedItem>,
    'ref' | 'data' | 'renderItem' | 'loaderStatus' | 'loaderErrorMsg' | 'loadMoreStatus' | 'ListHeaderComponent'
  > {
  ref?: Ref<GossipListHandle>
  /** Its first page, where that came with the circle. */
  initial_data?: ColumnPage
  getList: AskColumn
  /** Draws the cards between the posts. One for which it answers nothing is left out. */
  renderCustomItem?: (item: FeedItem) => ReactElement | null | undefined
  /** What stands above the posts, where the first page brings it. */
  renderTopicPanel?: (topicPanel: object, auditStatus: number) => ReactElement | null
  /** The column is the one that is shown. It loads when that happens first. */
  isActive?: boolean
  /** The member has published a post from this page, and it stands in the column. */
  onFreshGossipAdded?: (post: FeedItem) => void
  /** The topic whose posts these are. Above them stand those of the member that are on their way. */
  topic_id?: number | string
}

/** Neither a post nor an ad: such cards name their kind as `card_type`, or as `type`. */
const isCustom = (item: FeedItem) => isCard(item) || !findCard(item, GossipCardMap)

/** One column of anonymous posts in a page of several. */
export const GossipListView = observer(function GossipListView({
  ref,
  initial_data,
  getList,
  renderCustomItem,
  renderTopicPanel,
  isActive = true,
  onFreshGossipAdded,
  topic_id,
  ...listProps
}: Props) {
  const drawCard = useEffectEvent((item: FeedItem) => renderCustomItem?.(item))
  const [store] = useState(() => {
    const column = new TopicTabFeedListStore(item => !isCustom(item) || drawCard(item))
    if (initial_data) column.initData(initial_data)
    return column
  })
  const { mergedFeeds, topicPanel, auditStatus, loaderStatus, loaderErrorMsg, loadMoreStatus } = store

  const refreshListData = () => void store.fetchListData(getList)
  const loadDataIfEmpty = () => {
    if (store.list.length === 0) refreshListData()
  }
  useImperativeHandle(ref, () => ({
    loadDataIfEmpty,
    refreshListData,
    reorderListData: () => void store.reorder(getList),
    resetListData(page, own = []) {
      const kept = own.filter(post => store.list.includes(post))
      store.reset(page)
      for (const post of kept) store.insertItem(post)
      // Its first posts may stand on a later page.
      if (store.list.length === 0) store.loadMoreData(getList)
    },
    clearListData: store.clear,
  }))

  useEffect(() => {
    const stop = hearAll(store.listen(), imagePreviewChanged.hear(store.actionToImgPreviewChange))
    return () => {
      stop()
      store.close()
    }
  }, [store])

  const renderItem = useCallback(
    ({ item }: ListRenderItemInfo<FeedItem>) => (isCustom(item) ? renderCustomItem?.(item) : null),
    [renderCustomItem],
  )
  return (
    <>
      <WhenShown {...{ isActive, store, onFreshGossipAdded, topic_id }} onShow={loadDataIfEmpty} />
      {topic_id === undefined ? null : <QueuedPosts store={store} topic_id={topic_id} />}
      <FeedList
        feedCardMap={GossipCardMap}
        initialNumToRender={7}
        onEndReachedThreshold={0.01}
        keyboardShouldPersistTaps="handled"
        loaderMoreStyle={aboveEnd}
        emptyText={emptyText}
        {...listProps}
        data={mergedFeeds}
        renderItem={renderItem}
        ListHeaderComponent={renderTopicPanel?.(topicPanel, auditStatus)}
        loaderStatus={loaderStatus}
        loaderErrorMsg={loaderErrorMsg}
        retryOnInitError={refreshListData}
        loadMoreStatus={loadMoreStatus}
        onEndReached={() => store.loadMoreData(getList)}
      />
    </>
  )
})

interface WhenShownProps extends Pick<Props, 'isActive' | 'onFreshGossipAdded' | 'topic_id'> {
  store: TopicTabFeedListStore
  onShow: () => void
}

/** Apart from the list, which is not drawn again when another column is shown. */
function WhenShown({ isActive, store, onShow, onFreshGossipAdded, topic_id }: WhenShownProps) {
  const { react_id } = usePageContext()
  const { isHidden } = use(PageStateContext)
  const isShown = isActive && !isHidden
  const show = useEffectEvent(onShow)
  useLayoutEffect(() => {
    if (isShown) show()
  }, [isShown])

  useBroadcast(publishSucceeded, event => {
    if (!isShown) return
    // The page that has opened the editor may be gone: this one was opened again.
    const { gossip } = publishedFromPage(event, react_id) ?? publishedIntoTopic(event, topic_id) ?? {}
    if (gossip && store.insertItem(gossip)) onFreshGossipAdded?.(gossip)
  })
  return null
}

const aboveEnd = { marginBottom: 100 }
