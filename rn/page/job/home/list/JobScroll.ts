import { makeObservable, observable, runInAction } from 'mobx'
import { createRef } from 'react'
import {
  Animated,
  type FlatList,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native'

const aboveList = 90

/** Where the list stands. A scroll draws nothing and measures nothing. */
export class JobScroll {
  readonly listRef = createRef<FlatList>()
  /** Moves what folds with the list. */
  readonly scrollY = new Animated.Value(0)
  /** What stands under the filters fills the rest of the list at least, or these would not stay at the top. */
  height = 0
  /** The offset, and what the host draws above the page, at which the way to the preference comes to the top. */
  stickyHeight = 400
  private headerHeight = 0
  private barHeight = 0
  private listHeight = 0
  private offset = 0

  constructor() {
    makeObservable(this, { height: observable, stickyHeight: observable })
  }

  readonly follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    this.offset = nativeEvent.contentOffset.y
    this.scrollY.setValue(this.offset)
  }

  readonly layOutHeader = ({ nativeEvent }: LayoutChangeEvent) => {
    this.headerHeight = nativeEvent.layout.height
    runInAction(() => (this.stickyHeight = this.headerHeight + aboveList))
  }

  readonly layOutBar = ({ nativeEvent }: LayoutChangeEvent) => {
    this.barHeight = nativeEvent.layout.height
    this.setHeight()
  }

  readonly layOutList = ({ nativeEvent }: LayoutChangeEvent) => {
    this.listHeight = nativeEvent.layout.height
    this.setHeight()
  }

  /** The header has gone, and the filters stick to the top. */
  get isPastHeader() {
    return this.offset > 0 && this.offset >= this.headerHeight
  }

  readonly toTop = () => this.listRef.current?.scrollToOffset({ offset: 0 })

  /** Brings the first job under the filters. */
  readonly toJobs = () =>
    this.listRef.current?.scrollToOffset({ offset: this.headerHeight, animated: !this.isPastHeader })

  private setHeight() {
    runInAction(() => (this.height = Math.max(0, this.listHeight - this.barHeight)))
  }
}
