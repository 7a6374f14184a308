import { action, makeObservable, observable, observableRef, runInAction } from 'mobx'
import { ListRequests } from '@/core/list/ListRequests'
import { dismiss_progress_dialog, show_progress_dialog } from '@/core/message/progress'
import { toast } from '@/core/message/toast'
import { isSameId } from '@/core/util/isSameId'
import {
  type AlumniFissionHome,
  type FissionCompany,
  getHomeData,
  unlockCompany,
} from '@/page/content/circle/alumni/alumniFissionApi'

const blank: Required<AlumniFissionHome> = {
  is_white_school: false,
  is_cert_complete: false,
  locked_companies: [],
  unlocked_companies: [],
  unlock_count: 0,
  exp_id: '',
  is_skip_lock: false,
}

/** The popup goes before the question comes. */
const popupTime = 100

/** The companies where alumni of one school work, and which of their circles the member may enter. */
export class AlumniFissionStore {
  home = blank
  isPopupOpen = false
  isAsking = false
  /** The one that the member wants to unlock. */
  company?: FissionCompany = undefined
  private readonly requests = new ListRequests()
  private timer?: ReturnType<typeof setTimeout>

  constructor(private readonly sid?: number | string) {
    makeObservable(this, {
      home: observableRef,
      isPopupOpen: observable,
      isAsking: observable,
      company: observableRef,
      openPopup: action,
      closePopup: action,
      stopAsking: action,
      ask: action,
    })
  }

  /** Rejects when it fails, and what is shown stays. */
  readonly load = async () => {
    const { sid } = this
    if (!sid) return
    await this.requests.first(
      () => getHomeData(sid),
      home => this.show(home),
    )
  }

  readonly openPopup = () => {
    this.isPopupOpen = true
  }

  readonly closePopup = () => {
    this.isPopupOpen = false
  }

  readonly stopAsking = () => {
    this.isAsking = false
  }

  readonly isUnlocked = ({ cid }: FissionCompany) =>
    this.home.unlocked_companies.some(company => isSameId(company.cid, cid))

  /** Some members need not unlock anything. */
  readonly mayEnter = (company: FissionCompany) => Boolean(this.home.is_skip_lock) || this.isUnlocked(company)

  /** Asks whether to unlock it. */
  readonly ask = (company: FissionCompany) => {
    this.company = company
    if (!this.isPopupOpen) {
      this.isAsking = true
      return
    }
    this.isPopupOpen = false
    this.timer = setTimeout(() => runInAction(() => (this.isAsking = true)), popupTime)
  }

  /** The member has said yes. */
  readonly unlock = async () => {
    const { company, isAsking } = this
    if (!company || !isAsking) return
    this.stopAsking()
    show_progress_dialog('解锁中...')
    const isUnlocked = await unlockCompany(company.cid).catch(() => false)
    if (isUnlocked) {
      await this.load().catch(() => this.moveToOpen(company))
      this.show({ ...this.home, unlock_count: 0 })
    }
    dismiss_progress_dialog()
    toast(isUnlocked ? '解锁成功' : '解锁失败')
  }

  readonly close = () => {
    this.requests.drop()
    clearTimeout(this.timer)
  }

  private show(home: AlumniFissionHome) {
    runInAction(() => (this.home = { ...blank, ...home }))
  }

  /** It is unlocked, whatever else could be loaded. */
  private moveToOpen(company: FissionCompany) {
    const { locked_companies, unlocked_companies } = this.home
    this.show({
      ...this.home,
      locked_companies: locked_companies.filter(({ cid }) => !isSameId(cid, company.cid)),
      unlocked_companies: [...unlocked_companies, company],
    })
  }
}
