import { createRef } from 'react'
import type { FlatList, LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native'

/** Where each tab stands in the one list that holds them all. */
export class TabOffsets {
  readonly list = createRef<FlatList>()
  private readonly kept = new Map<string, number>()
  private headerHeight = 0
  private offset = 0
  /** Where the list was sent. Who leaves on the way comes back there. */
  private goal?: number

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

  /** A tab keeps its place while the bar is pinned: else all of them stand at their beginning. */
  leave(tab: string) {
    const offset = this.goal ?? this.offset
    if (offset >= this.headerHeight) this.kept.set(tab, offset)
    else this.kept.delete(tab)
  }

  comeTo(tab: string) {
    this.goal = this.kept.get(tab) ?? this.headerHeight
    this.list.current?.scrollToOffset({ offset: this.goal, animated: true })
  }
}
