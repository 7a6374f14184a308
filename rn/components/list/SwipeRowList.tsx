import { useRef } from 'react'
import { KTFlatList, type KTFlatListProps } from '@/components/list/KTFlatList'
import { OpenRowContext } from '@/components/list/OpenRowContext'

interface Props<Item> extends KTFlatListProps<Item> {
  /** Leaves the open row as it is while the list scrolls. */
  keepsOpen?: boolean
}

/** A list of `SwipeRow`s: one is open at a time, and scrolling closes it. */
export function SwipeRowList<Item>({ keepsOpen = false, onScroll, ...props }: Props<Item>) {
  const closeRow = useRef<() => void>(undefined)
  return (
    <OpenRowContext value={closeRow}>
      <KTFlatList
        {...props}
        onScroll={event => {
          if (!keepsOpen) closeRow.current?.()
          onScroll?.(event)
        }}
      />
    </OpenRowContext>
  )
}
