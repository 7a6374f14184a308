import { makeObservable, observable, runInAction } from 'mobx'
import { askAndFollow, type Follow } from '@/core/list/Follow'
import {
  type FoundPage,
  getFilledPage,
  getPage,
  hasRows,
  type ListPage,
  mostPages,
  type PageFetcher,
} from '@/core/list/getFilledPage'
import { ListRequests } from '@/core/list/ListRequests'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { err_to_msg } from '@/core/request/RequestError'

/** Observable fields of the store. Nobody else need set them. */
export interface PagesState {
  /** Of the first page. It begins as "loading". */
  loaderStatus: LoadStatus
  /** Of the next page: "empty" when none follows. It begins as "success". */
  loadMoreStatus: LoadStatus
  /** The text for the member, where one of them is "error". */
  loaderErrorMsg: string
}

interface Options<Page extends ListPage<unknown>, Cursor> {
  /** As for `usePagedList`: answers the page at a cursor, and the cursor of the next one. The first is 0. */
  ask: PageFetcher<Page, Cursor>
  /**
   * Puts a page into the store. It may answer whether there is anything new to see, where the rows do not tell: after
   * `false` the next page is asked for, and of a first page that leaves the list as it is.
   */
  take: (page: Page, isFirst: boolean) => boolean | undefined
  /** Rows that come again are left out. */
  keyOf?: (row: RowOf<Page>) => unknown
  /** What other pages change in the rows while a page is on its way. The store hears for those that it has. */
  follow?: Follow<RowOf<Page>>
  /** For what a failure changes beside the text in the list. Of a refresh, which leaves the rows, a toast tells. */
  onFail?: (error: unknown) => void
}

type RowOf<Page extends ListPage<unknown>> = NonNullable<Page['list']>[number]

/**
 * A list in pages that a MobX store holds:
 *
 *     readonly pages = new StorePages(this, {
 *       ask: getPeople,
 *       take: ({ list = [] }, isFirst) => {
 *         this.people = isFirst ? list : [...this.people, ...list]
 *       },
 *       keyOf: ({ id }) => id,
 *     })
 */
export class StorePages<Page extends ListPage<unknown>, Cursor = number> {
  /** Where the next page begins, if one follows. A store that got its first page in another way sets it. */
  next?: Cursor
  refreshing = false
  private isStartingOver = false
  private readonly requests = new ListRequests()
  /** The keys of all rows since the first page. */
  private readonly known = new Set<unknown>()

  constructor(
    private readonly store: PagesState,
    private readonly options: Options<Page, Cursor>,
  ) {
    makeObservable(this, { refreshing: observable })
  }

  /** A first page is here, and none that is on its way must take its place. */
  get isShown() {
    return this.store.loaderStatus === 'success' && !this.isStartingOver
  }

  /** Loads the first page, with the loader in the place of the list: when the page opens, or after a failure. */
  readonly load = () => this.begin(false, { loaderStatus: 'loading', loadMoreStatus: 'success' })

  /** The member has chosen other rows. What stands above them stays, and the footer tells how they load. */
  readonly startOver = () => {
    const { loaderStatus } = this.store
    if (loaderStatus === 'loading' || loaderStatus === 'error') return this.load()
    return this.begin(true, { loaderStatus: 'success', loadMoreStatus: 'loading' })
  }

  /** Loads newer rows. Those that are shown stay until they are here, and when that fails: then a toast says why. */
  readonly refresh = async () => {
    if (!this.isShown) return this.load()
    if (this.refreshing) return
    runInAction(() => (this.refreshing = true))
    await this.askFirst().catch(toast_error_handler)
    runInAction(() => (this.refreshing = false))
  }

