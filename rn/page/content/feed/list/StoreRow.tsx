import { memo, type ReactNode, type Ref } from 'react'
import { SeparatorLine1 } from '@/components/list/SeparatorLine1'
import { CardHost } from '@/page/content/feed/cards/host/CardHost'
import { FeedCardHost } from '@/page/content/feed/cards/host/FeedCardHost'
import { EntryCard } from '@/page/content/feed/list/EntryCard'
import type { ListEntry } from '@/page/content/feed/list/ListEntry'
import type { CardHandle } from '@/page/post/FeedCard'
import type { FeedItem } from '@/page/record/feed/FeedItem'

export interface StoreRowProps<Entry extends ListEntry> {
  entry: Entry
  index: number
  itemKey: string
  cellRef: Ref<CardHandle>
  scene?: string
  /** Cards have the newer control for what is not wanted. */
  isInUnwillAb?: boolean
  itemProps?: object
  /** Draws the rows for which it returns anything, and leaves the others to the list. */
  renderItem?: (info: { item: Entry; index: number }) => ReactNode
}

function Row<Entry extends ListEntry>({
  entry,
  index: idx,
  itemKey,
  cellRef,
  scene,
  isInUnwillAb,
  itemProps,
  renderItem,
}: StoreRowProps<Entry>) {
  const drawCard = () => (
    <EntryCard isInUnwillAb={isInUnwillAb} {...itemProps} entry={entry} index={idx} scene={scene} />
  )
  const own = renderItem?.({ item: entry, index: idx })
  const drawn = own === undefined ? drawCard() : own
  return (
    <CardHost {...itemProps} ref={cellRef} dataStore={entry} idx={idx} scene={scene} itemKey={itemKey}>
      {drawn}
    </CardHost>
  )
}

/** A row of a list of stores. It is drawn again when something of its own changes, not with the list. */
export const StoreRow = memo(Row) as typeof Row

/** The line below a card that has one. */
export function CardSeparator({ leadingItem }: { leadingItem?: ListEntry }) {
  const feed = leadingItem?.data as FeedItem | undefined
  return FeedCardHost.isSupportStyle(feed) && !feed?.config?.exclude_bottom_line ? <SeparatorLine1 /> : null
}
