/*
 * Holds the jobs of a filtered, sorted list and the states its loader shows. StorePages does the
 * paging and works on this object's fields, asking through `ask` and handing replies to `take`. A
 * changed filter goes through `startAnew`, a changed order through `loadSorted`; both empty the
 * list first.
 */
import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import { hearAll } from '@/core/events/broadcastOf'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { StorePages } from '@/core/list/StorePages'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { followJobs } from '@/page/job/card/followJobs'
import type { JobSlides } from '@/page/job/card/openJob'
import type { JobCardRecord } from '@/page/job/JobCardRecord'
import { fetchJobList } from '@/page/job/list/fetchJobList'

/** Jobs as the filter and the order ask for them. */
export class FilteredJobsStore {
  jobs: readonly JobCardRecord[] = []
  sortId = 'default'
  loaderStatus: LoadStatus = 'loading'
  loadMoreStatus: LoadStatus = 'success'
  loaderErrorMsg = ''
  readonly pages = new StorePages(this, {
    ask: async (page: number) => {
      // Filter and order are read at each request, so they have to be set before a load begins.
      const { job_list: list, remain } = await fetchJobList({ ...this.getQuery(), page, sortby: this.sortId })
      return [{ list, remain: Number(remain) }, page + 1] as const
    },
    // The first page replaces the list, later ones are added to its end.
    take: ({ list = [] }, isFirst) => {
      this.jobs = isFirst ? list : [...this.jobs, ...list]
    },
    keyOf: ({ ejid, id }) => ejid ?? id,
    follow: followJobs,
  })

  constructor(private readonly getQuery: () => object) {
    makeObservable(this, {
      jobs: observableRef,
      sortId: observable,
      loaderStatus: observable,
      loadMoreStatus: observable,
      loaderErrorMsg: observable,
    })
  }

  /** Answers how to end what it began. */
  readonly open = () => {
    this.pages.load()
    return hearAll(
      followJobs(change => change(this.jobs)),
      this.pages.close,
    )
  }

  /** The filter is another one: no job of the former stays. */
  readonly startAnew = () => {
    runInAction(() => (this.jobs = []))
    return this.pages.load()
  }

  readonly loadSorted = async (sortId: string) => {
    // Closes the running paging and forgets the next page before the order changes. The new sortId
    // must be in place before askFirst, since `ask` reads it.
    this.pages.close()
    this.pages.next = undefined
    runInAction(() => Object.assign(this, { sortId, jobs: [], loaderStatus: 'loading', loadMoreStatus: 'success' }))
    try {
      const page = await this.pages.askFirst()
      // No page means that the reply was not applied, which is told as stale. A failure answers an
      // empty object instead, so the caller can tell the two apart.
      return { applied: page !== undefined, stale: page === undefined }
    } catch (error) {
      toast_error_handler(error)
      return {}
    }
  }

  /** The server asks such a list for no more than it has told. */
  readonly getSlides = (): JobSlides => ({
    ejids: this.jobs.flatMap(({ ejid, hidden }) => (ejid && !hidden ? ejid : [])),
    hasMore: false,
  })
}
