import { FeedCardHost } from '@/page/content/feed/cards/host/FeedCardHost'
import { FeedCardStore } from '@/page/content/feed/cards/stores/FeedCardStore'
import type { ListEntry } from '@/page/content/feed/list/ListEntry'

interface Props {
  entry: ListEntry
  index: number
  scene?: string
  /** Whatever else the cards of the list take. */
  [cardProp: string]: unknown
}

/** The card of a post in a list of stores, for lists that draw something around it. Other rows have none. */
export const EntryCard = ({ entry, index, ...cardProps }: Props) =>
  entry instanceof FeedCardStore ? <FeedCardHost {...cardProps} dataStore={entry} idx={index} /> : null
