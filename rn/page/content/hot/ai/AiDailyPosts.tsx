/*
 * Shows the posts of the daily tab as one feed, today's first and earlier ones after them, with a
 * heading where the two meet. Everything is read from the AI rank store by the tab's key, and the
 * loads go back to that same store. Reaching the end asks for more without the retry flag, so a
 * failed page is not asked for again by scrolling; a tap on the footer's error passes the flag and
 * does ask.
 */
import { observer } from 'mobx-react-lite'
import { useCallback } from 'react'
import { EmptyRefreshTips } from '@/components/empty/EmptyRefreshTips'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { FeedList } from '@/page/content/feed/list/FeedList'
import { getAiRankTabKey } from '@/page/content/hot/ai/aiRankTabs'
import type { HotPaneProps } from '@/page/content/hot/HotPaneProps'
import { HotRankListFooter } from '@/page/content/hot/HotRankListFooter'
import type { AiRankTab } from '@/page/content/hot/hotApi'
import { hotCardMap } from '@/page/content/hot/hotCardMap'
import type { FeedItem } from '@/page/record/feed/FeedItem'

const { Gap, Earlier } = makeParts(tokens => ({
  Gap: view({ height: 8 }),
  Earlier: text({ padding: 12, fontSize: 16, fontWeight: '600', color: tokens['common-primary'] }),
}))

/** What is said about AI today, and below it what was said before. */
export const AiDailyPosts = observer(function AiDailyPosts({
  rootStore,
  tab,
  onFooterPress,
}: HotPaneProps & { tab: AiRankTab }) {
  const { aiProductRankStore: store, sceneInfo } = rootStore
  const { loadDailyHot, retryActiveTab } = store
  const key = getAiRankTabKey(tab)
  // Both lists are empty under any key but 'daily_hot', so this component fits only the daily tab.
  const { dailyItems, historyItems, loaderStatus, errorMsg, loadMoreStatus, ...state } =
    store.getTabStateSnapshotByKey(key)
  const posts = [...dailyItems, ...historyItems]

  // The heading follows the last post of today, found by identity: with today [a, b] and earlier
  // [c], a gap follows a and the heading follows b. With nothing from today there is no heading.
  // The callback keeps one component type between renders; a new type each time would make React
  // mount every separator again.
  const Separator = useCallback(
    ({ leadingItem }: { leadingItem: FeedItem }) =>
      store.getTabStateSnapshotByKey(key).dailyItems.at(-1) === leadingItem ? <Earlier>往期热议</Earlier> : <Gap />,
    [store, key],
  )
  return (
    <FeedList
      data={posts}
      feedCardMap={hotCardMap}
      extraFeedInfo={{ ...sceneInfo, tab: tab.name, category: 'ai' }}
      listKey={`ai_rank_${key}`}
      scrollEnabled={false}
      disablePingContext
      loaderStatus={loaderStatus}
      loaderErrorMsg={errorMsg}
      retryOnInitError={retryActiveTab}
      loadMoreStatus={loadMoreStatus}
      onEndReached={() => loadDailyHot(true, false, tab)}
      ItemSeparatorComponent={Separator}
      ListEmptyComponent={noneYet}
      ListFooterComponent={
        posts.length > 0 ? (
          <HotRankListFooter
            onFooterPress={onFooterPress}
            loaderStatus={loadMoreStatus}
            remain={state.historyHasMore ? 1 : 0}
            onErrorClick={() => loadDailyHot(true, true, tab)}
          />
        ) : null
      }
    />
  )
})

const noneYet = <EmptyRefreshTips emptyTips="榜单正在更新中，先看看其他的吧" />
