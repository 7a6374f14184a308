import { useLayoutEffect, useRef, useState } from 'react'
import type { FlatListProps } from 'react-native'
import { Ground } from '@/components/touch/Ground'

/** The ground of a list's rows: where one has gone, or came between them, others have moved under the finger. */
export function useMovedRows<Item>({ data, keyExtractor }: Pick<FlatListProps<Item>, 'data' | 'keyExtractor'>) {
  const [ground] = useState(() => new Ground(true))
  const latest = useRef(data)
  useLayoutEffect(() => {
    const before = latest.current
    latest.current = data
    if (before !== data && hasMoved(before, data, keyExtractor)) ground.disturb()
  })
  return ground
}

type Rows<Item> = FlatListProps<Item>['data']

/** Rows that follow the others move none. */
function hasMoved<Item>(before: Rows<Item>, now: Rows<Item>, keyOf?: (item: Item, index: number) => string) {
  if (!before || !now) return false
  for (let index = 0; index < before.length; index++) {
    if (index >= now.length) return true
    const [old, item] = [before[index] as Item, now[index] as Item]
    if (old !== item && (!keyOf || keyOf(old, index) !== keyOf(item, index))) return true
  }
  return false
}
