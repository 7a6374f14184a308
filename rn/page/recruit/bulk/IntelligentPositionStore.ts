/*
 * Holds the list of found positions, its filters and the choice, and publishes that choice.
 * StorePages drives the loading: it calls getJobList for a page and hands the answer to take. The
 * choice is kept twice, as selected on the listed records and as ids in jd_arr, so both have to
 * change together. open must come first, since the requests send the auth_info it stores. After a
 * publishing the list starts over with nothing chosen.
 */
import { computed, makeObservable, observable, observableRef, runInAction } from 'mobx'
import { besideRecord } from '@/core/list/besideRecord'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { StorePages } from '@/core/list/StorePages'
import { toast } from '@/core/message/toast'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import type { AuthInfo } from '@/core/page/AuthInfo'
import { isRefused } from '@/core/request/RequestError'
import { changeById, changeRecord } from '@/core/store/sharedRecord'
import { ping } from '@/core/tracking/ping'
import { type BasicData, noFilter, queryOf, treesOf } from '@/page/recruit/bulk/foundFilters'
import {
  fetchDetail,
  fetchFilterItems,
  fetchFound,
  fetchPublishedToday,
  type JdInfo,
  publishFound,
} from '@/page/recruit/bulk/foundPositionsApi'
import { positionsChanged } from '@/page/recruit/positionsChanged'
import { noAnswerText } from '@/page/recruit/publish/askToPublishAgain'

interface FoundPage {
  list?: readonly JdInfo[]
  total?: number
  member_type?: number
  remain?: number
}

/** The positions that were found for the recruiter's company, and those that are chosen to be published. */
export class IntelligentPositionStore {
  basicData: BasicData = { locals: [], majors: [], ...noFilter }
  jobList: readonly JdInfo[] = []
  /** The chosen ones, in that order. */
  jd_arr: readonly number[] = []
  keyWord = ''
  total = 0
  member_type = 0
  /**
   * Not observable, nor are keyWord and member_type: a change to one of them alone redraws no
   * observer.
   */
  todayIssueJobNum = 0
  /** What the server has said of the last publishing. */
  successWord = ''
  successModalVisible = false
  loaderStatus: LoadStatus = 'loading'
  loadMoreStatus: LoadStatus = 'success'
  loaderErrorMsg = ''
  /**
   * ask resolves to a pair, the answer and the number of the page that follows it.
   */
  readonly pages = new StorePages<FoundPage>(this, {
    ask: (page: number) => this.getJobList(page),
    take: (page, isFirst) => this.take(page, isFirst),
    keyOf: ({ id }) => id,
  })
  private auth_info: AuthInfo = { u: '' }
  private isClosed = false
  /** They could not be had: whoever loads the list anew asks for them, too. */
  private lacksFilters = false
  /** The last answer was lost. */
  mayBePublished = false

  constructor() {
    makeObservable(this, {
      basicData: observableRef,
      jobList: observableRef,
      jd_arr: observableRef,
      select_num: computed,
      allSelected: computed,
      total: observable,
      successWord: observable,
      successModalVisible: observable,
      loaderStatus: observable,
      loadMoreStatus: observable,
      loaderErrorMsg: observable,
    })
  }

  /** Answers how to end what it began. */
  readonly open = (auth_info: AuthInfo) => {
    this.auth_info = auth_info
    // Reset here because the same store can be opened again after its cleanup has run.
    this.isClosed = false
    void this.pages.load()
    void this.getLocalsData()
    return () => {
      this.isClosed = true
      this.pages.close()
    }
  }

  get select_num() {
    return this.jd_arr.length
  }

  /** Those that come with a further page are not, yet. */
  get allSelected() {
    // With 10 chosen of 10 it is true; once a page brings 10 more, 10 of 20 make it false. The
    // first condition keeps an empty list, 0 of 0, from counting as all.
    return this.select_num > 0 && this.select_num === this.jobList.length
  }

  /**
   * Puts a new object in place of the old one each time, even for empty changes. observableRef
   * needs that to notice, and publishJob relies on it to see that something was changed.
   */
  readonly setbasicData = (changes: Partial<BasicData>) =>
    runInAction(() => (this.basicData = { ...this.basicData, ...changes }))

