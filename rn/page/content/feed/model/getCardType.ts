import type { FeedItem } from '@/page/content/feed/model/FeedItem'

/** The card styles. An item that carries several is drawn by the first. */
const cardTypes = ['style1'] as const

export type CardType = (typeof cardTypes)[number]

export const getCardType = (item: FeedItem): CardType | undefined => cardTypes.find(type => item[type])
