import { isCard } from '@/page/content/anonymous/list/isTargetOf'
import { isBanner } from '@/page/content/circle/circleEntryKinds'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { getCardType } from '@/page/record/feed/getCardType'

/** The cards that stand between the posts of any circle, as `card_type` names them. */
export const circleCardTypes = [
  'top_topic',
  'top_topic_list',
  'topic_card',
  'kol_card',
  'circle_banner',
  'company_circle_one_key_publish_card',
  'wish_cards_album',
] as const

export type CircleCardType = (typeof circleCardTypes)[number]

const known: ReadonlySet<unknown> = new Set(circleCardTypes)

/** Whether lists of circles have a card for the entry. What they do not know would leave a gap. */
export const drawsInCircle = (item: FeedItem) =>
  isCard(item)
    ? known.has((item as { card_type?: unknown }).card_type)
    : getCardType(item) !== undefined || isBanner(item as object)
