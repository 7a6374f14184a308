/*
 * Draws one column as a stack of rows, each a cell that holds the card's place, a sensor for its
 * visibility and the card itself. The sensor's news goes up through onShow and onHide, together
 * with the entry. Columns and rows are memoized, so props with a stable identity spare the cards a
 * redraw.
 */
import { memo, useEffect, useMemo } from 'react'
import { View } from 'react-native'
import { InViewSensor } from '@/core/exposure/InViewSensor'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { AiTrendCard } from '@/page/content/feed/pages/waterfall/AiTrendCard'
import { ColumnCell } from '@/page/content/feed/pages/waterfall/ColumnCell'
import type { ColumnInfo } from '@/page/content/feed/pages/waterfall/GossipWaterfallCard'
import type { NearScreen } from '@/page/content/feed/pages/waterfall/NearScreen'
import { type Column, type ColumnEntry, getEntryKey } from '@/page/content/feed/pages/waterfall/placeInColumns'

interface Shared {
  contentWidth: number
  near: NearScreen
  onShow: (entry: ColumnEntry, position: number, info: ColumnInfo) => void
  onHide: (entry: ColumnEntry) => void
}

interface Props extends Shared {
  column: Column
  listIndex: number
  extraFeedInfo: ColumnInfo
}

/** One of two columns. */
export const ColumnView = memo(function ColumnView({ column, listIndex, extraFeedInfo, ...shared }: Props) {
  // A new object here would redraw each row of the column, so it is rebuilt only when its parts
  // change.
  const info = useMemo(() => ({ ...extraFeedInfo, numColumns: 2, listIndex }), [extraFeedInfo, listIndex])
  return (
    <View style={{ width: shared.contentWidth }}>
      {column.data.map((entry, position) => (
        <Row key={getEntryKey(entry)} {...shared} entry={entry} position={position} info={info} />
      ))}
    </View>
  )
})

interface RowProps extends Shared {
  entry: ColumnEntry
  position: number
  info: ColumnInfo
}

const Row = memo(function ColumnRow({ entry, position, info, contentWidth, near, onShow, onHide }: RowProps) {
  // A refresh takes cards away that are still in view.
  const leave = useEffectEvent(() => onHide(entry))
  // With no dependencies the cleanup runs only on unmount, and leave then reports the entry of the
  // latest render.
  useEffect(() => () => leave(), [])

  return (
    <ColumnCell near={near}>
      <InViewSensor onChange={isInView => (isInView ? onShow(entry, position, info) : onHide(entry))}>
        <AiTrendCard feedData={entry} contentWidth={contentWidth} position={position} extraFeedInfo={info} />
      </InViewSensor>
    </ColumnCell>
  )
})
