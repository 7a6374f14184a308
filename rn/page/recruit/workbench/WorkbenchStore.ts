/*
 * Holds what the recruiter's workbench shows and keeps it in step with the server and with
 * decisions made elsewhere. StorePages drives the loading: ask renews the positions if needed and
 * fetches a page, then take writes it into the observable fields. Choosing a tab, position or
 * filter empties the list and starts over, while a refresh leaves the rows standing until new ones
 * come. A decision on an application corrects the counts and removes the row where it no longer
 * belongs. Call open first, and run the function it returns when the screen goes.
 */
import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import { hearAll } from '@/core/events/broadcastOf'
import { sendNativeBroadcast } from '@/core/events/sendNativeBroadcast'
import { besideRecord } from '@/core/list/besideRecord'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { StorePages } from '@/core/list/StorePages'
import { changeRecord } from '@/core/store/sharedRecord'
import { isSameId } from '@/core/util/isSameId'
import { uniqueId } from '@/core/util/uniqueId'
import { addPhoneStates } from '@/page/recruit/contact/addPhoneStates'
import { hearReloads } from '@/page/recruit/hearReloads'
import { fetchPositions, type RecruiterPosition } from '@/page/recruit/position/recruiterPositions'
import { RC_STATUS_ADOPT } from '@/page/recruit/recruiterConstants'
import { decisionsOnWay } from '@/page/recruit/resume/decisionsOnWay'
import { serverPaths } from '@/page/recruit/serverPaths'
import { TAB, type TabKey } from '@/page/recruit/talent/applicantTabs'
import { followTalents, isApplication } from '@/page/recruit/talent/followTalents'
import { type HandledResume, resumeHandled } from '@/page/recruit/talent/resumeHandled'
import { statusAfter } from '@/page/recruit/talent/resumeStatus'
import { ShrinkingPages } from '@/page/recruit/talent/ShrinkingPages'
import { type TalentItem, talentKey } from '@/page/recruit/talent/TalentItem'
import { workbenchGet } from '@/page/recruit/talent/workbenchGet'
import { staysInList } from '@/page/recruit/workbench/staysInList'
import { WorkbenchTips } from '@/page/recruit/workbench/WorkbenchTips'
import {
  fetchApplicants,
  fetchSuggested,
  fetchTab,
  firstFilters,
  type ListFilter,
  type TalentsFound,
} from '@/page/recruit/workbench/workbenchLists'

export const size = 20
/**
 * The op value a talent gets once opened; whoever has it is not reported again.
 */
const isRead = 3

interface TalentPage extends TalentsFound {
  remain: number
}

/** The talents of a position, or of all: who has applied, who is recommended, who can be written to. */
export class WorkbenchStore {
  /** Nothing while the recruiter has no position. */
  selectTab: TabKey | '' = ''
  selectPosition?: RecruiterPosition = undefined
  /** What is chosen within each tab. */
  searchParams = firstFilters
  positionList: readonly RecruiterPosition[] = []
  positionTotal = 0
  dataList: readonly TalentItem[] = []
  /** Of the whole list. */
  total = 0
  /** How many applicants wait for a decision. */
  applyResumeTotal = 0
  badgeData: NonNullable<TalentsFound['badge']> = {}
  process_resume_motivate = 0
  isShowImportEnter = false
  /** So many of the list were seen before. */
  last_viewed = 0
  /** What the last refresh has brought, in words. */
  refreshTip = ''
  /**
   * This class gives the two statuses and the error text only their first values. It hands itself
   * to StorePages and never sets them afterwards.
   */
  loaderStatus: LoadStatus = 'loading'
  loadMoreStatus: LoadStatus = 'success'
  loaderErrorMsg = ''
  /** Of this visit, for records. */
  readonly sid = uniqueId()
  readonly tips = new WorkbenchTips()
  readonly pages = new StorePages<TalentPage>(this, {
    ask: (cursor: number) => this.ask(cursor),
    take: (page, isFirst) => this.take(page, isFirst),
    keyOf: talentKey,
    follow: followTalents,
  })
  private readonly serverPages = new ShrinkingPages(size, decisionsOnWay)
  /**
   * Starts true, so the first ask loads the positions. It falls only after they have arrived; if
   * that request fails it stays up and the next ask tries again.
   */
  private needsPositions = true

  constructor() {
    // Fields marked observableRef are watched by reference, which is why lists and filters are
    // replaced by new ones. Pushing a row into dataList would redraw nothing.
    makeObservable(this, {
      selectTab: observable,
      selectPosition: observableRef,
      searchParams: observableRef,
      positionList: observableRef,
      positionTotal: observable,
      dataList: observableRef,
      total: observable,
      applyResumeTotal: observable,
      badgeData: observableRef,
      process_resume_motivate: observable,
      isShowImportEnter: observable,
      last_viewed: observable,
      refreshTip: observable,
      loaderStatus: observable,
      loadMoreStatus: observable,
      loaderErrorMsg: observable,
    })
  }

