import { type Ref, useEffect, useRef, useState } from 'react'
import type { FlatListProps, NativeScrollEvent, NativeSyntheticEvent, ViewToken } from 'react-native'
import { useAppState } from '@/core/page/useAppState'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { VideoFocus, type VideoInView } from '@/page/content/feed/list/VideoFocus'
import { resetVideoAccelerateCache } from '@/page/post/video/videoPreload'

type ScrollHandler = (event: NativeSyntheticEvent<NativeScrollEvent>) => void
type Handlers<Item> = Pick<
  FlatListProps<Item>,
  'onViewableItemsChanged' | 'onScrollBeginDrag' | 'onScrollEndDrag' | 'onMomentumScrollBegin' | 'onMomentumScrollEnd'
>

interface Options<Item, Cell> {
  onShow: (item: Item, index: number, cell?: Cell) => void
  onHide: (item: Item, index: number, cell?: Cell) => void
  /** The video of a row in view, if it takes part in playing by itself. */
  videoOf: (item: Item, getCell: () => Cell | undefined) => VideoInView | undefined
  /** The caller's own. */
  handlers: Handlers<Item>
}

/** The drawn rows of a list, by key. */
class Cells<Cell> {
  private readonly drawn = new Map<string, Cell>()
  private readonly refs = new Map<string, Ref<Cell>>()

  readonly get = (key: string) => this.drawn.get(key)

  /** The same for each drawing, so that a row is not drawn again for it. */
  readonly refOf = (key: string) => {
    const known = this.refs.get(key)
    if (known) return known
    const ref: Ref<Cell> = cell => {
      if (cell) this.drawn.set(key, cell)
      else {
        this.drawn.delete(key)
        this.refs.delete(key)
      }
    }
    this.refs.set(key, ref)
    return ref
  }
}

/** An item of which a part of this size can be seen counts as shown, or one that can be seen whole. */
export const viewabilityConfig = { viewAreaCoveragePercentThreshold: 10 }

/**
 * Tells the rows of a list when they come into view and leave it, and lets the video in the middle play. Nobody sees the
 * rows of a list that is covered, or lies in a hidden pane: they are told when it is in front again.
 */
export function useViewedCells<Item, Cell>({ onShow, onHide, videoOf, handlers }: Options<Item, Cell>) {
  const [cells] = useState(() => new Cells<Cell>())
  const [videos] = useState(() => new VideoFocus())
  const list = useRef({
    isInFront: true,
    inView: [] as ViewToken<Item>[],
    seen: new Map<string, ViewToken<Item>>(),
  }).current

  const showNew = () => {
    for (const row of list.inView) {
      const { item, index, key } = row
      if (list.seen.has(key)) continue
      list.seen.set(key, row)
      onShow(item, index ?? -1, cells.get(key))
    }
  }
  useAppState({
    onAppStateChange(state) {
      list.isInFront = state === 'running'
      if (!list.isInFront) return
      showNew()
      videos.resume()
    },
  })

  const leave = useEffectEvent(() => {
    for (const { item, index } of list.seen.values()) onHide(item, index ?? -1)
    resetVideoAccelerateCache()
  })
  useEffect(() => () => leave(), [])

  const then = (own: () => void, callers?: ScrollHandler) => (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    own()
    callers?.(event)
  }
  return {
    refOf: cells.refOf,
    listProps: {
      onViewableItemsChanged(change: { viewableItems: ViewToken<Item>[]; changed: ViewToken<Item>[] }) {
        list.inView = change.viewableItems
        for (const { item, index, key, isViewable } of change.changed)
          if (!isViewable && list.seen.delete(key)) onHide(item, index ?? -1, cells.get(key))
        if (list.isInFront) showNew()

        videos.show(
          change.viewableItems.flatMap(({ item, index, key }) =>
            index === null ? [] : (videoOf(item, () => cells.get(key)) ?? []),
          ),
        )
        handlers.onViewableItemsChanged?.(change)
      },
      onScrollBeginDrag: then(videos.startScrolling, handlers.onScrollBeginDrag),
      onScrollEndDrag: then(videos.stopScrolling, handlers.onScrollEndDrag),
      // The list coasts on after the finger has left it.
      onMomentumScrollBegin: then(videos.startScrolling, handlers.onMomentumScrollBegin),
      onMomentumScrollEnd: then(videos.stopScrolling, handlers.onMomentumScrollEnd),
    },
  }
}
