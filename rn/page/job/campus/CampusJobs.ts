import { mapValues, uniqBy } from 'es-toolkit'
import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import { askWithNews } from '@/core/events/askWithNews'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { fetchCampusJobDetail, fetchCampusJobs, saveCampusJob, unsaveCampusJob } from '@/page/job/campus/campusApi'
import type { CampusJob } from '@/page/job/campus/campusRecords'
import { askFilled, pagesOf } from '@/page/job/campus/pagesOf'

/** What became of a step. The message is for the student. */
export interface Outcome {
  success: boolean
  message?: string
}

export type LoadState = 'loading' | 'finished' | 'error'

export interface CampusListState {
  /** "latest", "saved", or a recommendation. */
  mode: string
  /** The one received last. */
  page: number
  count: number
  data: readonly CampusJob[]
  total: number
  /** 1 while a further page exists. */
  remain: number
  recid: string
  jtk: string
  status: 'loading' | 'finished'
  /** A page has not come, and waits for a tap. */
  loadMoreError: boolean
}

export interface CampusDetailState {
  visible: boolean
  status: LoadState
  job?: CampusJob
  errorMessage: string
}

const closed: CampusDetailState = { visible: false, status: 'finished', errorMessage: '' }
const firstPage = 0
const nothing = { data: [], total: 0, remain: 0 }

/** The jobs for graduates that a page shows: a list, and the one that is open. */
export abstract class CampusJobs {
  pageStatus: LoadState = 'loading'
  listState: CampusListState = {
    ...nothing,
    mode: 'recommend',
    page: firstPage,
    count: 20,
    recid: '',
    jtk: '',
    status: 'finished',
    loadMoreError: false,
  }
  detailState = closed
  /** Jobs whose saving is under way. */
  pendingSaveJids: readonly string[] = []
  /** The rows stay while newer ones are on their way. */
  isRefreshing = false
  /** How often the list was emptied. */
  listResetToken = 0
  /** Each request takes the next number: only the answer to the latest counts. */
  protected listSequence = 0
  private detailSequence = 0
  /** Lists that may come back: the one that last stood there, when a request fails, and the one before a search. */
  protected kept = { settled: this.listState, beforeSearch: this.listState }
  /** Requests that are on their way hear what is saved meanwhile. */
  private readonly saveHearers = new Set<(jid: string, is_saved: boolean) => void>()

  constructor() {
    makeObservable(this, {
      pageStatus: observable,
      listState: observableRef,
      detailState: observableRef,
      pendingSaveJids: observableRef,
      isRefreshing: observable,
      listResetToken: observable,
    })
  }

  /** What the server is asked for. */
  protected abstract jobsPayload(mode: string, page: number): object

  /** For `PagedFlatList`. */
  get pages() {
    const { data, status, remain, loadMoreError: hasFailed } = this.listState
    return pagesOf(
      { data, remain, isLoading: status === 'loading', hasFailed, refreshing: this.isRefreshing },
      {
        load: () => this.refreshList(),
        loadMore: this.loadMore,
        refresh: () => this.refreshList(undefined, { preserveData: true }),
      },
    )
  }

  /** Loads the first page. Answers whether it stands there now. */
  readonly refreshList = async (mode = this.listState.mode, { preserveData = false } = {}) => {
    const sequence = this.begin(preserveData)
    runInAction(() => (this.isRefreshing = preserveData))
    this.setList({ mode, page: firstPage })
    try {
      const { page = firstPage, total = 0, remain = 0, recid = '', jtk = '', data } = await this.ask(mode, firstPage)
      if (sequence !== this.listSequence) return false
      runInAction(() => {
        this.settle({ mode, page, total, remain, recid, jtk, data })
        this.pageStatus = 'finished'
      })
      return true
    } catch (error) {
      if (sequence !== this.listSequence) return false
      // Without any rows the failure must not read as "no jobs".
      const { settled } = this.kept
      this.settle({ ...settled, loadMoreError: settled.loadMoreError || settled.data.length === 0 })
      toast_error_handler(error)
      return false
    }
  }

  readonly loadMore = async () => {
    const { mode, status, remain, page, total, recid, jtk } = this.listState
    if (status === 'loading' || remain !== 1) return
    const sequence = this.begin(true)
    try {
      const next = await this.ask(mode, page + 1)
      if (sequence !== this.listSequence) return
      this.settle({
        page: next.page ?? page + 1,
        total: next.total || total,
        remain: next.remain ?? 0,
        recid: next.recid ?? recid,
        jtk: next.jtk ?? jtk,
        // Jobs that were added meanwhile push others onto the next page.
        data: uniqBy([...this.listState.data, ...next.data], ({ jid }) => jid),
      })
    } catch (error) {
      if (sequence !== this.listSequence) return
      this.settle({ loadMoreError: true })
      toast_error_handler(error)
    }
  }