  /** Answers how to end what it began. */
  readonly open = () => {
    this.pages.load()
    return hearAll(
      // It needs to know how the application stood before.
      resumeHandled.hear(this.resumeDetailHandle),
      followTalents(change => change(this.dataList)),
      hearReloads(({ positions, isNewTeam }) => {
        // A new team drops the tab, position and filters as well; changed positions alone keep
        // them. A message with neither is ignored.
        if (isNewTeam) this.startAnew()
        else if (positions) this.reload()
      }),
      this.tips.open(),
      this.pages.close,
    )
  }

  /** Positions and people anew, as the recruiter has asked for it; tab, position and filters stay. */
  readonly refresh = async () => {
    sendNativeBroadcast('broadcast_to_webview', { action: 'job_right_guide_refresh' })
    const before = this.dataList
    // Emptied first, because setting the same words again would not count as a change and
    // observers would miss a second refresh.
    runInAction(() => (this.refreshTip = ''))
    await this.reload()
    // Compared by reference: take puts in a new array even if the same people come back, so an
    // unchanged reference means no first page was taken and no success is announced.
    if (this.dataList !== before) runInAction(() => (this.refreshTip = '刷新成功'))
  }

  get filter(): ListFilter {
    return this.selectTab ? this.searchParams[this.selectTab] : {}
  }

  /**
   * There is no check for the tab already chosen, so clicking it again also empties the list and
   * loads it anew.
   */
  readonly selectTabClick = (tab: TabKey) => this.choose(() => (this.selectTab = tab))
  readonly selectPositionClick = (position?: RecruiterPosition) => this.choose(() => (this.selectPosition = position))

  /** Another list within the tab, or other filters. */
  readonly fetchDataReloadData = (params: ListFilter) => {
    const { selectTab, filter } = this
    if (!selectTab) return
    // Only the given keys change: { a: 1, b: 2 } with { b: 3 } becomes { a: 1, b: 3 }, and other
    // tabs keep their filters. New objects are built so that firstFilters stays untouched for
    // startAnew.
    return this.choose(() => (this.searchParams = { ...this.searchParams, [selectTab]: { ...filter, ...params } }))
  }

  /** The recruiter opens somebody: the server learns it once. */
  readonly updateReadStatus = (talent: TalentItem) => {
    const { project_id, uid, jid, op } = talent
    if (!project_id || op === isRead) return
    // Marked before the server answers. If the request fails the mark stays, so it is not sent
    // again for this talent.
    changeRecord(talent, () => Object.assign(talent, { op: isRead }))
    workbenchGet(serverPaths.markViewed, { c_uid: uid, jid }).catch(() => {})
  }

  /** What was chosen and shown belongs to the team before. */
  private startAnew() {
    runInAction(() => {
      this.selectTab = ''
      this.selectPosition = undefined
      this.searchParams = firstFilters
      this.dataList = []
    })
    // With the tab emptied above, loading the positions again also picks the opening tab anew.
    this.needsPositions = true
    this.pages.load()
  }

  private reload() {
    this.needsPositions = true
    return this.pages.refresh()
  }

  private choose(change: () => void) {
    // One action, so observers never see the new choice together with the rows of the old one.
    runInAction(() => {
      change()
      this.dataList = []
      this.total = 0
      this.last_viewed = 0
    })
    return this.pages.startOver()
  }

  private readonly resumeDetailHandle = (message: HandledResume) => {
    const status = statusAfter(message.ptype)
    if (status === undefined) return
    const isShown = this.selectTab === TAB.APPLY
    const talent = isShown && this.dataList.find(other => isApplication(other, message))
    // The application is not among the loaded rows, so its former status is unknown and the counts
    // can't be corrected here; they are asked for instead. The list is refreshed only if its
    // filter would hold the application in its new status.
    if (!talent) {
      this.serverPages.leave(0)
      if (this.selectTab) this.getCounts()
      if (isShown && staysInList(this.filter.rtype, status)) this.pages.refresh()
      return
    }
    // Only an application still waiting lowers the counts, and a missing rstatus counts as
    // waiting. Changing an earlier decision must not subtract again. An applyCount of 5 becomes 4,
    // and 0 stays 0.
    if ((talent.rstatus ?? 0) < RC_STATUS_ADOPT) {
      const { applyCount = 0 } = this.badgeData
      runInAction(() => {
        this.applyResumeTotal = Math.max(0, this.applyResumeTotal - 1)
        this.badgeData = { ...this.badgeData, applyCount: Math.max(0, applyCount - 1) }
      })
    }
    if (!staysInList(this.filter.rtype, status)) this.deleteCard(talent, status)
  }

