import { observer } from 'mobx-react-lite'
import type { ComponentType } from 'react'
import type { OlderCardProps } from '@/page/content/feed/cards/content/OlderCardFrame'
import type { FeedCardStore } from '@/page/content/feed/cards/stores/FeedCardStore'
import type { StoreCardProps } from '@/page/post/FeedCard'

/** Makes a card that takes its item as `data` fit for lists of card stores. */
export const withItemData = (Card: ComponentType<OlderCardProps>) =>
  observer(({ ref, dataStore, idx }: StoreCardProps<FeedCardStore>) => (
    <Card ref={ref} data={dataStore.data} idx={idx} />
  ))
