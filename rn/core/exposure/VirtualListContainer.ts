import type { ViewToken } from 'react-native'
import { type Children, InViewContainer, type Watcher } from '@/core/exposure/InViewContainer'
import { type Box, computeVirtualListIntesections } from '@/core/exposure/intersections'
import { ScrollViewContainer } from '@/core/exposure/ScrollViewContainer'

/** Hears from a list which of its rows are in view. Views are known by the keys of their rows; those without are measured. */
export class VirtualListContainer extends InViewContainer {
  listHeaderComponentInviewKey = ''
  readonly measured = new ScrollViewContainer(this.shown, this.frame, this.options)
  private changedTokens: Pick<ViewToken, 'key' | 'isViewable'>[] = []
  private readonly viewable = new Set<string>()

  override setShown(shown: boolean, part?: Box) {
    super.setShown(shown)
    this.measured.setShown(shown, part)
  }

  override watch(watcher: Watcher) {
    return watcher.key ? super.watch(watcher) : this.measured.watch(watcher)
  }

  onViewableItemsChanged({ changed }: { changed: ViewToken[] }) {
    for (const { key, isViewable } of changed) {
      if (isViewable) this.viewable.add(key)
      else this.viewable.delete(key)
    }
    this.changedTokens = changed
    this.update()
  }

  protected nameOf({ key }: Watcher) {
    return key
  }

  protected enter(name: string) {
    // It may come later than its row. A list's header has none.
    this.changedTokens = this.viewable.has(name) ? [{ key: name, isViewable: true }] : []
    this.updateOne(name)
  }

  protected compute(children: Children) {
    const { ignoredChildren, changedTokens, listHeaderComponentInviewKey } = this
    const temp = { changedTokens, listHeaderComponentInviewKey }
    computeVirtualListIntesections({ children, ignoredChildren, temp })
  }
}
