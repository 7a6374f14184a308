import { createRef } from 'react'
import type { FlatList, LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native'

/** With the bar just pinned, with all of the header above it, or wherever the list stands at that moment. */
export type TabBeginning = 'pinned' | 'top' | 'here'

/** Where each tab stands in the one list that holds them all. */
export class TabOffsets {
  readonly list = createRef<FlatList>()
  private readonly kept = new Map<string, number>()
  private tab?: string
  /** The tab, and the part of it. */
  private shown?: string
  private headerHeight = 0
  private offset = 0
  /** Where the list was sent. Who leaves on the way comes back there. */
  private goal?: number
  /** Since then all tabs begin at their top. */
  private isAnew = false
  /** Where a tab begins to which the page leads next. */
  private way?: { tab: string; begins: TabBeginning }

  constructor(
    private readonly begins?: TabBeginning,
    private readonly returnsAtOnce = begins !== undefined,
  ) {}

  readonly layOutHeader = ({ nativeEvent }: LayoutChangeEvent) => {
    this.headerHeight = nativeEvent.layout.height
  }

  readonly follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    this.offset = nativeEvent.contentOffset.y
    if (this.goal !== undefined && Math.abs(this.offset - this.goal) < 1) this.goal = undefined
  }

  /** A finger may send it elsewhere. */
  readonly forgetGoal = () => {
    this.goal = undefined
  }

  /** One that is not shown stands there when it is. */
  readonly showTop = (tab = this.shown) => {
    if (tab === this.shown) this.scrollTo(0, true)
    else if (tab !== undefined) this.kept.set(tab, 0)
  }

  /** The header goes, the bar stays. */
  readonly showBar = () => this.scrollTo(this.headerHeight, true)

  readonly lead = (tab: string, begins?: TabBeginning) => {
    this.way = begins && { tab, begins }
  }

  readonly startOver = () => {
    this.kept.clear()
    this.isAnew = true
    this.scrollTo(0, false)
  }

  /** A part of the tab that was in front already begins at the top. */
  change(tab: string, part = '') {
    const wanted = tab + part
    if (wanted === this.shown) return
    if (this.shown !== undefined) {
      this.leave(this.shown)
      const kept = this.kept.get(wanted)
      const place = kept ?? (tab === this.tab ? 0 : this.beginningOf(tab))
      const glides = kept === undefined ? !this.begins : !this.returnsAtOnce
      if (place !== undefined) this.scrollTo(place, glides)
    }
    this.way = undefined
    this.tab = tab
    this.shown = wanted
  }

  private leave(tab: string) {
    const offset = this.goal ?? this.offset
    if (this.begins || offset >= this.headerHeight) this.kept.set(tab, offset)
    else this.kept.delete(tab)
  }

  private beginningOf(tab: string) {
    const begins = this.way?.tab === tab ? this.way.begins : this.begins
    if (begins === 'here') return undefined
    return this.isAnew || begins === 'top' ? 0 : this.headerHeight
  }

  private scrollTo(offset: number, animated: boolean) {
    this.goal = offset
    this.list.current?.scrollToOffset({ offset, animated })
  }
}
