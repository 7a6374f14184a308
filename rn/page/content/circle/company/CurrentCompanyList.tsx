import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import type { ViewToken } from 'react-native'
import { useCircle } from '@/page/content/circle/company/CircleContext'
import { CirclePosts } from '@/page/content/circle/company/CirclePosts'
import type { CompanyCircleRootStore } from '@/page/content/circle/company/CompanyCircleRootStore'
import { authGuideHidden, showAuthGuideModal, showUnverifyModal } from '@/page/content/circle/company/circleModals'
import { useCircleTabList } from '@/page/content/circle/company/useCircleTabList'
import { trackCompanyCircleOneKeyPublishShow } from '@/page/content/circle/item/trackOneKeyPublish'
import type { TabListProps } from '@/page/content/feed/list/tabs/TabListPanes'
import type { FeedItem } from '@/page/content/record/feed/FeedItem'

interface Entry extends FeedItem {
  card_type?: unknown
  task_id?: unknown
  circle_cid?: unknown
}

/** What the member has seen of the list decides which prompts come. */
class Reading {
  private feedExposureCount = 0
  private guideAuthModalClosed = false
  private readonly exposedOneKeyPublishCards = new Set<string>()

  constructor(private readonly circle: CompanyCircleRootStore) {}

  readonly closeGuide = () => {
    this.guideAuthModalClosed = true
    this.askForNotifications()
  }

  readonly follow = ({ viewableItems }: { viewableItems: ViewToken<FeedItem>[] }) => {
    const isTopShown = viewableItems.some(
      ({ item, index }) => (item as Entry).card_type === 'top_topic_list' && index !== null,
    )
    this.circle.setTopTopicListCardIsViewable(isTopShown)
    for (const { item, index } of viewableItems) {
      this.feedExposureCount = Math.max(this.feedExposureCount, index ?? 0)
      this.trackOffer(item, index ?? 0)
    }
    this.askForNotifications()
  }

  /** A card that offers a ready-made post counts once for each list. */
  private trackOffer(item: Entry, index: number) {
    if (item.card_type !== 'company_circle_one_key_publish_card') return
    const key = String(item.uuid ?? [item.task_id, item.circle_cid, index].join(':'))
    if (this.exposedOneKeyPublishCards.has(key)) return
    this.exposedOneKeyPublishCards.add(key)
    trackCompanyCircleOneKeyPublishShow(item, index)
  }

  private askForNotifications() {
    const { tipDialogue, needShowFreeVerifyModal, needShowFreeAuthTipModal } = this.circle
    const isAsked = tipDialogue || needShowFreeVerifyModal || needShowFreeAuthTipModal
    if (this.feedExposureCount > 5 && this.guideAuthModalClosed && !isAsked) this.circle.tryShowPushGuideModal()
  }
}

/** What colleagues write. */
export const CurrentCompanyList = observer(function CurrentCompanyList({ extraFeedInfo }: TabListProps) {
  const { mainListStore: store } = useCircle()
  const { circle, loadFirst, loadMore } = useCircleTabList(store)
  const [reading] = useState(() => new Reading(circle))

  useEffect(() => {
    if (!showUnverifyModal(circle)) showAuthGuideModal(circle)
    return authGuideHidden.hear(reading.closeGuide)
  }, [circle, reading])

  const { guidePublishIcon, isGuidePublishShow, showGuidePublishAnimation } = circle
  const isShort = store.page === 0 && store.list.length <= 4 && !store.remain && store.loaderStatus === 'success'
  const isWaiting = Boolean(guidePublishIcon.need_show_text) && !guidePublishIcon.show_text
  // Nobody scrolls a short list, and the words beside the button wait for that.
  const startsGuide = isShort && isGuidePublishShow && isWaiting
  useEffect(() => {
    if (startsGuide) showGuidePublishAnimation()
  }, [startsGuide, showGuidePublishAnimation])

  const { getActiveTab, needShowFreeVerifyModal, circleStatus } = circle
  return (
    <CirclePosts
      store={store}
      onLoadFirst={loadFirst}
      onLoadMore={async () => {
        const reply = await loadMore()
        if (reply?.tip_dialogue) showAuthGuideModal(circle, reply.tip_dialogue)
      }}
      extraFeedInfo={{
        ...extraFeedInfo,
        publish_type: getActiveTab?.publish_type,
        needShowFreeVerifyModal,
        circleStatus,
      }}
      emptyText="空空如也，快来发布首条内容~"
      onViewableItemsChanged={reading.follow}
    />
  )
})
