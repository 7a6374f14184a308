import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import { hearAll } from '@/core/events/broadcastOf'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { StorePages } from '@/core/list/StorePages'
import { readAs, record } from '@/core/record/record'
import { asItCame, listOf } from '@/core/record/values'
import { followJobs } from '@/page/job/card/followJobs'
import type { JobSlides } from '@/page/job/card/openJob'
import { keepPart, readPart } from '@/page/job/home/jobTabCache'
import { type JobCardRecord, jobCardRecord } from '@/page/job/JobCardRecord'
import { getRecommendList } from '@/page/job/slide/slideRequests'

const reply = record({ data: listOf(jobCardRecord), remain: asItCame<unknown>() })

/** The lists above which the filter bar stands, as the cards name them. */
export const jobLists = [
  { title: '推荐', fromSuffix: 'recommed' },
  { title: '最新', fromSuffix: 'newest' },
] as const

interface Cursor {
  page: number
  /** The last job that came. */
  start_id?: number
}

const pageSize = 10

/** The jobs of the tab, which always belong to the filters that are shown. */
export class JobListStore {
  listData: readonly JobCardRecord[] = []
  /** Which of the lists is chosen. */
  filterIndex = 0
  loaderStatus: LoadStatus = 'loading'
  loadMoreStatus: LoadStatus = 'success'
  loaderErrorMsg = ''
  /** What came from the server stays, whenever the copy of the last time is read. */
  private isFresh = false
  private next: Cursor = { page: 0 }

  readonly pages = new StorePages<{ list: JobCardRecord[]; remain: number }, Cursor>(this, {
    ask: cursor => this.ask(cursor || { page: 0 }),
    take: ({ list }, isFirst) => {
      this.isFresh = true
      this.listData = isFirst ? list : [...this.listData, ...list]
      if (isFirst) keepPart('DATALIST', { data: list })
    },
    keyOf: ({ ejid }) => ejid,
    follow: followJobs,
  })

  constructor(
    private readonly sid: string,
    /** What the chosen filters add to the request. */
    private readonly getFilters: () => object,
  ) {
    makeObservable(this, {
      listData: observableRef,
      filterIndex: observable,
      loaderStatus: observable,
      loadMoreStatus: observable,
      loaderErrorMsg: observable,
    })
  }

  /** Without those that the member does not want. */
  get showListData() {
    return this.listData.filter(({ hidden }) => !hidden)
  }

  get fromSuffix() {
    return jobLists[this.filterIndex]?.fromSuffix ?? jobLists[0].fromSuffix
  }

  /** Shows the jobs of the last time until the server has answered. Answers how to end what it began. */
  readonly open = () => {
    readPart<{ data?: unknown }>('DATALIST').then(kept => {
      const jobs = listOf(jobCardRecord)(kept?.data) ?? []
      if (this.isFresh || jobs.length === 0) return
      runInAction(() => {
        this.listData = jobs
        this.loaderStatus = 'success'
      })
    })
    this.pages.load()
    return hearAll(
      followJobs(change => change(this.listData)),
      this.pages.close,
    )
  }

  readonly choose = (filterIndex: number) => {
    runInAction(() => (this.filterIndex = filterIndex))
    return this.pages.startOver()
  }

  /** The list as a job's page slides through it. */
  readonly getSlides = (): JobSlides => ({
    ejids: this.showListData.flatMap(({ ejid }) => ejid ?? []),
    hasMore: this.loadMoreStatus !== 'empty',
    page: this.next.page,
    filters: this.getFilters(),
  })

  private async ask({ page, start_id }: Cursor) {
    const { fromSuffix } = this
    const answer = await getRecommendList({
      fr: `new_tab_job_card_${fromSuffix}`,
      tag_guide_compatible_bundle: 1,
      is_new_job_list: fromSuffix === 'newest',
      sid: this.sid,
      page,
      count: pageSize,
      start_id,
      ...this.getFilters(),
    }).then(readAs(reply))
    const { data: list = [], remain } = answer
    this.next = { page: page + 1, start_id: list.at(-1)?.id ?? start_id }
    return [{ list, remain: Number(remain) || 0 }, this.next] as const
  }
}