  /** Loads the next page, or once more the one that failed. After many without anything new it goes on when asked again. */
  readonly loadMore = async () => {
    const { loadMoreStatus } = this.store
    if (this.isStartingOver && loadMoreStatus === 'error') return this.startOver()
    if (this.next === undefined || loadMoreStatus === 'loading') return
    this.set({ loadMoreStatus: 'loading' })
    try {
      for (let asked = 1; this.store.loadMoreStatus === 'loading'; asked++) {
        const isLast = asked === mostPages
        const ask = () => getPage(this.ask, this.next ?? 0)
        const next = await this.requests.next(ask, page => this.takeNext(page, isLast))
        if (!next) return
      }
    } catch (error) {
      this.fail('loadMoreStatus', error)
    }
  }

  /** Whatever still comes is for nobody. */
  readonly close = () => this.requests.drop()

  /** For an observer: `<PagedFlatList pages={store.pages.of(store.people)} … />`. */
  of<Row>(list: readonly Row[]) {
    const { loaderStatus: status, loadMoreStatus: moreStatus, loaderErrorMsg: errorMsg } = this.store
    const fetchMore = status === 'error' ? this.load : this.loadMore
    return { list, status, moreStatus, errorMsg, refreshing: this.refreshing, refresh: this.refresh, fetchMore }
  }

  /** The same as `refresh` for a store that tells of the failure in its own way: it rejects. */
  async askFirst() {
    try {
      const ask = () => getFilledPage(this.ask, 0)
      const first = await this.requests.first(ask, page => this.takeFirst(page))
      return first?.page
    } catch (error) {
      const { loaderStatus, loadMoreStatus } = this.store
      if (loaderStatus === 'loading') this.fail('loaderStatus', error)
      else if (loadMoreStatus === 'loading' && this.isStartingOver) this.fail('loadMoreStatus', error)
      throw error
    }
  }

  private readonly ask: PageFetcher<Page, Cursor> = cursor =>
    askAndFollow(
      () => this.options.ask(cursor),
      ([page]) => rowsOf(page),
      this.options.follow,
    )

  private begin(isStartingOver: boolean, state: Partial<PagesState>) {
    this.close()
    this.next = undefined
    this.isStartingOver = isStartingOver
    runInAction(() => (this.refreshing = false))
    this.set(state)
    return this.askFirst().catch(() => undefined)
  }

  private takeFirst({ page, cursor, hasMore }: FoundPage<Page, Cursor>) {
    runInAction(() => {
      this.known.clear()
      const isNew = this.options.take(this.withoutKnown(page), true)
      if (isNew === false && this.isShown) {
        // The next page that was on its way is void all the same.
        if (this.store.loadMoreStatus === 'loading') this.store.loadMoreStatus = 'success'
        return
      }
      this.next = hasMore ? cursor : undefined
      this.isStartingOver = false
      this.store.loaderStatus = (isNew ?? hasRows(page)) ? 'success' : 'empty'
      this.store.loadMoreStatus = hasMore ? 'success' : 'empty'
    })
  }

  private takeNext({ page, cursor, hasMore }: FoundPage<Page, Cursor>, isLast: boolean) {
    runInAction(() => {
      const fresh = this.withoutKnown(page)
      const isNew = this.options.take(fresh, false) ?? hasRows(fresh)
      this.next = hasMore ? cursor : undefined
      const goesOn = !isNew && hasMore && !isLast
      if (!goesOn) this.store.loadMoreStatus = isNew && hasMore ? 'success' : 'empty'
    })
  }

  private withoutKnown(page: Page): Page {
    const { keyOf } = this.options
    if (!keyOf) return page
    const list = rowsOf(page).filter(row => {
      const key = keyOf(row)
      return !this.known.has(key) && this.known.add(key)
    })
    return { ...page, list }
  }

  private fail(status: 'loaderStatus' | 'loadMoreStatus', error: unknown) {
    runInAction(() => {
      this.set({ [status]: 'error', loaderErrorMsg: err_to_msg(error, '加载失败') })
      this.options.onFail?.(error)
    })
  }

  private set(state: Partial<PagesState>) {
    runInAction(() => Object.assign(this.store, state))
  }
}

const rowsOf = <Page extends ListPage<unknown>>({ list }: Page) => (list ?? []) as readonly RowOf<Page>[]
