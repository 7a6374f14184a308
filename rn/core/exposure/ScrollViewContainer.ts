import type { RefObject } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent, View } from 'react-native'
import { type Children, InViewContainer, type InViewOptions } from '@/core/exposure/InViewContainer'
import { computeScrollViewIntersections, type InViewChild } from '@/core/exposure/intersections'
import { drawnView } from '@/core/exposure/Marker'
import { uniqueId } from '@/core/util/uniqueId'

/**
 * Follows a scroll view. What it holds keeps its place in the content while that scrolls, so places are measured when
 * the layout changes, and a scroll event is arithmetic alone.
 */
export class ScrollViewContainer extends InViewContainer {
  private readonly viewport = { x: 0, y: 0, width: 0, height: 0 }
  private unplaced: string[] = []

  constructor(
    shown: boolean,
    options: InViewOptions,
    private readonly frame: RefObject<View | null>,
  ) {
    super(shown, options)
  }

  readonly onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { x, y } = nativeEvent.contentOffset
    Object.assign(this.viewport, { x, y })
    this.update()
  }

  /** The list or its content has another size. */
  readonly onLayoutChange = () => this.placeSoon(this.options.directMeasureOnly ? [] : Object.keys(this.children))

  protected nameOf() {
    return uniqueId()
  }

  protected enter(name: string) {
    this.ignoredChildren[name] = true
    this.placeSoon([name])
  }

  protected compute(children: Children) {
    const { ignoredChildren, viewport } = this
    computeScrollViewIntersections({ children, ignoredChildren, temp: { viewport } })
  }

  /** Of a view larger than the list, so much as fills half of the list. */
  protected override isInView(child: InViewChild) {
    const [, , , , width = 0, height = 0] = child.intersection
    return super.isInView(child) || width * height > (this.viewport.width * this.viewport.height) / 2
  }

  /** Rows come many at a time: they are measured together. */
  private placeSoon(names: string[]) {
    if (this.unplaced.length === 0) requestAnimationFrame(() => this.place())
    this.unplaced.push(...names)
  }

  private place() {
    const names = new Set(this.unplaced)
    this.unplaced = []
    const list = drawnView(this.frame.current)
    if (!list) return

    list.measure((_x, _y, width, height) => {
      Object.assign(this.viewport, { width, height })
      this.update()
    })
    for (const name of names) {
      const child = this.children[name]
      if (!child) continue
      drawnView(child.view.current)?.measureLayout(list, (x, y, width, height) => {
        child.layout = { x, y, width, height }
        delete this.ignoredChildren[name]
        this.updateOne(name)
      })
    }
  }
}
