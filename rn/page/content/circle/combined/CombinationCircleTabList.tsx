/*
 * Draws the tab of a combined circle: the posts, or a guide in their place while the server still
 * wants something from the member. The dialog with the introduction and the exposure offers hang
 * beside either one. All parts read the same combinationMainListStore: the list hooks fill it, and
 * the observer draws again when a field read here changes. A tap on a post's icon goes through the
 * store too, which opens the offer itself or hands back the words for a toast.
 */
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import type { ListRenderItemInfo } from 'react-native'
import { ParagraphModal } from '@/components/overlay/ParagraphModal'
import { toast } from '@/core/message/toast'
import { usePageContext } from '@/core/page/PageContext'
import { useTapOnce } from '@/core/util/useTapOnce'
import { CombinedCircleGuideView } from '@/page/content/circle/combined/CombinedCircleGuideView'
import { introductionOf } from '@/page/content/circle/combined/circleIntroduction'
import { ExposureOffers } from '@/page/content/circle/combined/ExposureOffers'
import { InternGuideView } from '@/page/content/circle/combined/InternGuideView'
import { renderCustomItem } from '@/page/content/circle/combined/renderCustomItem'
import { useExposureReturn } from '@/page/content/circle/combined/useExposureReturn'
import { useCircle } from '@/page/content/circle/company/CircleContext'
import { CirclePosts } from '@/page/content/circle/company/CirclePosts'
import { useCircleTabList } from '@/page/content/circle/company/useCircleTabList'
import { CircleListItem } from '@/page/content/circle/item/CircleListItem'
import type { TabListProps } from '@/page/content/feed/list/tabs/TabListPanes'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import type { Gossip } from '@/page/record/gossip/Gossip'

/**
 * Stands outside the component, so the list gets the same function at each render.
 */
const drawEntry = ({ item, index }: ListRenderItemInfo<FeedItem>) => (
  <CircleListItem feedData={item} position={index} renderCustomItem={renderCustomItem} />
)

/** What is written in a circle that joins several companies, or what the member has to do first. */
export const CombinationCircleTabList = observer(function CombinationCircleTabList({ extraFeedInfo }: TabListProps) {
  const { auth_info } = usePageContext()
  const rootStore = useCircle()
  const store = rootStore.combinationMainListStore
  const { loadFirst, loadMore } = useCircleTabList(store)
  useExposureReturn(store, rootStore)
  const onBigCompanyExposureRecommendPress = useTapOnce(async ({ id }: Gossip) => {
    // The source 'icon' picks the button text for a member who asked on their own. The id is kept
    // in the store for the tracking of the offer.
    const offer = await store.checkBigCompanyExposureModal(true, auth_info.u, 'icon', id)
    if (!offer.shouldShow) toast(offer.toastText)
  })
  // The initializer runs once, so the rows share one object across renders, holding the press
  // handler of the first render.
  const [itemProps] = useState(() => ({ markRead: false, showRightIcon: true, onBigCompanyExposureRecommendPress }))

  // Until a first page has arrived there is no info: both flags are undefined, and CirclePosts is
  // drawn, which gets loadFirst.
  const { type, need_guide, need_produce } = store.comboCircleInfo ?? {}
  const { title, desc = '' } = introductionOf(store)
  // An intern circle with need_produce but no need_guide gets the text box of
  // CombinedCircleGuideView, like the other circles.
  const GuideView = type === 'intern' && need_guide ? InternGuideView : CombinedCircleGuideView
  return (
    <>
      {need_guide || need_produce ? (
        <GuideView store={store} rootStore={rootStore} />
      ) : (
        <CirclePosts
          store={store}
          onLoadFirst={loadFirst}
          onLoadMore={loadMore}
          renderItem={drawEntry}
          itemProps={itemProps}
          extraFeedInfo={{ ...extraFeedInfo, publish_type: rootStore.getActiveTab?.publish_type, showTopics: true }}
          emptyText="空空如也，快来发布首条内容~"
        />
      )}
      <ParagraphModal
        visible={store.comboCircleInfoModalVisible}
        title={title}
        content={[desc]}
        onPressClose={() => store.setComboCircleInfoModalVisible(false)}
      />
      <ExposureOffers store={store} rootStore={rootStore} />
    </>
  )
})
