import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import { hearAll } from '@/core/events/broadcastOf'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { StorePages } from '@/core/list/StorePages'
import { addPhoneStates } from '@/page/recruit/contact/addPhoneStates'
import { hearReloads } from '@/page/recruit/hearReloads'
import { fetchPositions, type RecruiterPosition } from '@/page/recruit/position/recruiterPositions'
import { TAB, type TabKey } from '@/page/recruit/talent/applicantTabs'
import { followTalents, isApplication } from '@/page/recruit/talent/followTalents'
import { resumeHandled } from '@/page/recruit/talent/resumeHandled'
import { statusAfter } from '@/page/recruit/talent/resumeStatus'
import { type TalentItem, talentKey } from '@/page/recruit/talent/TalentItem'
import { fetchApplicants, fetchTab } from '@/page/recruit/workbench/workbenchLists'

const size = 20

interface TalentPage {
  list: readonly TalentItem[]
  remain: number
  total: number
  unprocessed?: number
}

/** The talents of a position, or of all: who has applied, who is recommended, who can be written to. */
export class WorkbenchStore {
  /** Nothing while the recruiter has no position. */
  selectTab: TabKey | '' = ''
  selectPosition?: RecruiterPosition = undefined
  positionList: readonly RecruiterPosition[] = []
  positionTotal = 0
  dataList: readonly TalentItem[] = []
  /** Of the whole tab. */
  total = 0
  applyResumeTotal = 0
  loaderStatus: LoadStatus = 'loading'
  loadMoreStatus: LoadStatus = 'success'
  loaderErrorMsg = ''
  readonly pages = new StorePages<TalentPage>(this, {
    ask: (cursor: number) => this.ask(cursor),
    take: ({ list, total = 0, unprocessed }, isFirst) => {
      this.dataList = isFirst ? list : [...this.dataList, ...list]
      this.total = total
      if (unprocessed !== undefined) this.applyResumeTotal = unprocessed
      addPhoneStates(list)
      return undefined
    },
    keyOf: talentKey,
    follow: followTalents,
  })
  private needsPositions = true

  constructor() {
    makeObservable(this, {
      selectTab: observable,
      selectPosition: observableRef,
      positionList: observableRef,
      positionTotal: observable,
      dataList: observableRef,
      total: observable,
      applyResumeTotal: observable,
      loaderStatus: observable,
      loadMoreStatus: observable,
      loaderErrorMsg: observable,
    })
  }

  /** Answers how to end what it began. */
  readonly open = () => {
    this.pages.load()
    return hearAll(
      followTalents(change => change(this.dataList)),
      resumeHandled.hear(message => {
        if (this.selectTab !== TAB.APPLY || statusAfter(message.ptype) === undefined) return
        const handled = this.dataList.find(talent => isApplication(talent, message))
        if (handled) this.deleteCard(handled)
      }),
      hearReloads(({ positions, isNewTeam }) => {
        if (!positions) return
        if (isNewTeam) this.selectPosition = undefined
        this.refresh()
      }),
      this.pages.close,
    )
  }

  /** Positions and people anew; tab and position stay. */
  readonly refresh = () => {
    this.needsPositions = true
    return this.pages.refresh()
  }

  readonly selectTabClick = (tab: TabKey) => this.choose(() => (this.selectTab = tab))
  readonly selectPositionClick = (position?: RecruiterPosition) => this.choose(() => (this.selectPosition = position))

  private choose(change: () => void) {
    runInAction(() => {
      change()
      this.dataList = []
      this.total = 0
    })
    return this.pages.startOver()
  }

  /** The server's later pages have moved up by those who have left: the next one begins where the rows end. */
  private deleteCard(talent: TalentItem) {
    runInAction(() => {
      this.dataList = this.dataList.filter(other => other !== talent)
      this.total = Math.max(0, this.total - 1)
      this.applyResumeTotal = Math.max(0, this.applyResumeTotal - 1)
    })
    if (this.pages.next === undefined) return
    this.pages.next = Math.floor(this.dataList.length / size)
    if (this.dataList.length === 0) this.pages.loadMore()
  }

  private async ask(page: number): Promise<readonly [TalentPage, number]> {
    if (this.needsPositions) await this.loadPositions()
    const { selectTab, selectPosition } = this
    if (!selectTab) return [{ list: [], remain: 0, total: 0, unprocessed: 0 }, 1]
    const query = { page, size, project_id: selectPosition?.id ?? 0 }
    const { list = [], total = 0, unprocessed } = await fetchTab(selectTab, query)
    return [{ list, remain: total - (page + 1) * size, total, unprocessed }, page + 1]
  }

  private async loadPositions() {
    const { project_list, total } = await fetchPositions()
    const isFirst = this.selectTab === ''
    // Whoever waits for an answer comes first, whichever position they want.
    const waiting =
      total > 0 && isFirst ? await fetchApplicants({ page: 0, size, project_id: 0, job_application_type: 1 }) : {}
    runInAction(() => {
      this.needsPositions = false
      this.positionList = project_list
      this.positionTotal = total
      if (total === 0) this.selectTab = ''
      else if (isFirst) this.selectTab = waiting.total ? TAB.APPLY : TAB.RECOMMEND
    })
  }
}
