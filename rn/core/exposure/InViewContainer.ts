import { createContext, type RefObject } from 'react'
import type { View } from 'react-native'
import type { Box, InViewChild } from '@/core/exposure/intersections'

/** Whoever wants to know when a view comes into view and when it leaves. */
export interface Watcher {
  view: RefObject<View | null>
  /** In a list, the key of the row that the view stands in. */
  key: string
  /** Hears of the first time only. The memory outlives the view: a row that is drawn anew has been seen already. */
  once: boolean
  memory: string
  /** Until then it is not in view, whatever is measured. */
  isAtItsPlace?: () => boolean
  /** The container that the view itself is. */
  holds?: InViewContainer
  onChange: (inView: boolean) => void
}

interface Child extends InViewChild {
  view: Watcher['view']
  /** With what each was told last. */
  watchers: Map<Watcher, boolean>
}

export type Children = Record<string, Child>

/** May change while the container lives. */
export interface InViewOptions {
  /** Every watcher hears of the first time only. */
  once?: boolean
  /** What a scroll view holds stays where it was first laid out: nothing that comes later moves it. */
  directMeasureOnly?: boolean
  /** Writes to the console who comes and goes. */
  debug?: boolean
}

/** Knows which of the views below it are in view, and tells their watchers. It draws nothing. */
export abstract class InViewContainer {
  // Rows may have any key, such as "constructor": these records inherit nothing.
  protected readonly children: Children = Object.create(null)
  /** Left out of computing. */
  protected readonly ignoredChildren: Record<string, boolean> = Object.create(null)
  private readonly seen = new Set<string>()

  /** `shown`: whether the container itself is in view. While it is not, nothing in it is. */
  constructor(
    protected shown: boolean,
    /** What it goes around. */
    readonly frame: RefObject<View | null> = { current: null },
    readonly options: InViewOptions = {},
  ) {}

  /** The part of it that can be seen is known where it lies in a scroll view. */
  setShown(shown: boolean, _part?: Box) {
    this.shown = shown
    for (const name in this.children) this.tell(name)
  }

  /** Answers how to stop. */
  watch(watcher: Watcher) {
    if (this.isOnce(watcher) && this.seen.has(watcher.memory)) return () => {}

    const name = this.nameOf(watcher)
    this.children[name] ??= {
      view: watcher.view,
      watchers: new Map(),
      layout: { x: 0, y: 0, width: 0, height: 0 },
      intersection: [0, 0, 0, 0, 0, 0],
      currIntersectionPercent: 0,
    }
    this.children[name].watchers.set(watcher, false)
    this.enter(name)
    return () => this.forget(name, watcher)
  }

  /** The name under which the container knows a view. */
  protected abstract nameOf(watcher: Watcher): string
  /** Finds out whether a new view is in view. */
  protected abstract enter(name: string): void
  protected abstract compute(children: Children): void

  protected update(children = this.children) {
    this.compute(children)
    for (const name in children) this.tell(name)
  }

  protected updateOne(name: string) {
    const child = this.children[name]
    if (child) this.update({ [name]: child })
  }

  /** Half of a view is enough. */
  protected isInView({ currIntersectionPercent }: InViewChild) {
    return currIntersectionPercent >= 0.5
  }

  /** The part of a view that can be seen, where it is measured. */
  protected partOf(_child: InViewChild): Box | undefined {
    return undefined
  }

  private tell(name: string) {
    const child = this.children[name]
    if (!child) return

    for (const [watcher, before] of child.watchers) {
      const canBeSeen = this.shown && watcher.isAtItsPlace?.() !== false
      const inView = canBeSeen && this.isInView(child)
      // Rows of a list may be in view long before half of the list is.
      watcher.holds?.setShown(canBeSeen && child.currIntersectionPercent > 0, this.partOf(child))
      if (inView === before) continue
      if (this.options.debug) console.debug('InView', watcher.key || name, child.currIntersectionPercent)
      child.watchers.set(watcher, inView)
      if (inView && this.isOnce(watcher)) this.finish(name, watcher)
      watcher.onChange(inView)
    }
  }

  /** A container is followed as long as it lives: what it holds may still come into view. */
  private isOnce({ once, holds }: Watcher) {
    return !holds && (once || Boolean(this.options.once))
  }

  private finish(name: string, watcher: Watcher) {
    if (watcher.memory) this.seen.add(watcher.memory)
    this.forget(name, watcher)
  }

  private forget(name: string, watcher: Watcher) {
    const watchers = this.children[name]?.watchers
    watchers?.delete(watcher)
    if (watchers?.size !== 0) return
    delete this.children[name]
    delete this.ignoredChildren[name]
  }
}

export const InViewContext = createContext<InViewContainer | null>(null)
