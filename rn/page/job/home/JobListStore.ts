import { isEqual } from 'es-toolkit'
import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import { LayoutAnimation } from 'react-native'
import { hearAll } from '@/core/events/broadcastOf'
import { ListRequests } from '@/core/list/ListRequests'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { StorePages } from '@/core/list/StorePages'
import { toast } from '@/core/message/toast'
import { readAs, record } from '@/core/record/record'
import { asItCame, listOf } from '@/core/record/values'
import { followJobs } from '@/page/job/card/followJobs'
import type { JobSlides } from '@/page/job/card/openJob'
import { clearDeliveryResumeSuccessIds, deliveredJobsRead } from '@/page/job/deliveredJobs'
import type { DreamPositions } from '@/page/job/home/filter/collectActiveFilters'
import { JobFilters } from '@/page/job/home/filter/JobFilters'
import { keepPart, readPart } from '@/page/job/home/jobTabCache'
import { getListWithScreeningData } from '@/page/job/home/jobTabRequests'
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

interface LastList {
  data?: unknown
  lv3Position?: DreamPositions
}

const pageSize = 10

/** The jobs of the tab, which always belong to the filters that are shown. */
export class JobListStore {
  /** With those that the member does not want: they draw nothing. */
  listData: readonly JobCardRecord[] = []
  /** Which of the lists is chosen. */
  filterIndex = 0
  loaderStatus: LoadStatus = 'loading'
  loadMoreStatus: LoadStatus = 'success'
  loaderErrorMsg = ''
  /** How many first pages have come from the server. */
  firstPages = 0
  readonly filters = new JobFilters(() => this.startOver())
  /** What is shown at the next start. */
  private kept: readonly JobCardRecord[] = []
  /** Done when they stand there. */
  private last?: Promise<void>
  private hasChosen = false
  private knowsPositions = false
  private next: Cursor = { page: 0 }
  private tellAsked = () => {}
  /** What else a start needs is asked for later: a phone runs few requests at a time, and a job is what they wait for. */
  readonly isAsked = new Promise<void>(resolve => (this.tellAsked = resolve))
  private readonly positions = new ListRequests()

  readonly pages = new StorePages<{ list: JobCardRecord[]; remain: number }, Cursor>(this, {
    ask: cursor => this.ask(cursor || { page: 0 }),
    take: ({ list }, isFirst) => {
      this.listData = isFirst ? list : [...this.listData, ...list]
      if (!isFirst) return
      this.firstPages++
      if (this.isAtStart) this.keep(list)
    },
    keyOf: ({ ejid, id }) => ejid ?? id,
    follow: followJobs,
  })

  constructor(private readonly sid: string) {
    makeObservable(this, {
      listData: observableRef,
      filterIndex: observable,
      loaderStatus: observable,
      loadMoreStatus: observable,
      loaderErrorMsg: observable,
      firstPages: observable,
    })
  }

  get showListData() {
    return this.listData.filter(({ hidden }) => !hidden)
  }

  get fromSuffix() {
    return jobLists[this.filterIndex]?.fromSuffix ?? jobLists[0].fromSuffix
  }

  /** Further jobs are on their way. */
  get isLoadingMore() {
    return this.loadMoreStatus === 'loading' && this.listData.length > 0
  }

  /** Shows the jobs of the last time until the server has answered. Answers how to end what it began. */
  readonly open = () => {
    this.last = this.showLast()
    this.load()
    return hearAll(followJobs(this.takeNews), this.pages.close)
  }

  /** Asks at once, for the positions of the last time. Should the member have others by now, the list begins anew. */
  readonly load = async () => {
    await this.last
    const answers = [this.askFirst(), this.followPositions()]
    this.tellAsked()
    await Promise.all(answers)
  }

  /** The positions decide with what the jobs are asked for. */
  readonly followPositions = async (hasOtherWishes = false) => {
    const answer = await this.positions.first(getListWithScreeningData)
    if (!answer) return
    const { lv3Position } = answer
    this.knowsPositions = lv3Position !== undefined
    const { query } = this.filters
    if (lv3Position) this.filters.setPositions(lv3Position)
    if (hasOtherWishes || !isEqual(query, this.filters.query)) await this.startOver()
  }

  readonly refresh = () => (this.firstPages > 0 && this.knowsPositions ? this.pages.refresh() : this.load())

  /** What has failed waits for a tap. */
  readonly reachEnd = () => {
    if (this.loadMoreStatus === 'success') this.pages.loadMore()
  }

  readonly choose = (filterIndex: number) => {
    runInAction(() => (this.filterIndex = filterIndex))
    return this.startOver()
  }

  /** The list as a job's page slides through it. */
  readonly getSlides = (): JobSlides => ({
    ejids: this.showListData.flatMap(({ ejid }) => ejid ?? []),
    hasMore: this.loadMoreStatus !== 'empty',
    nextStartId: this.next.start_id,
    page: this.next.page,
    filters: this.filters.query,
  })

  /** As at the start of the app: nothing is chosen. */
  private get isAtStart() {
    return this.filterIndex === 0 && this.filters.isAtStart
  }

  private async askFirst() {
    await (this.firstPages > 0 ? this.pages.refresh() : this.pages.load())
    if (this.loaderStatus === 'error' && this.listData.length > 0) this.stayWithLast()
  }

  private startOver() {
    this.hasChosen = true
    runInAction(() => (this.listData = []))
    return this.pages.startOver()
  }

  private async showLast() {
    const [last] = await Promise.all([readPart<LastList>('DATALIST'), deliveredJobsRead()])
    const { data, lv3Position } = last ?? {}
    const jobs = listOf(jobCardRecord)(data) ?? []
    // Marks those that got a resume on another page. What the server answers from now on says so by itself.
    followJobs(apply => apply(jobs))()
    clearDeliveryResumeSuccessIds()
    if (this.firstPages > 0 || this.hasChosen || jobs.length === 0) return
    runInAction(() => {
      if (lv3Position && !this.knowsPositions) this.filters.setPositions(lv3Position)
      if (this.isAtStart) this.listData = jobs
    })
    this.kept = jobs
  }

  /** The server cannot be reached: the jobs of the last time are better than none. */
  private stayWithLast() {
    toast(this.loaderErrorMsg)
    runInAction(() => Object.assign(this, { loaderStatus: 'success', loadMoreStatus: 'error' }))
  }

  private keep(jobs: readonly JobCardRecord[]) {
    this.kept = jobs
    keepPart('DATALIST', { data: jobs.filter(({ hidden }) => !hidden), lv3Position: this.filters.lv3Position })
  }

  private readonly takeNews = (apply: (jobs: readonly JobCardRecord[]) => void) => {
    const before = this.showListData.length
    apply(this.listData)
    apply(this.kept)
    if (this.kept.length > 0) this.keep(this.kept)

    const left = this.showListData.length
    if (left === before) return
    LayoutAnimation.configureNext({ duration: 300, update: { type: 'easeInEaseOut', property: 'scaleXY' } })
    runInAction(() => (this.listData = [...this.listData]))
    if (left === 0) this.pages.loadMore()
  }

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
      ...this.filters.query,
    }).then(readAs(reply))
    const { data: list = [], remain } = answer
    this.next = { page: page + 1, start_id: list.at(-1)?.id ?? start_id }
    return [{ list, remain: Number(remain) || 0 }, this.next] as const
  }
}
