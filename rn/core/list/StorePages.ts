import { runInAction } from 'mobx'
import {
  type FilledPage,
  getFilledPage,
  getPage,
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

interface Options<Page, Cursor> {
  /** As for `usePagedList`: answers the page at a cursor, and the cursor of the next one. The first is 0. */
  ask: PageFetcher<Page, Cursor>
  /**
   * Puts a page into the store. Where rows may come again it answers `false` when nothing was new: the list stays as it
   * is then, and the next page is asked for. With `true` there is something to see without rows.
   */
  take: (page: Page, isFirst: boolean) => boolean | undefined
  /** So many pages in a row may bring nothing new. */
  mostPages?: number
}

/**
 * A list in pages that a MobX store holds:
 *
 *     readonly pages = new StorePages(this, {
 *       ask: getPeople,
 *       take: ({ list }, isFirst) => {
 *         this.people = isFirst ? list : [...this.people, ...list]
 *       },
 *     })
 */
export class StorePages<Page extends ListPage<unknown>, Cursor = number> {
  /** Where the next page begins. A store that got its first page in another way sets it. */
  cursor?: Cursor
  private readonly requests = new ListRequests()

  constructor(
    private readonly store: PagesState,
    private readonly options: Options<Page, Cursor>,
  ) {}

  /** Begins anew: when the page opens, after a failure, and when the member has chosen other rows. */
  readonly load = () => {
    this.close()
    this.cursor = undefined
    this.set({ loaderStatus: 'loading', loadMoreStatus: 'success' })
    return this.askFirst().catch(() => undefined)
  }

  /** Loads newer rows. Those that are shown stay until they are here, and when that fails: then a toast says why. */
  readonly refresh = async () => {
    const { loaderStatus } = this.store
    if (loaderStatus === 'loading' || loaderStatus === 'error') return this.load()
    return this.askFirst().catch(error => void toast_error_handler(error))
  }

  /** Loads the next page, or once more the one that failed. */
  readonly loadMore = async () => {
    const { loadMoreStatus } = this.store
    if (this.cursor === undefined || loadMoreStatus === 'loading' || loadMoreStatus === 'empty') return
    this.set({ loadMoreStatus: 'loading' })
    try {
      for (let asked = 1; ; asked++) {
        const { cursor } = this
        const next = await this.requests.next(() => getPage(this.options.ask, cursor))
        if (!next || this.takeNext(next, asked === this.most)) return
      }
    } catch (error) {
      this.set({ loadMoreStatus: 'error', loaderErrorMsg: err_to_msg(error, '加载失败') })
    }
  }

  /** Whatever still comes is for nobody. */
  readonly close = () => this.requests.drop()

  /** The same as `refresh` for a store that tells of failures in its own way: it rejects. */
  async askFirst() {
    try {
      const first = await this.requests.first(() => getFilledPage(this.options.ask, 0, this.most))
      if (first) this.takeFirst(first)
      return first?.page
    } catch (error) {
      if (this.store.loaderStatus === 'loading')
        this.set({ loaderStatus: 'error', loaderErrorMsg: err_to_msg(error, '加载失败') })
      throw error
    }
  }

  private takeFirst({ page, cursor, hasMore }: FilledPage<Page, Cursor>) {
    runInAction(() => {
      const isNew = this.options.take(page, true)
      if (isNew === false && this.store.loaderStatus === 'success') {
        // The next page that was on its way is void all the same.
        if (this.store.loadMoreStatus === 'loading') this.store.loadMoreStatus = 'success'
        return
      }
      this.cursor = cursor
      this.store.loaderStatus = (isNew ?? hasRows(page)) ? 'success' : 'empty'
      this.store.loadMoreStatus = hasMore ? 'success' : 'empty'
    })
  }

  /** Answers whether the search for the next page has ended. */
  private takeNext({ page, cursor, hasMore }: FilledPage<Page, Cursor>, isLast: boolean) {
    return runInAction(() => {
      const isNew = this.options.take(page, false) ?? hasRows(page)
      this.cursor = cursor
      if (!isNew && hasMore && !isLast) return false
      this.store.loadMoreStatus = isNew && hasMore ? 'success' : 'empty'
      return true
    })
  }

  private get most() {
    return this.options.mostPages ?? mostPages
  }

  private set(state: Partial<PagesState>) {
    runInAction(() => Object.assign(this.store, state))
  }
}

const hasRows = ({ list }: ListPage<unknown>) => Boolean(list?.length)
