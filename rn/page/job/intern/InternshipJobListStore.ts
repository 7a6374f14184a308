/*
 * Holds the chosen position and filters, and the internships found with them. StorePages drives
 * the loading: it asks fetchList for a page, hands the answer to take, and take writes the list
 * that the view observes. A new selection does not load anything by itself; refresh has to follow
 * it, since fetchList reads the selection at the moment it runs.
 */
import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import { hearAll } from '@/core/events/broadcastOf'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { StorePages } from '@/core/list/StorePages'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { followJobs } from '@/page/job/card/followJobs'
import type { JobSlides } from '@/page/job/card/openJob'
import {
  DEFAULT_OPTIONS,
  type FilterGroups,
  filterQuery,
  type PositionSelection,
  startPosition,
} from '@/page/job/intern/internshipFilters'
import { fetchInternshipFilters, fetchInternshipJobList } from '@/page/job/intern/internshipRequests'
import type { JobCardRecord } from '@/page/job/JobCardRecord'

/** Internships by position, place, experience and pay. */
export class InternshipJobListStore {
  selectPosition = startPosition
  selectData = DEFAULT_OPTIONS
  list: readonly JobCardRecord[] = []
  readonly pageSize = 20
  loaderStatus: LoadStatus = 'loading'
  loadMoreStatus: LoadStatus = 'success'
  loaderErrorMsg = ''

  readonly pages = new StorePages(this, {
    ask: (page: number) => this.fetchList(page),
    take: ({ list }, isFirst) => {
      // The list is observed by reference only, so it has to be a new array; pushing into the old
      // one would not reach the observers.
      this.list = isFirst ? list : [...this.list, ...list]
    },
    keyOf: ({ ejid, id }) => ejid ?? id,
    follow: followJobs,
  })

  constructor() {
    makeObservable(this, {
      selectPosition: observableRef,
      selectData: observableRef,
      list: observableRef,
      loaderStatus: observable,
      loadMoreStatus: observable,
      loaderErrorMsg: observable,
    })
  }

  /** Answers how to end what it began. */
  readonly open = () => {
    // Not awaited, so the jobs do not wait for the filters, and a failure there ends in a toast
    // without touching the list.
    this.fetchFilters()
    this.pages.load()
    return hearAll(
      followJobs(change => change(this.list)),
      this.pages.close,
    )
  }

  /** For another position or filter: no job of the former stays. */
  readonly refresh = () => {
    runInAction(() => (this.list = []))
    return this.pages.load()
  }

  readonly setSelectPosition = (selectPosition: PositionSelection) =>
    runInAction(() => (this.selectPosition = selectPosition))

  readonly setSelectData = (selectData: FilterGroups) => runInAction(() => (this.selectData = selectData))

  /** The places that the server knows. Without them a few large ones are offered. */
  readonly fetchFilters = async (query = {}) => {
    try {
      const { locals: list = [] } = (await fetchInternshipFilters(query)).data ?? {}
      // Read after the await, so a filter chosen while the request was running is kept and only
      // the list of places in it is replaced.
      const { selectData } = this
      if (list.length > 0) this.setSelectData({ ...selectData, locals: { ...selectData.locals, list } })
    } catch (error) {
      toast_error_handler(error)
    }
  }

  /**
   * Leaves out hidden jobs and those without an ejid: from ejids "a", "b" (hidden) and a row with
   * only an id, just "a" remains.
   */
  readonly getSlides = (): JobSlides => ({
    ejids: this.list.flatMap(({ ejid, hidden }) => (ejid && !hidden ? ejid : [])),
    hasMore: false,
  })

  /**
   * The answer is a pair: what take receives, and the number of the page to ask for next. Only a
   * remain of exactly 1 becomes 1; a missing one, or the text "1", becomes 0.
   */
  private async fetchList(page: number) {
    const { selectPosition, selectData, pageSize: count } = this
    const query = { page, count, tag: selectPosition.position.value, ...filterQuery(selectData) }
    const { items: list = [], remain = 0 } = await fetchInternshipJobList(query)
    return [{ list, remain: Number(remain === 1) }, page + 1] as const
  }
}
