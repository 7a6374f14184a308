import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { usePageContext } from '@/core/page/PageContext'
import { logV2 } from '@/core/tracking/pingUrls'
import { useCircle } from '@/page/content/circle/company/CircleContext'
import { CirclePosts } from '@/page/content/circle/company/CirclePosts'
import type { CompanyCircleListStore } from '@/page/content/circle/company/CompanyCircleListStore'
import type { CompanyCircleRootStore } from '@/page/content/circle/company/CompanyCircleRootStore'
import { useCircleTabList } from '@/page/content/circle/company/useCircleTabList'
import type { TabListProps } from '@/page/content/feed/list/tabs/TabListPanes'

type StoreKey = {
  [Key in keyof CompanyCircleRootStore]-?: CompanyCircleRootStore[Key] extends CompanyCircleListStore ? Key : never
}[keyof CompanyCircleRootStore]

interface Props extends TabListProps {
  /** Which of the circle's lists it shows. */
  storeKey: StoreKey
  /** Told when the tab is first shown. */
  eventName: string
  emptyText: string
}

/** A tab of a circle that has nothing but posts. */
export const CircleStorePane = observer(function CircleStorePane({
  storeKey,
  eventName,
  emptyText,
  extraFeedInfo,
}: Props) {
  const context = usePageContext()
  const store = useCircle()[storeKey]
  const { circle, loadFirst, loadMore } = useCircleTabList(store)
  useEffect(() => {
    logV2(context, eventName, { webcid: circle.selectedWebcid })
  }, [context, eventName, circle])

  return (
    <CirclePosts
      store={store}
      onLoadFirst={loadFirst}
      onLoadMore={loadMore}
      extraFeedInfo={extraFeedInfo}
      emptyText={emptyText}
    />
  )
})
