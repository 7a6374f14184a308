import { createContext, type RefObject } from 'react'
import type { CardHandle } from '@/page/post/FeedCard'

type DrawnCard = RefObject<CardHandle | null>

/** What a list calls on its cells: each call goes on to the card that is drawn now, where that card knows it. */
export const cardCalls = (card: DrawnCard): CardHandle => ({
  onWillShowCard: () => card.current?.onWillShowCard?.(),
  onDidHideCard: () => card.current?.onDidHideCard?.(),
  getVideoRef: () => card.current?.getVideoRef?.(),
  playVideo: () => card.current?.getVideoRef?.()?.playVideo(),
  pauseVideo: () => card.current?.getVideoRef?.()?.pauseVideo(),
})

/** Where a card host leaves its card for the cell around it, however many views lie between them. */
export const CardSlot = createContext<DrawnCard | undefined>(undefined)
