import type { FeedItem } from '@/page/content/feed/model/FeedItem'

const cardTypes = ['style1'] as const

export type CardType = (typeof cardTypes)[number]

/** Which card draws the item: the first card style that it carries. */
export const getCardType = (item: FeedItem): CardType | undefined => cardTypes.find(type => item[type])
