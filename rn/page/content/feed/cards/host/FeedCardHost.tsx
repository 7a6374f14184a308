/*
 * Draws a store with the card that `getHostCard` finds for its item, and passes the list's calls
 * down to that card. `styleRef` holds the drawn card; it is given out through the parent's ref and
 * through `CardSlot`, so a cell further up reaches it as well.
 */
import { observer } from 'mobx-react-lite'
import { use, useImperativeHandle, useRef, useState } from 'react'
import { RenderGuard } from '@/components/page/RenderGuard'
import { AppearingCard } from '@/page/content/feed/cards/host/AppearingCard'
import { CardSlot, cardCalls } from '@/page/content/feed/cards/host/cardCalls'
import { getHostCard, getHostKey } from '@/page/content/feed/cards/maps/hostCards'
import type { FeedCardStore } from '@/page/content/feed/cards/stores/FeedCardStore'
import type { CardHandle, StoreCardProps } from '@/page/post/FeedCard'
import type { FeedItem } from '@/page/record/feed/FeedItem'

interface Props extends StoreCardProps<FeedCardStore> {
  /** Whatever else the cards of the list take. */
  [cardProp: string]: unknown
}

const Host = observer(function FeedCardHost({ ref, dataStore, ...cardProps }: Props) {
  const styleRef = useRef<CardHandle>(null)
  useImperativeHandle(ref, () => cardCalls(styleRef), [])
  // No dependencies: the slot is filled again after each drawing, as the card in it may have
  // changed.
  useImperativeHandle<CardHandle | null, CardHandle | null>(use(CardSlot), () => styleRef.current)

  const { data } = dataStore
  // Read once, since AppearingCard clears the flag; reading it again would drop the wrapper and
  // mount the card anew.
  const [appears] = useState(() => data.enable_insert_animating)
  const Card = getHostCard(data)
  if (!Card) return null
  const card = (
    <RenderGuard name={`feed_host_${getHostKey(data)}`} data={data}>
      <Card {...cardProps} ref={styleRef} dataStore={dataStore} />
    </RenderGuard>
  )
  return appears ? <AppearingCard feed={data}>{card}</AppearingCard> : card
})

/** Draws a card store by the card of its item's style. An item that has none takes no room. */
export const FeedCardHost = Object.assign(Host, {
  isSupportStyle: (item?: FeedItem) => Boolean(getHostKey(item)),
})
