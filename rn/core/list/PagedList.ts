import { applyListUpdate, type ListUpdate } from '@/core/util/lists'

export interface ListPage<Item, Extra> {
  list?: readonly Item[] | null
  /** Whether more pages follow. */
  remain?: unknown
  extra?: Extra
}

interface ListState<Item, Extra> {
  list: readonly Item[]
  /** Empty while the list rests and more pages follow. */
  loaderStatus: '' | 'loading' | 'error' | 'empty' | 'full'
  /** What the latest page said beside its items. */
  extra?: Extra
}

/** A list that grows page by page. */
export class PagedList<Item, Extra> {
  private state: ListState<Item, Extra> = { list: [], loaderStatus: 'loading' }
  private cursor = 0
  private hasMore = true
  private isLoading = false
  private readonly listeners = new Set<() => void>()

  /** The fetcher answers the page at a cursor, and the cursor of the next one. */
  constructor(private readonly fetcher: (cursor: number) => Promise<readonly [ListPage<Item, Extra>, number]>) {}

  /** Loads the next page, or once more the one that failed. */
  readonly fetchMore = async () => {
    if (this.isLoading || !this.hasMore) return
    this.isLoading = true
    this.change({ loaderStatus: 'loading' })
    try {
      const [page, next] = await this.fetcher(this.cursor)
      this.cursor = next
      this.hasMore = Boolean(page.remain)
      const list = [...this.state.list, ...(page.list ?? [])]
      const end = list.length > 0 ? 'full' : 'empty'
      this.change({ list, extra: page.extra ?? this.state.extra, loaderStatus: this.hasMore ? '' : end })
    } catch {
      this.change({ loaderStatus: 'error' })
    }
    this.isLoading = false
  }

  readonly findAndUpdate = (predict: ListUpdate<Item>['predict'], update: ListUpdate<Item>['update'], extra?: string) =>
    this.change({ list: applyListUpdate(this.state.list, {}, () => ({ predict, update }), extra) })

  readonly getState = () => this.state

  readonly subscribe = (listener: () => void) => {
    this.listeners.add(listener)
    return () => this.listeners.delete(listener)
  }

  private change(changes: Partial<ListState<Item, Extra>>) {
    this.state = { ...this.state, ...changes }
    for (const listener of this.listeners) listener()
  }
}
