/*
 * Shows the circle's main posts and times the prompts around them: a dialog on opening, one that a
 * further page may bring, and the publishing hint. `useCircleTabList` supplies the loads, and
 * `CircleReading` is told which rows are in view.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { useCircle } from '@/page/content/circle/company/CircleContext'
import { CirclePosts } from '@/page/content/circle/company/CirclePosts'
import { CircleReading } from '@/page/content/circle/company/CircleReading'
import { authGuideHidden, showAuthGuideModal, showUnverifyModal } from '@/page/content/circle/company/circleModals'
import { useCircleTabList } from '@/page/content/circle/company/useCircleTabList'
import { OtherCirclesLink } from '@/page/content/circle/others/OtherCirclesLink'
import type { TabListProps } from '@/page/content/feed/list/tabs/TabListPanes'

/** What colleagues write. */
export const CurrentCompanyList = observer(function CurrentCompanyList({ extraFeedInfo }: TabListProps) {
  const { mainListStore: store } = useCircle()
  const { circle, loadFirst, loadMore } = useCircleTabList(store)
  // Made once per mount through the initializer, so what it has followed survives redraws.
  const [reading] = useState(() => new CircleReading(circle))

  useEffect(() => {
    // The guide is tried only if the first dialog was not shown, so the two do not pile up. What
    // `hear` returns serves as the effect's clean-up.
    if (!showUnverifyModal(circle)) showAuthGuideModal(circle)
    return authGuideHidden.hear(reading.closeGuide)
  }, [circle, reading])

  const { guidePublishIcon, isGuidePublishShow, showGuidePublishAnimation } = circle
  const { loaderStatus, loadMoreStatus } = store
  const isLoaded = (loaderStatus === 'success' || loaderStatus === 'empty') && loadMoreStatus !== 'loading'
  // Three posts on page 0 with nothing remaining count as short; five do not, nor does a list
  // still loading more.
  const isShort = isLoaded && store.page === 0 && store.list.length <= 4 && !store.remain
  const isWaiting = Boolean(guidePublishIcon.need_show_text) && !guidePublishIcon.show_text
  // Nobody scrolls a short list, and the words beside the button wait for that.
  const startsGuide = isShort && isGuidePublishShow && isWaiting
  // Depends on the combined flag, so redraws that leave it true do not start the animation again.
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
      footerText={<OtherCirclesLink webcid={circle.selectedWebcid} />}
      onViewableItemsChanged={reading.follow}
    />
  )
})
