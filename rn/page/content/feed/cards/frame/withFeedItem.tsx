import { observer } from 'mobx-react-lite'
import type { FeedCardStore } from '@/page/content/feed/cards/stores/FeedCardStore'
import type { FeedCard, StoreCard, StoreCardProps } from '@/page/post/FeedCard'

/** Makes a card that draws an item fit for lists of card stores. */
export function withFeedItem(Card: FeedCard): StoreCard {
  const WithItem = observer(({ dataStore, idx, scene, ...props }: StoreCardProps<FeedCardStore>) => (
    <Card {...props} feedData={dataStore.data} position={idx} extraFeedInfo={scene ? { tab: scene } : undefined} />
  ))
  return Object.assign(WithItem, { pingFeedShow: Card.pingFeedShow })
}
