import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import { hearAll } from '@/core/events/broadcastOf'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { StorePages } from '@/core/list/StorePages'
import { readAs, record } from '@/core/record/record'
import { number } from '@/core/record/values'
import { hearReloads } from '@/page/recruit/hearReloads'
import type { RecruiterPosition } from '@/page/recruit/position/recruiterPositions'
import { MARK_NOT_FIT, PASS_PRIMARY_FILTER } from '@/page/recruit/recruiterConstants'
import { ApplicantPages } from '@/page/recruit/resume/decisionsOnWay'
import { getApplyListData } from '@/page/recruit/resume/positionLists'
import { followTalents, isApplication } from '@/page/recruit/talent/followTalents'
import { type HandledResume, resumeHandled } from '@/page/recruit/talent/resumeHandled'
import { statusAfter } from '@/page/recruit/talent/resumeStatus'
import { type TalentItem, talentKey } from '@/page/recruit/talent/TalentItem'
import { workbenchGet } from '@/page/recruit/talent/workbenchGet'

const size = 20
/** The next page is asked for when so few follow. */
const margin = 3

interface ResumePage {
  list: readonly TalentItem[]
  total: number
  remain: number
}

const versionOf = readAs(record({ data: record({ version: number }) }))

/** The résumés that wait for an answer, of a position or of all. They are gone through one by one. */
export class ResumeSlideStore {
  /** Whether the recruiter has a team workbench: who has passed then stays in this list. */
  isV4?: boolean = undefined
  selectPosition?: RecruiterPosition = undefined
  dataList: readonly TalentItem[] = []
  /** Those that the server still lists. */
  waiting = 0
  /** The place of the one on screen. */
  current = 0
  /** Somebody was decided on since the page was opened. */
  hasHandled = false
  loaderStatus: LoadStatus = 'loading'
  loadMoreStatus: LoadStatus = 'success'
  loaderErrorMsg = ''
  readonly pages = new StorePages<ResumePage>(this, {
    ask: (cursor: number) => this.ask(cursor),
    take: ({ list, total }, isFirst) => {
      this.dataList = isFirst ? list : [...this.dataList, ...list]
      this.waiting = total
      if (isFirst) {
        this.current = 0
        this.gone.clear()
      }
      return undefined
    },
    keyOf: talentKey,
    follow: followTalents,
  })
  private readonly applicantPages = new ApplicantPages(size)
  /** They are still shown, but the server has moved them to another list. */
  private readonly gone = observable.set<string>()

  constructor() {
    makeObservable(this, {
      isV4: observable,
      selectPosition: observableRef,
      dataList: observableRef,
      waiting: observable,
      current: observable,
      hasHandled: observable,
      loaderStatus: observable,
      loadMoreStatus: observable,
      loaderErrorMsg: observable,
    })
  }

  /** Answers how to end what it began. */
  readonly open = () => {
    this.pages.load()
    return hearAll(
      resumeHandled.hear(this.take),
      followTalents(change => change(this.dataList)),
      hearReloads(({ isNewTeam }) => {
        if (isNewTeam) this.choose(undefined)
      }),
      this.pages.close,
    )
  }

  get total() {
    return this.waiting + this.dataList.filter(this.isGone).length
  }

  /** Every résumé has an answer, and none follows. */
  get isDone() {
    return this.loadMoreStatus === 'empty' && this.dataList.every(this.isGone)
  }

  readonly choose = (position?: RecruiterPosition) => {
    runInAction(() => {
      this.selectPosition = position
      this.dataList = []
      this.waiting = 0
      this.current = 0
    })
    return this.pages.startOver()
  }

  readonly goTo = (index: number) => {
    runInAction(() => (this.current = index))
    this.loadNear()
  }

  private readonly isGone = (talent: TalentItem) => this.gone.has(talentKey(talent))

  private readonly take = (message: HandledResume) => {
    const talent = this.dataList.find(other => isApplication(other, message))
    if (!talent || statusAfter(message.ptype) === undefined) return
    const action = Number(message.ptype)
    const leaves = action === MARK_NOT_FIT || (action === PASS_PRIMARY_FILTER && !this.isV4)
    const isFirst = !this.isGone(talent)
    runInAction(() => {
      this.hasHandled = true
      this.gone.add(talentKey(talent))
      if (isFirst) this.waiting = Math.max(0, this.waiting - 1)
      if (leaves) this.dataList = this.dataList.filter(other => other !== talent)
      this.current = Math.max(0, Math.min(this.current, this.dataList.length - 1))
    })
    // The server's later pages have moved up.
    if (isFirst && this.pages.next !== undefined) this.pages.next = Math.max(0, this.pages.next - 1)
    this.loadNear()
  }

  private loadNear() {
    const isNear = this.dataList.length - this.current <= margin
    if (isNear && this.loadMoreStatus === 'success') this.pages.loadMore()
  }

  /** A cursor is the number of the server's rows before the page. */
  private async ask(cursor: number): Promise<readonly [ResumePage, number]> {
    const isV4 = this.isV4 ?? (await this.findVersion())
    const id = this.selectPosition?.id
    return this.applicantPages.ask(
      () => Math.min(cursor, this.pages.next ?? cursor),
      page => getApplyListData(isV4, { id, page, size }),
    )
  }

  private async findVersion() {
    const reply = await workbenchGet('sdk/jobs/workbench/version_check', { client: 'app', no_cache: 1 })
    const isV4 = versionOf(reply).data?.version === 4
    runInAction(() => (this.isV4 = isV4))
    return isV4
  }
}
