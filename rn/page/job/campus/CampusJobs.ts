import { mapValues, uniqBy } from 'es-toolkit'
import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import { askAndFollow, type Follow } from '@/core/list/Follow'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { StorePages } from '@/core/list/StorePages'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { fetchCampusJobDetail, fetchCampusJobs, saveCampusJob, unsaveCampusJob } from '@/page/job/campus/campusApi'
import type { CampusJob } from '@/page/job/campus/campusRecords'

/** What became of a step. The message is for the student. */
export interface Outcome {
  success: boolean
  message?: string
}

export type LoadState = 'loading' | 'finished' | 'error'

/** Jobs, and what the server said of them with the page that came last. */
interface ListedJobs {
  /** "latest", "saved", or a recommendation. */
  mode: string
  page: number
  data: readonly CampusJob[]
  total: number
  /** 1 while a further page exists. */
  remain: number
  recid: string
  jtk: string
}

export interface CampusListState extends ListedJobs {
  count: number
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
const nothing = { page: 0, data: [], total: 0, remain: 0, recid: '', jtk: '' }

/** The jobs for graduates that a page shows: a list, and the one that is open. */
export abstract class CampusJobs {
  pageStatus: LoadState = 'loading'
  listed: ListedJobs = { ...nothing, mode: 'recommend' }
  loaderStatus: LoadStatus = 'empty'
  loadMoreStatus: LoadStatus = 'success'
  loaderErrorMsg = ''
  detailState = closed
  /** Jobs whose saving is under way. */
  pendingSaveJids: readonly string[] = []
  /** How often the list was emptied. */
  listResetToken = 0
  private detailSequence = 0
  /** Lists that may come back: the one that last stood there, when a request fails, and the one before a search. */
  protected kept = { settled: this.listed, beforeSearch: this.listed }
  private readonly saveHearers = new Set<(jid: string, is_saved: boolean) => void>()

  /** Requests that are on their way hear what is saved meanwhile. */
  private readonly followSaves: Follow<CampusJob> = change => {
    const hear = (jid: string, is_saved: boolean) =>
      change(jobs => {
        for (const job of jobs) if (job.jid === jid) job.is_saved = is_saved
      })
    this.saveHearers.add(hear)
    return () => void this.saveHearers.delete(hear)
  }

  readonly pages = new StorePages(this, {
    ask: (asked: number) => this.fetchPage(asked),
    take: ({ list, ...told }, isFirst) => {
      const { mode, data, total } = this.listed
      if (isFirst) {
        this.listed = { ...nothing, ...told, mode, data: list }
        this.pageStatus = 'finished'
      } else {
        // Jobs that were added meanwhile push others onto the next page.
        const jobs = uniqBy([...data, ...list], ({ jid }) => jid)
        this.listed = { ...this.listed, ...told, total: told.total || total, data: jobs }
      }
    },
    follow: this.followSaves,
    onFail: error => {
      if (this.loaderStatus === 'error') this.bringBack(this.kept.settled)
      toast_error_handler(error)
    },
  })

  constructor() {
    makeObservable(this, {
      pageStatus: observable,
      listed: observableRef,
      loaderStatus: observable,
      loadMoreStatus: observable,
      loaderErrorMsg: observable,
      detailState: observableRef,
      pendingSaveJids: observableRef,
      listResetToken: observable,
    })
  }

  /** What the server is asked for. */
  protected abstract jobsPayload(mode: string, page: number): object

  get listState(): CampusListState {
    const statuses = [this.loaderStatus, this.loadMoreStatus]
    const isLoading = this.pages.refreshing || statuses.includes('loading')
    const status = isLoading ? 'loading' : 'finished'
    return { ...this.listed, count: 20, status, loadMoreError: statuses.includes('error') }
  }

  /** Loads the first page. Answers whether it stands there now. */
  readonly refreshList = async (mode = this.listed.mode, { preserveData = false } = {}) => {
    this.begin(preserveData)
    runInAction(() => (this.listed = { ...this.listed, mode }))
    return Boolean(await this.pages.load())
  }

  readonly loadMore = this.pages.loadMore

  readonly setMode = (mode: string) => this.refreshList(mode)

  /** Shows what the list knows of a job at once, and the rest when it comes. Answers whether it stands there now. */
  readonly openDetail = async (job: CampusJob) => {
    const sequence = ++this.detailSequence
    const show = (state: Partial<CampusDetailState>) =>
      runInAction(() => (this.detailState = { ...this.detailState, ...state }))
    show({ visible: true, status: 'loading', job, errorMessage: '' })
    try {
      const ask = () => fetchCampusJobDetail(job.jid)
      const found = await askAndFollow(ask, found => (found ? [found] : []), this.followSaves)
      if (sequence !== this.detailSequence) return false
      show({ status: 'finished', job: found ?? job })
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
        const isGone = !saved && this.listed.mode === 'saved'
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
    if (this.listed.mode === 'saved') return this.refreshList('saved', { preserveData: true })
    runInAction(() => this.followSave(String(jid), saved))
  }

  /** The rows are for other wishes: they do not come back when newer ones fail to load. */
  protected forgetJobs(mode = this.listed.mode) {
    runInAction(() => {
      this.listed = { ...nothing, mode }
      this.loaderStatus = 'empty'
    })
  }

  /** Voids what is on its way. */
  protected begin(keepsRows: boolean) {
    if (this.loaderStatus !== 'loading') this.kept.settled = this.listed
    this.pages.close()
    this.pages.next = undefined
    runInAction(() => {
      this.loaderStatus = 'loading'
      if (keepsRows) return
      this.listResetToken++
      this.listed = { ...nothing, mode: this.listed.mode }
    })
  }

  /** Without any rows a failure stays, for it must not read as "no jobs". */
  protected bringBack(listed: ListedJobs) {
    const { data, page, remain } = listed
    runInAction(() => {
      this.listed = listed
      if (data.length === 0) return
      this.pages.next = remain === 1 ? page + 1 : undefined
      this.loaderStatus = 'success'
      this.loadMoreStatus = remain === 1 ? 'success' : 'empty'
    })
  }

  private async fetchPage(asked: number) {
    const { data: list, remain, ...told } = await fetchCampusJobs(this.jobsPayload(this.listed.mode, asked))
    const page = told.page ?? asked
    return [{ ...told, list, page, remain: Number(remain === 1) }, page + 1] as const
  }

  private followSave(jid: string, is_saved: boolean) {
    for (const hear of this.saveHearers) hear(jid, is_saved)
    const mark = (job: CampusJob) => (job.jid === jid ? { ...job, is_saved } : job)
    const follow = (list: ListedJobs): ListedJobs =>
      is_saved || list.mode !== 'saved'
        ? { ...list, data: list.data.map(mark) }
        : { ...list, data: list.data.filter(job => job.jid !== jid), total: Math.max(0, list.total - 1) }
    this.kept = mapValues(this.kept, follow)
    this.listed = follow(this.listed)
    const { job } = this.detailState
    if (job) this.detailState = { ...this.detailState, job: mark(job) }
  }
}
