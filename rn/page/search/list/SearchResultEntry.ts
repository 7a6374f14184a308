import type { ListEntry } from '@/page/content/feed/list/ListEntry'
import type { SearchResultItem } from '@/page/search/request/searchRecords'

/** A row of results: the card store of a post, or whatever else was found. */
export interface SearchResultEntry extends ListEntry {
  readonly data: SearchResultItem
}

const postKinds = ['feed', 'gossip']

/** Posts are drawn by their own cards, and hear of their own news. */
export const isPost = ({ comp_card_type }: SearchResultItem) => postKinds.includes(comp_card_type)
