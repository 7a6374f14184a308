import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'
import { type Children, InViewContainer } from '@/core/exposure/InViewContainer'
import { type Box, computeScrollViewIntersections, type InViewChild } from '@/core/exposure/intersections'
import { drawnView } from '@/core/exposure/Marker'
import { uniqueId } from '@/core/util/uniqueId'

/**
 * Follows a scroll view. What it holds keeps its place in the content while that scrolls, so places are measured when
 * the layout changes, and a scroll event is arithmetic alone.
 */
export class ScrollViewContainer extends InViewContainer {
  private offset = { x: 0, y: 0 }
  private size = { width: 0, height: 0 }
  /** What can be seen of the scroll view, where it lies in another one. */
  private part?: Box
  private unplaced: string[] = []

  override setShown(shown: boolean, part?: Box) {
    this.part = part
    this.compute(this.children)
    super.setShown(shown)
  }

  readonly onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { x, y } = nativeEvent.contentOffset
    this.offset = { x, y }
    this.update()
  }

  /** The scroll view or its content has another size. */
  readonly onLayoutChange = () => this.placeSoon(this.options.directMeasureOnly ? [] : Object.keys(this.children))

  protected nameOf() {
    return uniqueId()
  }

  protected enter(name: string) {
    this.ignoredChildren[name] = true
    this.placeSoon([name])
  }

  protected compute(children: Children) {
    const { ignoredChildren, offset, part = { x: 0, y: 0, ...this.size } } = this
    const viewport = { ...part, x: offset.x + part.x, y: offset.y + part.y }
    computeScrollViewIntersections({ children, ignoredChildren, temp: { viewport } })
  }

  /** Of a view larger than the scroll view, so much as fills half of that. */
  protected override isInView(child: InViewChild) {
    const [, , , , width = 0, height = 0] = child.intersection
    return super.isInView(child) || width * height > (this.size.width * this.size.height) / 2
  }

  protected override partOf({ layout, intersection }: InViewChild) {
    const [left = 0, , top = 0, , width = 0, height = 0] = intersection
    return { x: left - layout.x, y: top - layout.y, width, height }
  }

  /** Rows come many at a time: they are measured together. */
  private placeSoon(names: string[]) {
    if (this.unplaced.length === 0) requestAnimationFrame(() => this.place())
    this.unplaced.push(...names)
  }

  /** New rows push it down before anybody tells of another size. */
  private standsAfterRows(name: string) {
    return [...(this.children[name]?.watchers.keys() ?? [])].some(({ isAtItsPlace }) => isAtItsPlace)
  }

  private place() {
    const moved = Object.keys(this.children).filter(name => this.standsAfterRows(name))
    const names = new Set([...this.unplaced, ...moved])
    this.unplaced = []
    const list = drawnView(this.frame.current)
    if (!list) return

    for (const name of names) {
      const child = this.children[name]
      if (!child) continue
      drawnView(child.view.current)?.measureLayout(list, (x, y, width, height) => {
        child.layout = { x, y, width, height }
        delete this.ignoredChildren[name]
      })
    }
    // Last: nobody hears of a place that is no longer right.
    list.measure((_x, _y, width, height) => {
      this.size = { width, height }
      this.update()
    })
  }
}
