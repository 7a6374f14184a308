import { askWithNews } from '@/core/events/askWithNews'
import { type FoundPage, getFilledPage, hasRows, type ListPage, type PageFetcher } from '@/core/list/getFilledPage'
import { HeldState } from '@/core/list/HeldState'
import { ListRequests } from '@/core/list/ListRequests'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { err_to_msg } from '@/core/request/RequestError'
import { applyListUpdate, type ListUpdate } from '@/core/util/lists'

interface ListState<Item, Extra> {
  list: readonly Item[]
  /** Of the first page. A refresh leaves it alone once that is here. */
  status: LoadStatus
  /** Of the next page: "success" while it has not been asked for, "empty" when none follows. */
  moreStatus: LoadStatus
  /** The text for the member, where one of them is "error". */
  errorMsg: string
  /** A newer first page is on its way. */
  refreshing: boolean
  /** What the latest page said beside its items. */
  extra?: Extra
}

type ListChange<Item> = (list: readonly Item[]) => readonly Item[]

/** A list that grows page by page. */
export class PagedList<Item, Extra> extends HeldState<ListState<Item, Extra>> {
  private readonly requests = new ListRequests()
  private readonly answersToCome = new Set<(change: ListChange<Item>) => void>()
  private readonly fetcher: PageFetcher<ListPage<Item, Extra>>
  private cursor = 0

  constructor(fetcher: PageFetcher<ListPage<Item, Extra>>) {
    super({ list: [], status: 'loading', moreStatus: 'success', errorMsg: '', refreshing: false })
    this.fetcher = cursor =>
      askWithNews(
        () => fetcher(cursor),
        news => {
          const hear = (change: ListChange<Item>) => news(([page]) => (page.list = change(page.list ?? [])))
          this.answersToCome.add(hear)
          return () => this.answersToCome.delete(hear)
        },
      )
  }

  /** Loads the first page. The rows stay until it is here, and when it fails. */
  readonly refresh = async () => {
    const isShown = this.state.status === 'success' || this.state.status === 'empty'
    this.change(isShown ? { refreshing: true } : { status: 'loading' })
    try {
      await this.requests.first(
        () => getFilledPage(this.fetcher, 0),
        first => this.change({ ...this.stateAfter(first, []), refreshing: false }),
      )
    } catch (error) {
      if (isShown) toast_error_handler(error)
      this.change(isShown ? { refreshing: false } : { status: 'error', errorMsg: err_to_msg(error, '加载失败') })
    }
  }

  /** Loads the next page, or once more the one that failed. */
  readonly fetchMore = async () => {
    const { status, moreStatus } = this.state
    if (status === 'error') return this.refresh()
    if (status !== 'success' || moreStatus === 'empty') return
    this.change({ moreStatus: 'loading' })
    try {
      await this.requests.next(
        () => getFilledPage(this.fetcher, this.cursor),
        next => this.change(this.stateAfter(next, this.state.list)),
      )
    } catch (error) {
      this.change({ moreStatus: 'error', errorMsg: err_to_msg(error, '加载失败') })
    }
  }

  /** Changes rows, or takes some out: `changeList(list => list.filter(…))`. An older answer does not undo it. */
  readonly changeList = (change: ListChange<Item>) => {
    for (const tell of this.answersToCome) tell(change)
    this.change({ list: change(this.state.list) })
  }

  readonly findAndUpdate = (predict: ListUpdate<Item>['predict'], update: ListUpdate<Item>['update'], extra?: string) =>
    this.changeList(list => applyListUpdate(list, {}, () => ({ predict, update }), extra))

  /** Whatever still comes is for nobody. */
  readonly close = () => this.requests.drop()

  private stateAfter(
    { page, cursor, hasMore }: FoundPage<ListPage<Item, Extra>>,
    before: readonly Item[],
  ): Partial<ListState<Item, Extra>> {
    const list = [...before, ...(page.list ?? [])]
    this.cursor = cursor
    return {
      list,
      status: list.length > 0 ? 'success' : 'empty',
      moreStatus: hasMore && hasRows(page) ? 'success' : 'empty',
      extra: page.extra ?? this.state.extra,
    }
  }
}
