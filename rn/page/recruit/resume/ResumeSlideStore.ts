import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import { hearAll } from '@/core/events/broadcastOf'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { StorePages } from '@/core/list/StorePages'
import { hearReloads } from '@/page/recruit/hearReloads'
import type { RecruiterPosition } from '@/page/recruit/position/recruiterPositions'
import { MARK_NOT_FIT, PASS_PRIMARY_FILTER } from '@/page/recruit/recruiterConstants'
import { decisionsOnWay } from '@/page/recruit/resume/decisionsOnWay'
import { getApplyListData } from '@/page/recruit/resume/positionLists'
import { fetchWorkbenchVersion } from '@/page/recruit/talent/fetchWorkbenchVersion'
import { followTalents, isApplication } from '@/page/recruit/talent/followTalents'
import { type HandledResume, resumeHandled } from '@/page/recruit/talent/resumeHandled'
import { statusAfter } from '@/page/recruit/talent/resumeStatus'
import { ShrinkingPages } from '@/page/recruit/talent/ShrinkingPages'
import { type TalentItem, talentKey } from '@/page/recruit/talent/TalentItem'

export const size = 20
/** The next page is asked for when so few follow. */
const margin = 3

interface ResumePage {
  list: readonly TalentItem[]
  total: number
  remain: number
}

/** The résumés that wait for an answer, of a position or of all. They are gone through one by one. */
export class ResumeSlideStore {
  /** Whether the recruiter has a team workbench: who has passed then stays in this list. */
  isV4?: boolean = undefined
  selectPosition?: RecruiterPosition = undefined
  dataList: readonly TalentItem[] = []
  /** Those that the server still lists. */
  waiting = 0
  /** Where the recruiter is. Who was there may have left. */
  private place = 0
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
        this.place = 0
        this.gone.clear()
      }
      return undefined
    },
    keyOf: talentKey,
    follow: followTalents,
  })
  private readonly serverPages = new ShrinkingPages(size, decisionsOnWay)
  /** They are still shown, but the server has moved them to another list. */
  private readonly gone = observable.set<string>()

  constructor() {
    makeObservable<this, 'place'>(this, {
      place: observable,
      isV4: observable,
      selectPosition: observableRef,
      dataList: observableRef,
      waiting: observable,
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
        if (!isNewTeam) return
        runInAction(() => (this.isV4 = undefined))
        this.choose()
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

  /** After the last one follows another page, or the end. Who skipped somebody finds neither. */
  get hasEnd() {
    return this.loadMoreStatus !== 'empty' || this.isDone
  }

  /** The place of the one on screen. */
  get current() {
    return Math.max(0, Math.min(this.place, this.dataList.length - (this.hasEnd ? 0 : 1)))
  }

  readonly choose = (position?: RecruiterPosition) => {
    runInAction(() => {
      this.selectPosition = position
      this.dataList = []
      this.waiting = 0
      this.place = 0
    })
    return this.pages.startOver()
  }

  readonly goTo = (index: number) => {
    runInAction(() => (this.place = index))
    this.loadNear()
  }

  private readonly isGone = (talent: TalentItem) => this.gone.has(talentKey(talent))

  private readonly take = (message: HandledResume) => {
    const talent = this.dataList.find(other => isApplication(other, message))
    if (statusAfter(message.ptype) === undefined) return
    if (!talent) return this.serverPages.leave(0)
    const action = Number(message.ptype)
    const leaves = action === MARK_NOT_FIT || (action === PASS_PRIMARY_FILTER && !this.isV4)
    const isFirst = !this.isGone(talent)
    runInAction(() => {
      this.hasHandled = true
      this.gone.add(talentKey(talent))
      if (isFirst) this.waiting = Math.max(0, this.waiting - 1)
      if (leaves) this.dataList = this.dataList.filter(other => other !== talent)
      // Who waits behind the last one is there when others come.
      this.place = this.current
    })
    if (isFirst) this.serverPages.leave(1)
    this.loadNear()
  }

  private loadNear() {
    const isNear = this.dataList.length - this.current <= margin
    if (isNear && this.loadMoreStatus === 'success') this.pages.loadMore()
  }

  private async ask(cursor: number) {
    const isV4 = this.isV4 ?? (await this.findVersion())
    const id = this.selectPosition?.id
    return this.serverPages.askCounted(cursor, page => getApplyListData(isV4, { id, page, size }))
  }

  private async findVersion() {
    const isV4 = (await fetchWorkbenchVersion()) === 4
    runInAction(() => (this.isV4 = isV4))
    return isV4
  }
}
