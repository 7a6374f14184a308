/*
 * Binds one list to whichever tab is in front: rows, loading states and paging come from that
 * tab's store. Scroll offsets and finger movements go to the snap, which moves the list back
 * through the ref held by the root store. Since the tabs share this list, the place where each was
 * left is kept outside it, and the snap restores it after a switch.
 */
import { observer } from 'mobx-react-lite'
import type { ReactElement } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'
import { EmptyPageView } from '@/components/empty/EmptyPageView'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { number } from '@/core/record/values'
import { withCardStore } from '@/page/content/feed/cards/frame/withCardStore'
import { SocialHostCard } from '@/page/content/feed/cards/post/SocialHostCard'
import { FeedList } from '@/page/content/feed/list/FeedList'
import { MainFeedCardMap } from '@/page/content/feed/MainFeedCardMap'
import type { SearchBarSnap } from '@/page/content/feed/pages/friendTab/SearchBarSnap'
import { friendsKey, type SearchTabsStore } from '@/page/content/feed/pages/friendTab/SearchTabsStore'
import { aboveTabs } from '@/page/content/feed/pages/subtab/aboveTabs'

/**
 * The value 1 selects the second set of item props below; a missing or other value keeps the usual
 * one.
 */
const route = record({ isInUnwillAb: number })

interface Props {
  rootStore: SearchTabsStore
  snap: SearchBarSnap
  /**
   * Rendered inside the list, so its search bar counts towards the scroll offset that the snap
   * compares with the bar's height.
   */
  header: ReactElement
  /** The member pulls the list down. */
  onPull: () => void
}

/** The member's own posts on their way are records in the design that friends see. */
const feedCardMap = { ...MainFeedCardMap, style46: withCardStore(SocialHostCard) }

/**
 * Both sets are built once, outside the component, so rows get the same object on each render and
 * not a new one to compare.
 */
const usual = { isV6: true, isAlign: true, isFromFriendFeed: true, isSocial: true }
const newerControl = { ...usual, isInUnwillAb: true }

/**
 * The empty views stand under the header, which stays in place when there are no rows.
 */
const belowHeader = { paddingVertical: 48 }

/** The one list of the friend feed. The tab in front fills it. */
export const NetworkFriendFeedList = observer(function NetworkFriendFeedList({
  rootStore,
  snap,
  header,
  onPull,
}: Props) {
  const context = usePageContext()
  const { key, listStore } = rootStore.activeTab
  const isInUnwillAb = useRoute(route).isInUnwillAb === 1
  // Each offset also restarts the wait for rest, so a list that glides on after the finger has
  // left is not snapped until 100 ms pass without a scroll event. The drag handlers hold that wait
  // back while the finger is down.
  const scroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    snap.onScroll(nativeEvent.contentOffset.y)
  // A failed first load is retried as first_load, while a pull goes to the page through onPull. An
  // empty friends tab offers a way to choose people; the other tab has just the words.
  return (
    <FeedList
      data={listStore.mergedFeeds}
      feedCardMap={feedCardMap}
      itemProps={isInUnwillAb ? newerControl : usual}
      extraFeedInfo={{ tab: key, pageName: 'network_friend_feed_list', is_cache: listStore.is_cache_data }}
      isMainScrollView
      listRef={rootStore.scrollViewRef}
      ListHeaderComponent={header}
      ListEmptyComponent={
        key === friendsKey ? (
          <EmptyPageView
            title="还没有好友动态"
            subtitle="选好想看谁的动态，就能在这里看到"
            btnText="去选择"
            btnClick={() => openSchemaThrottle(context, screenRoute('CueGroupPage'))}
            style={belowHeader}
          />
        ) : (
          <EmptyPageView title="暂时没有新发现" subtitle="多认识几位同行，这里会热闹起来" style={belowHeader} />
        )
      }
      loaderStatus={listStore.loaderStatus}
      loaderErrorMsg={listStore.loaderErrorMsg}
      retryOnInitError={() => listStore.initData('first_load')}
      loadMoreStatus={listStore.loadMoreStatus}
      onEndReached={listStore.loadMoreData}
      refreshing={listStore.refreshing}
      onRefresh={onPull}
      loaderMoreStyle={aboveTabs}
      videoAutoPlay
      onScroll={scroll}
      onScrollBeginDrag={() => snap.onDrag(true)}
      onScrollEndDrag={() => snap.onDrag(false)}
    />
  )
})
