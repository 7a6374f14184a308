import { reaction } from 'mobx'
import { useEffect, useLayoutEffect, useState } from 'react'
import { watchRecord } from '@/core/store/sharedRecord'
import { createStyleStore } from '@/page/content/feed/cards/stores/createStyleStore'
import type { FeedCardStore } from '@/page/content/feed/cards/stores/FeedCardStore'
import { feedActionChanged } from '@/page/post/actions/feedBroadcasts'
import type { FeedCard, FeedCardProps, StoreCard } from '@/page/post/FeedCard'
import type { FeedItem } from '@/page/record/feed/FeedItem'

/** A card that was scrolled far away and back still knows what the member did there. */
const stores = new WeakMap<FeedItem, FeedCardStore>()

/** Makes a card that draws a card store fit for lists of items. The store stays as long as the list has the item. */
export function withCardStore(Card: StoreCard): FeedCard {
  function StoreOfItem({ feedData, position, extraFeedInfo, ...props }: FeedCardProps) {
    const [store] = useState(() => stores.get(feedData) ?? createStyleStore(feedData))

    // The list changes the item, also while it is out of sight, or replaces the record of a post on its way.
    useLayoutEffect(() => {
      if (stores.has(feedData) || store.data !== feedData) store.takeItem(feedData)
      stores.set(feedData, store)
      return reaction(
        () => watchRecord(feedData).common,
        () => store.takeItem(feedData),
      )
    }, [store, feedData])

    // An item without counts has none that the list could change: the bar hears of them itself.
    const hasCounts = Boolean(feedData.common?.action_bar)
    useEffect(
      () => (hasCounts ? undefined : feedActionChanged.hear(change => store.onFeedActionChanged(change))),
      [store, hasCounts],
    )

    return <Card scene={extraFeedInfo?.tab} {...props} dataStore={store} idx={position} />
  }

  const WithStore = (props: FeedCardProps) => {
    const { uuid, hash, id } = props.feedData
    return <StoreOfItem key={uuid ?? hash ?? id} {...props} />
  }
  return Object.assign(WithStore, { pingFeedShow: Card.pingFeedShow })
}