  readonly getLocalsData = async () => {
    // Cleared before the request, so that a list loaded meanwhile does not ask for the filters a
    // second time.
    this.lacksFilters = false
    try {
      this.setbasicData(treesOf(await fetchFilterItems(this.auth_info)))
    } catch (error) {
      this.lacksFilters = true
      toast_error_handler(error)
    }
  }

  /** Other filters, or another word: whatever was chosen belongs to the list before. */
  readonly chooseList = (changes: Partial<BasicData>, keyWord = this.keyWord) => {
    // One action, so no observer sees the new filters beside the old list. It has to end before
    // startOver, as getJobList reads basicData and keyWord when it is called.
    runInAction(() => {
      this.setbasicData(changes)
      this.keyWord = keyWord
      this.jobList = []
      this.jd_arr = []
    })
    return this.pages.startOver()
  }

  readonly updateJobItemStatus = (id: number, selected: boolean) => {
    changeById(this.jobList, id, { selected })
    // Taking the id out first keeps it from standing there twice: choosing 3 again turns [3, 5]
    // into [5, 3].
    const others = this.jd_arr.filter(other => other !== id)
    runInAction(() => (this.jd_arr = selected ? [...others, id] : others))
  }

  readonly updateJobListStatus = (selected: boolean) => {
    for (const jd of this.jobList) {
      // A record that is already as wanted is left alone, so its row has no change to follow.
      // Boolean lets a missing selected count as false.
      if (Boolean(jd.selected) !== selected) changeRecord(jd, () => Object.assign(jd, { selected }))
    }
    runInAction(() => (this.jd_arr = selected ? this.jobList.map(({ id }) => id) : []))
  }

  /** What the list knows of it, at least. */
  readonly getJobDetail = async (id: number) =>
    (await fetchDetail(this.auth_info, id)).jd_info ?? this.jobList.find(jd => jd.id === id) ?? { id }

  readonly getTodayIssueJob = besideRecord(
    () => fetchPublishedToday(this.auth_info),
    today => {
      if (today) this.todayIssueJobNum = today.cnt ?? 0
    },
  )

  /** Publishes what is chosen. It rejects when that fails, and all stays chosen. */
  readonly publishJob = async () => {
    // Remembered before the wait, to tell afterwards by identity whether basicData was replaced in
    // the meantime.
    const { basicData } = this
    const { msg = '' } = await publishFound(this.auth_info, this.jd_arr).catch(error => {
      // A refusal goes on as it is. After any other failure the positions may have been published
      // all the same, so listeners are told and the error's text is replaced by noAnswerText.
      if (isRefused(error)) throw error
      this.mayBePublished = true
      positionsChanged.send({})
      throw { msg: noAnswerText }
    })
    this.mayBePublished = false
    positionsChanged.send({})
    // With the page gone, nobody would see the dialog: the message becomes a toast, and the list
    // is not loaded again.
    if (this.isClosed) return toast(msg)
    runInAction(() => {
      this.successWord = msg
      this.successModalVisible = true
    })
    if (this.member_type === 1) void this.getTodayIssueJob()
    // What was chosen meanwhile stays.
    void this.chooseList(basicData === this.basicData ? noFilter : {})
  }

  readonly hideSuccess = () => runInAction(() => (this.successModalVisible = false))

  private readonly getJobList = async (page: number): Promise<readonly [FoundPage, number]> => {
    // Page 0 is the start of a list, where filters that failed earlier are asked for again,
    // without holding up the list.
    if (page > 0) ping('intelligence_issue_loading_next_page')
    else if (this.lacksFilters) void this.getLocalsData()
    const query = { ...queryOf(this.basicData), w: this.keyWord, page }
    const { jd_infos: list, ...found } = await fetchFound(this.auth_info, query)
    return [{ list, ...found }, page + 1]
  }

  private take({ list = [], total = 0, member_type = 0 }: FoundPage, isFirst: boolean) {
    // The first page replaces the list, and further ones are appended in the order they come.
    this.jobList = isFirst ? list : [...this.jobList, ...list]
    this.total = total
    if (isFirst) this.member_type = member_type
    if (member_type === 1) void this.getTodayIssueJob()
    return undefined
  }
}
