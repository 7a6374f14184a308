import { cloneElement, memo, type ReactElement, type Ref } from 'react'
import { FeedCell, type FeedCellHandle } from '@/page/content/feed/cards/host/FeedCell'
import { FeedCardStore } from '@/page/content/feed/cards/stores/FeedCardStore'
import { feedOf } from '@/page/content/feed/list/useDrawn'
import type { ExtraFeedInfo, FeedCardMap } from '@/page/post/FeedCard'

interface Props {
  row: object
  index: number
  cellRef: Ref<FeedCellHandle>
  feedCardMap: FeedCardMap
  extraFeedInfo?: ExtraFeedInfo
  itemProps?: object
}

/** A row of a feed. It is drawn again when something of its own changes, not with the list. */
export const FeedRow = memo(function FeedRow({ row, cellRef, ...cellProps }: Props) {
  return <FeedCell {...cellProps} ref={cellRef} feedData={row instanceof FeedCardStore ? row : feedOf(row)} />
})

/** What the caller draws itself, with what the list's own rows get. */
export const asRow = (element: ReactElement, given: Pick<Props, 'cellRef' | 'extraFeedInfo' | 'itemProps'>) => {
  const { cellRef: ref, extraFeedInfo, itemProps } = given
  return cloneElement(element as ReactElement<object>, { ref, extraFeedInfo, itemProps } as object)
}
