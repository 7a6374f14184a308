import { useCallback, useEffect, useRef } from 'react'
import type { FlatList, FlatListProps } from 'react-native'

type Target = Parameters<FlatList['scrollToIndex']>[0]
type Handlers<Item> = Pick<FlatListProps<Item>, 'onScrollToIndexFailed' | 'onScrollBeginDrag'>

/** By then the list has drawn and measured its next rows. */
const pause = 60
/** So often nothing new is measured: the list is hidden, or at its end. */
const patience = 10

/**
 * Lets `scrollToIndex` reach rows that were never measured, which the platform refuses: the list goes as near as it can
 * and draws the rows that follow, until it knows the place. A finger ends that.
 */
export function useFarRows<Item>({ onScrollToIndexFailed, onScrollBeginDrag }: Handlers<Item>) {
  const way = useRef({ goTo: (_offset: number) => {}, measured: -1, tries: 0 }).current
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])

  /** A failure does not say where in sight the row was wanted: that is noted before. */
  const watch = useCallback(
    (list: FlatList<Item> | null) => {
      if (!list || Object.hasOwn(list, 'scrollToIndex')) return
      const scroll = list.scrollToIndex.bind(list)
      const isListed = ({ index }: Target) => index < (list.props.data?.length ?? 0)
      list.scrollToIndex = (target: Target) => {
        clearTimeout(timer.current)
        Object.assign(way, { measured: -1, tries: 0 })
        way.goTo = offset => {
          list.scrollToOffset({ offset, animated: false })
          clearTimeout(timer.current)
          // What follows the row may not be drawn yet, and then the list ends there.
          const arrive = (more = 4) => {
            if (!isListed(target)) return
            if (more > 0) timer.current = setTimeout(arrive, pause, more - 1)
            scroll(target)
          }
          timer.current = setTimeout(arrive, pause)
        }
        scroll(target)
      }
    },
    [way],
  )
  const goOn: NonNullable<typeof onScrollToIndexFailed> = info => {
    const measured = info.highestMeasuredFrameIndex
    way.tries = measured > way.measured ? 0 : way.tries + 1
    way.measured = measured
    if (way.tries < patience) way.goTo(info.index * info.averageItemLength)
  }
  const handlers: Handlers<Item> = {
    onScrollToIndexFailed: onScrollToIndexFailed ?? goOn,
    onScrollBeginDrag(event) {
      clearTimeout(timer.current)
      onScrollBeginDrag?.(event)
    },
  }
  return { watch, handlers }
}
