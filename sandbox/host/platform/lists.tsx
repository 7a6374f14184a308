import type { StyleProp, ViewStyle } from 'react-native'
import {
  StyleSheet,
  VirtualizedList,
  Animated as WebAnimated,
  FlatList as WebFlatList,
  SectionList as WebSectionList,
} from 'react-native-web'
import { RefreshControl } from './RefreshControl'
import { scriptAnimations } from './scriptAnimations'

interface ScrolledList {
  _scrollRef?: HTMLElement | null
  props: { inverted?: boolean | null; onMomentumScrollEnd?: (event: object) => void }
  invertedWheelEventHandler: (event: WheelEvent) => void
}

// Turns the wheel around for inverted lists. The library's own way is for all lists, and one that goes before it has
// found its scroll view would look for it twenty times a second for ever.
Object.assign(VirtualizedList.prototype, {
  setupWebWheelHandler(this: ScrolledList) {
    // Nor does the library tell when a fling has come to rest.
    this._scrollRef?.addEventListener('scrollend', ({ currentTarget }) => {
      const { scrollLeft: x, scrollTop: y } = currentTarget as HTMLElement
      this.props.onMomentumScrollEnd?.({ nativeEvent: { contentOffset: { x, y } } })
    })
    if (!this.props.inverted) return
    this._scrollRef?.addEventListener('wheel', this.invertedWheelEventHandler, { passive: false })
  },
})

// The end of a scroll is told a moment later. A list that was hidden meanwhile would read there that it is at its top,
// and come back without the rows that are in view.
Object.defineProperty(VirtualizedList.prototype, '_onScroll', {
  // Libraries that were bundled before bring this file once more.
  configurable: true,
  set(this: ScrolledList, hear: (event: unknown) => void) {
    const value = (event: unknown) => this._scrollRef?.getClientRects().length !== 0 && hear(event)
    Object.defineProperty(this, '_onScroll', { value })
  },
})

/** Where a row lies. */
interface Frame {
  index: number
  offset: number
  cell?: HTMLElement
}

interface MeasuredList {
  _frames: Record<string, Frame>
  props: { horizontal?: boolean | null }
}

/** The library gives each list its own. */
function wrapOwn<Method>(name: string, wrap: (method: Method, list: MeasuredList) => Method) {
  Object.defineProperty(VirtualizedList.prototype, name, {
    configurable: true,
    set(this: MeasuredList, method: Method) {
      Object.defineProperty(this, name, { value: wrap(method, this) })
    },
  })
}

// The browser tells of a row's new size alone, the device also of its new place. Once another had come above it, a list
// guessed where it is, and scrolled to somewhere else.
wrapOwn<(event: { nativeEvent: { target?: HTMLElement } }, key: string, index: number) => void>(
  '_onCellLayout',
  (hear, { _frames }) =>
    (event, key, index) => {
      hear(event, key, index)
      Object.assign(_frames[key] ?? {}, { cell: event.nativeEvent.target })
    },
)
wrapOwn<(index: number, props: object) => Frame | undefined>('_getFrameMetrics', (read, { props: { horizontal } }) => {
  return (index, props) => {
    const frame = read(index, props)
    if (frame?.cell?.offsetHeight)
      Object.assign(frame, { index, offset: horizontal ? frame.cell.offsetLeft : frame.cell.offsetTop })
    return frame
  }
})

interface Batcher {
  _callback: () => void
  _delay: number
  _taskHandle: { cancel: () => void } | null
  schedule: () => void
}

/** As long as a list may wait for its next rows, in milliseconds. */
const longestWait = 200

// Its next rows would wait until no finger is down and the browser has nothing else to do: on a busy machine the list
// seemed to end there.
Object.defineProperty(VirtualizedList.prototype, '_updateCellsToRenderBatcher', {
  configurable: true,
  set(value: Batcher) {
    const draw = () => {
      value._taskHandle = null
      value._callback()
    }
    const drawWhenIdle = () => {
      const idle = requestIdleCallback(draw, { timeout: longestWait })
      value._taskHandle = { cancel: () => cancelIdleCallback(idle) }
    }
    value.schedule = () => {
      if (value._taskHandle) return
      const timer = setTimeout('requestIdleCallback' in window ? drawWhenIdle : draw, value._delay)
      value._taskHandle = { cancel: () => clearTimeout(timer) }
    }
    Object.defineProperty(this, '_updateCellsToRenderBatcher', { value })
  },
})

interface Refreshable {
  refreshControl?: unknown
  onRefresh?: (() => void) | null
  refreshing?: boolean | null
  progressViewOffset?: number
  pagingEnabled?: boolean
  contentContainerStyle?: StyleProp<ViewStyle>
  style?: StyleProp<ViewStyle>
}

/** The browser would lay pages at the very edge: on the device they rest behind the room that the list leaves there. */
function restAfterPadding({ pagingEnabled, contentContainerStyle, style }: Refreshable) {
  const { paddingLeft } = StyleSheet.flatten(contentContainerStyle) ?? {}
  return pagingEnabled && paddingLeft ? { style: [style, { scrollPaddingLeft: paddingLeft } as ViewStyle] } : undefined
}

/** The browser's lists make a refresh control of their own, which does nothing. */
function withRefresh<List>(WebList: List, displayName: string) {
  const Inner = WebList as React.ComponentType<Refreshable>
  function RefreshableList({ refreshControl, ...props }: Refreshable) {
    const { onRefresh, refreshing, progressViewOffset } = props
    const control = onRefresh && (
      <RefreshControl onRefresh={onRefresh} refreshing={Boolean(refreshing)} progressViewOffset={progressViewOffset} />
    )
    return <Inner {...props} {...restAfterPadding(props)} refreshControl={refreshControl ?? control ?? undefined} />
  }
  RefreshableList.displayName = displayName
  return RefreshableList as List
}

export const FlatList = withRefresh(WebFlatList, 'FlatList')
export const SectionList = withRefresh(WebSectionList, 'SectionList')

export const Animated: typeof WebAnimated = {
  ...WebAnimated,
  ...scriptAnimations,
  FlatList: withRefresh(WebAnimated.FlatList, 'Animated.FlatList'),
  SectionList: withRefresh(WebAnimated.SectionList, 'Animated.SectionList'),
}
