import { createContext } from 'react'
import type { FeedItem } from '@/page/record/feed/FeedItem'

type Id = number | string

/** Where a card stands between the posts of a circle. */
export interface CardPlace {
  /** The circle, as requests name it. */
  webcid: Id
  /** The number of a circle of one trade or field, if it is one. */
  general_circle_id?: Id
  circle_type?: Id
  /** The source word of the page. */
  from: string
  /** "tab_page" in the host's tab, "second_page" on a page of its own. */
  page_config: string
  /** Opens the editor of the page, with a topic of the card. */
  publishGossip?: (chosen: { topic_id?: Id; position?: Id; gossip_topics?: string }) => void
}

export const CardPlaceContext = createContext<CardPlace>({ webcid: '', from: '', page_config: 'second_page' })

/** What every card gets. */
export interface CircleCardProps {
  feedData: FeedItem
}