  readonly setMode = (mode: string) => this.refreshList(mode)

  /** Shows what the list knows of a job at once, and the rest when it comes. Answers whether it stands there now. */
  readonly openDetail = async (job: CampusJob) => {
    const sequence = ++this.detailSequence
    const show = (state: Partial<CampusDetailState>) =>
      runInAction(() => (this.detailState = { ...this.detailState, ...state }))
    show({ visible: true, status: 'loading', job, errorMessage: '' })
    try {
      const { data } = await this.withSaves(async () => ({ data: [await fetchCampusJobDetail(job.jid)] }))
      if (sequence !== this.detailSequence) return false
      show({ status: 'finished', job: data[0] ?? job })
      return true
    } catch (error) {
      if (sequence !== this.detailSequence) return false
      show({ status: 'error', errorMessage: '职位详情加载失败，请稍后重试' })
      toast_error_handler(error)
      return false
    }
  }

  readonly closeDetail = () => {
    this.detailSequence++
    runInAction(() => (this.detailState = closed))
  }

  readonly toggleSaved = async ({ jid, is_saved }: CampusJob): Promise<Outcome & { saved?: boolean }> => {
    if (this.pendingSaveJids.includes(jid)) return { success: false }
    const saved = !is_saved
    const end = () => (this.pendingSaveJids = this.pendingSaveJids.filter(pending => pending !== jid))
    runInAction(() => (this.pendingSaveJids = [...this.pendingSaveJids, jid]))
    try {
      await (saved ? saveCampusJob : unsaveCampusJob)(jid)
      runInAction(() => {
        end()
        this.followSave(jid, saved)
        const isGone = !saved && this.listState.mode === 'saved'
        if (isGone && this.detailState.job?.jid === jid) this.closeDetail()
      })
      return { success: true, saved }
    } catch (error) {
      runInAction(end)
      toast_error_handler(error)
      return { success: false, message: '操作失败，请稍后重试' }
    }
  }

  /** Another page has saved a job, or given it up. */
  readonly applyExternalSavedStatus = (jid: unknown, saved: boolean) => {
    if (this.listState.mode === 'saved') return this.refreshList('saved', { preserveData: true })
    runInAction(() => this.followSave(String(jid), saved))
  }

  /** The rows are for other wishes: they do not come back when newer ones fail to load. */
  protected forgetJobs(mode = this.listState.mode) {
    this.setList({ ...nothing, mode, status: 'finished' })
  }

  /** Voids what is on its way. */
  protected begin(keepsRows: boolean) {
    if (this.listState.status === 'finished') this.kept.settled = this.listState
    runInAction(() => {
      this.isRefreshing = false
      if (!keepsRows) this.listResetToken++
    })
    this.setList({ ...(keepsRows ? undefined : nothing), status: 'loading', loadMoreError: false })
    return ++this.listSequence
  }

  private ask(mode: string, page: number) {
    return askFilled(page => this.withSaves(() => fetchCampusJobs(this.jobsPayload(mode, page))), page)
  }

  private withSaves<Reply extends { data: (CampusJob | undefined)[] }>(ask: () => Promise<Reply>) {
    return askWithNews(ask, news => {
      const hear = (jid: string, is_saved: boolean) =>
        news(({ data }) => {
          for (const job of data) if (job?.jid === jid) job.is_saved = is_saved
        })
      this.saveHearers.add(hear)
      return () => void this.saveHearers.delete(hear)
    })
  }

  private settle(state: Partial<CampusListState>) {
    runInAction(() => {
      this.isRefreshing = false
      this.setList({ loadMoreError: false, ...state, status: 'finished' })
    })
  }

  private setList(state: Partial<CampusListState>) {
    runInAction(() => (this.listState = { ...this.listState, ...state }))
  }

  private followSave(jid: string, is_saved: boolean) {
    for (const hear of this.saveHearers) hear(jid, is_saved)
    const mark = (job: CampusJob) => (job.jid === jid ? { ...job, is_saved } : job)
    const follow = (list: CampusListState): CampusListState =>
      is_saved || list.mode !== 'saved'
        ? { ...list, data: list.data.map(mark) }
        : { ...list, data: list.data.filter(job => job.jid !== jid), total: Math.max(0, list.total - 1) }
    this.kept = mapValues(this.kept, follow)
    this.listState = follow(this.listState)
    const { job } = this.detailState
    if (job) this.detailState = { ...this.detailState, job: mark(job) }
  }
}
