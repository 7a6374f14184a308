import type { FeedItem } from '@/page/record/feed/FeedItem'
import { getItemKey } from '@/page/record/feed/getItemKey'

/** What a list of stores holds for each record: the store of a post's card, or of whatever else the list shows. */
export interface ListEntry {
  readonly data: object
  /** For records that are no posts. */
  readonly itemKey?: string
}

/** A post out of the host's queue has nothing but its hash at first, and keeps it as its key. */
export const itemKeyOf = (item: FeedItem) => item.uuid ?? String(item.hash || getItemKey(item))

export const entryKey = ({ itemKey, data }: ListEntry) => itemKey ?? itemKeyOf(data as FeedItem)