  private deleteCard(talent: TalentItem, status: number) {
    runInAction(() => {
      this.dataList = this.dataList.filter(other => other !== talent)
      this.total = Math.max(0, this.total - 1)
      this.last_viewed = 0
    })
    // One row fewer shifts those behind it: with pages of 20, whoever stood 21st is now 20th and
    // would be missed by simply asking for the second page. The pager is therefore told how many
    // left.
    this.serverPages.leave(1)
    this.tips.highlight(status)
    // The last loaded row is gone, but the server may have more people for this list.
    if (this.dataList.length === 0) this.pages.loadMore()
  }

  /** Where the list that is shown does not tell them. */
  private readonly getCounts = besideRecord(
    () => fetchApplicants({ ...firstFilters[TAB.APPLY], page: 0, size: 1, project_id: this.project_id }),
    found => found && this.takeCounts(found),
  )

  private takeCounts({ unprocessed, badge }: TalentsFound) {
    // A reply that doesn't mention a count leaves the old one standing, while a count of 0 is
    // taken. The badges are replaced as a whole, not merged.
    if (unprocessed !== undefined) this.applyResumeTotal = unprocessed
    if (badge) this.badgeData = badge
  }

  private get project_id() {
    // An id of 0 asks across all positions.
    return this.selectPosition?.id ?? 0
  }

  private async ask(cursor: number) {
    if (this.needsPositions) await this.loadPositions()
    // Read only after the positions have loaded, since that may change both tab and position;
    // reading earlier would ask for the wrong list.
    const { selectTab, filter, project_id } = this
    return this.serverPages.askCounted(cursor, page =>
      selectTab
        ? fetchTab(selectTab, { ...filter, page, size, project_id, sid: this.sid })
        : fetchSuggested({ page, size }),
    )
  }

  private take(page: TalentPage, isFirst: boolean) {
    const { list = [], total = 0, process_resume_motivate, last_viewed = 0, is_show_import_enter = false } = page
    this.dataList = isFirst ? list : [...this.dataList, ...list]
    this.total = total
    this.takeCounts(page)
    // Later pages only add rows and renew the totals; the seen mark, the import flag and the
    // reward belong to the first. A first page that says nothing of the reward keeps the value
    // loadPositions found.
    if (isFirst) {
      this.last_viewed = last_viewed
      this.isShowImportEnter = Boolean(is_show_import_enter)
      if (process_resume_motivate !== undefined) this.process_resume_motivate = process_resume_motivate
      if (this.selectTab === TAB.RECOMMEND) {
        this.getCounts()
        // It checks the stored date itself, so it may be called for each first page.
        this.tips.showRecomendToast(this.project_id)
      }
    }
    addPhoneStates(list, { tellsRefusal: false })
    return undefined
  }

  private async loadPositions() {
    const { project_list, total } = await fetchPositions()
    const isFirst = this.selectTab === ''
    // Whoever waits for an answer comes first, whichever position they want.
    const query = { ...firstFilters[TAB.APPLY], page: 0, size: 1, project_id: 0 }
    // Asked only when there are positions and no tab is chosen yet. A failure counts as nobody
    // waiting, so it doesn't stop the list from loading.
    const waiting = total > 0 && isFirst ? await fetchApplicants(query).catch((): TalentsFound => ({})) : {}
    runInAction(() => {
      this.needsPositions = false
      this.positionList = project_list
      this.positionTotal = total
      // Has to follow the two lines above, as newestOf reads both the list and the total.
      this.selectPosition = this.newestOf(this.selectPosition)
      if (isFirst) this.process_resume_motivate = waiting.process_resume_motivate ?? 0
      // Without positions the tab is cleared, even one chosen before. With 3 positions and 2
      // people waiting, a first load opens the applicants; with nobody waiting, the recommended. A
      // tab already chosen stays.
      if (total === 0) this.selectTab = ''
      else if (isFirst) this.selectTab = waiting.total ? TAB.APPLY : TAB.RECOMMEND
    })
  }

  /** It may have another name now, or be closed. Only the first of many positions are known here. */
  private newestOf(position?: RecruiterPosition) {
    const newest = this.positionList.find(({ id }) => isSameId(id, position?.id))
    // If 20 of 35 positions are known, a missing one may be among the other 15 and is kept. If all
    // 20 of 20 are known, it is gone, and the choice falls back to all positions.
    return newest ?? (this.positionTotal > this.positionList.length ? position : undefined)
  }
}
