/*
 * Chooses what fills one tab of the AI page: the feed of daily posts, or a list of ranked products
 * on a card-coloured ground. The product list reads its tab's state from the store by key and does
 * not start the first load itself; it only offers a retry after an error. The track value goes on
 * to the product cards, while the daily feed gets none.
 */
import { observer } from 'mobx-react-lite'
import { useCallback } from 'react'
import type { ListRenderItemInfo } from 'react-native'
import { EmptyRefreshTips } from '@/components/empty/EmptyRefreshTips'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { usePageContext } from '@/core/page/PageContext'
import { AiDailyPosts } from '@/page/content/hot/ai/AiDailyPosts'
import { AiHotPostCard } from '@/page/content/hot/ai/AiHotPostCard'
import { getAiRankTabKey, isDailyHot } from '@/page/content/hot/ai/aiRankTabs'
import type { HotPaneProps } from '@/page/content/hot/HotPaneProps'
import { HotRows } from '@/page/content/hot/HotRows'
import type { AiProduct, AiRankTab } from '@/page/content/hot/hotApi'

interface Props extends HotPaneProps {
  tab: AiRankTab
  /** Names the tab in records. */
  trackValue: number
}

const { Ground } = makeParts(tokens => ({ Ground: view({ flex: 1, backgroundColor: tokens['bg-card'] }) }))

/** One of the ranks of the AI tab. */
export const AiRankPanel = ({ trackValue, ...props }: Props) =>
  isDailyHot(props.tab) ? <AiDailyPosts {...props} /> : <AiProducts {...props} trackValue={trackValue} />

const AiProducts = observer(function AiProducts({ rootStore, tab, trackValue, onFooterPress }: Props) {
  const { react_id } = usePageContext()
  const { getTabStateSnapshotByKey, retryActiveTab } = rootStore.aiProductRankStore
  // The store files each rank under this key, so it has to come from the same function that the
  // store uses.
  const key = getAiRankTabKey(tab)
  const { categoryItems, loaderStatus, errorMsg } = getTabStateSnapshotByKey(key)
  // Kept the same between renders until the id or the track value changes, so the rows get no new
  // renderer each time the store changes.
  const renderProduct = useCallback(
    ({ item, index }: ListRenderItemInfo<AiProduct>) => (
      <AiHotPostCard data={item} index={index} reactId={react_id} tabName={trackValue} />
    ),
    [react_id, trackValue],
  )
  // Only an empty answer is handled here, after all the hooks have run. Loading and errors go on
  // to HotRows with the rows.
  if (loaderStatus === 'empty') return noneYet
  return (
    <Ground>
      <HotRows
        data={categoryItems}
        keyExtractor={keyOf}
        renderItem={renderProduct}
        listKey={`ai_rank_${key}`}
        loaderStatus={loaderStatus}
        errorMsg={errorMsg}
        onErrorClick={retryActiveTab}
        onFooterPress={onFooterPress}
      />
    </Ground>
  )
})

const noneYet = (
  <Ground>
    <EmptyRefreshTips emptyTips="榜单正在更新中，先看看其他的吧" />
  </Ground>
)

/**
 * The index keeps two products of one name apart: 'A' in places 0 and 3 gives '0 A' and '3 A'.
 */
const keyOf = ({ product_name }: AiProduct, index: number) => `${index} ${product_name}`
