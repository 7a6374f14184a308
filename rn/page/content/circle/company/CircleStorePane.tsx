/*
 * Connects one list store of the circle with the view that draws its posts: the key picks the
 * store from the context, the tab hook supplies its loading functions, and each showing is
 * recorded under the given event name.
 */
import { observer } from 'mobx-react-lite'
import { useCircle } from '@/page/content/circle/company/CircleContext'
import { CirclePosts } from '@/page/content/circle/company/CirclePosts'
import type { CompanyCircleListStore } from '@/page/content/circle/company/CompanyCircleListStore'
import type { CompanyCircleRootStore } from '@/page/content/circle/company/CompanyCircleRootStore'
import { useCircleTabList } from '@/page/content/circle/company/useCircleTabList'
import { useTabShowRecord } from '@/page/content/circle/company/useTabShowRecord'
import type { TabListProps } from '@/page/content/feed/list/tabs/TabListPanes'

/**
 * Fields whose type is not a `CompanyCircleListStore` map to never, which vanishes from the union,
 * so a wrong key fails to compile. The `-?` keeps undefined from optional fields out of the
 * result.
 */
type StoreKey = {
  [Key in keyof CompanyCircleRootStore]-?: CompanyCircleRootStore[Key] extends CompanyCircleListStore ? Key : never
}[keyof CompanyCircleRootStore]

interface Props extends TabListProps {
  /** Which of the circle's lists it shows. */
  storeKey: StoreKey
  /** Recorded whenever the tab is shown. */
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
  const store = useCircle()[storeKey]
  const { loadFirst, loadMore } = useCircleTabList(store)
  useTabShowRecord(eventName)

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
