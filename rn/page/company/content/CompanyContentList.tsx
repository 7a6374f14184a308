import { observer } from 'mobx-react-lite'
import { useCallback, useEffect, useState } from 'react'
import type { ListRenderItemInfo } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { hearAll } from '@/core/events/broadcastOf'
import { useDeliberateTap } from '@/core/util/useDeliberateTap'
import { CompanyContentListStore } from '@/page/company/content/CompanyContentListStore'
import { ContentTabs } from '@/page/company/content/ContentTabs'
import type { ContentSubTab } from '@/page/company/content/contentRequests'
import { listInfo, SpaceFeedRow } from '@/page/company/content/SpaceFeedRow'
import { FeedList } from '@/page/content/feed/list/FeedList'
import { imagePreviewChanged } from '@/page/content/feed/list/imagePreviewChanged'
import { MainFeedCardMap } from '@/page/content/feed/MainFeedCardMap'
import type { FeedItem } from '@/page/record/feed/FeedItem'

interface CompanyContentListProps {
  webcid?: string
  /** What the community says of the company, or what the company says itself. */
  listType: 'community' | 'enterprise'
  onTabChange: (tab: ContentSubTab) => void
}

/** Posts about a company, in parts. The page around them scrolls. */
export const CompanyContentList = observer(function CompanyContentList({
  webcid = '',
  listType,
  onTabChange,
}: CompanyContentListProps) {
  const [store] = useState(() => new CompanyContentListStore(listType, { webcid }))
  useEffect(() => {
    store.init()
    return hearAll(store.listen(), imagePreviewChanged.hear(store.actionToImgPreviewChange))
  }, [store])

  const renderPost = useCallback(
    ({ item, index }: ListRenderItemInfo<FeedItem>) => <SpaceFeedRow item={item} index={index} listType={listType} />,
    [listType],
  )
  const { tabs, currentTab, list, loaderStatus, loaderErrorMsg, loadMoreStatus } = store
  return (
    <>
      <ContentTabs
        tabs={tabs}
        current={currentTab}
        onChoose={tab => {
          if (store.onTabChange(tab)) onTabChange(tab)
        }}
        corner={<OrderSwitch store={store} />}
      />
      <FeedList
        data={list}
        renderItem={renderPost}
        feedCardMap={MainFeedCardMap}
        extraFeedInfo={listInfo[listType]}
        loaderStatus={list.length > 0 ? 'success' : loaderStatus}
        loaderErrorMsg={loaderErrorMsg}
        retryOnInitError={store.init}
        loadMoreStatus={loadMoreStatus}
        onEndReached={store.loadMore}
        emptyText="这里还没有内容"
        footerText="没有更多内容了"
        scrollEnabled={false}
        disablePingContext
      />
    </>
  )
})

const { Order, OrderText } = makeParts(tokens => ({
  Order: touchable({ flexDirection: 'row', alignItems: 'center', gap: 4, height: 44, paddingHorizontal: 16 }),
  OrderText: text({ fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
}))

const OrderSwitch = observer(function OrderSwitch({ store }: { store: CompanyContentListStore }) {
  const { tokens } = useTheme()
  const isLatest = store.sortBy === 'time'
  const turn = useDeliberateTap(isLatest, () => store.onSortChange(isLatest ? 'hot' : 'time'))
  const name = isLatest ? '最新' : '最热'
  return (
    <Order accessibilityLabel={`排序：${name}`} onPress={turn}>
      <IconPicture kind="exchange" size={12} color={tokens['common-secondary']} />
      <OrderText>{name}</OrderText>
    </Order>
  )
})
