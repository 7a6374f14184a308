import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef } from 'react'
import { usePageContext } from '@/core/page/PageContext'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { CardSlot, cardCalls } from '@/page/content/feed/cards/host/cardCalls'
import { recordFirstShow } from '@/page/content/feed/cards/host/recordFirstShow'
import { getHostCard } from '@/page/content/feed/cards/maps/hostCards'
import type { CardHandle } from '@/page/post/FeedCard'

interface Props {
  ref?: Ref<CardHandle>
  /** The store of a card, or of whatever else the list shows. */
  dataStore: { data: object }
  idx: number
  scene?: string
  itemKey?: string
  onCardDidUnmount?: (itemKey?: string) => void
  /** What is drawn, with a `FeedCardHost` in it for a card. */
  children: ReactNode
}

/** A cell in a list of stores. The list calls it, and it calls its card. */
export function CardHost({ ref, dataStore, idx, scene, itemKey, onCardDidUnmount, children }: Props) {
  const context = usePageContext()
  const card = useRef<CardHandle>(null)
  const feed = dataStore.data

  useImperativeHandle(ref, () => {
    const calls = cardCalls(card)
    return {
      ...calls,
      onWillShowCard() {
        calls.onWillShowCard?.()
        const extraFeedInfo = { tab: scene }
        recordFirstShow({
          context,
          feed,
          position: idx,
          extraFeedInfo,
          renderer: getHostCard(feed),
          card: card.current,
        })
      },
    }
  }, [context, feed, idx, scene])

  const tellEnd = useEffectEvent(() => onCardDidUnmount?.(itemKey))
  useEffect(() => () => tellEnd(), [])

  return <CardSlot value={card}>{children}</CardSlot>
}
