import { action, computed, makeObservable, observable, observableRef, runInAction } from 'mobx'
import { ListRequests } from '@/core/list/ListRequests'
import { getTopCardDataApi, type TopCardReply } from '@/page/content/feed/home/homeRequests'
import { checkAndInitExposureStatus } from '@/page/content/feed/home/tabbed/tasksCardShows'

export interface TopCard {
  type: string
  careerData?: TopCardReply['career_data']
  tasksData?: TopCardReply['tasks_data']
}

/** Calls that follow each other more quickly are dropped, in milliseconds. */
const pause = 1000

/** The card above a feed: what is new in the member's career, or what to do for it. */
export class TopCardStore {
  topCardData?: TopCard = undefined
  /** It is not shown meanwhile. */
  isTopCardLoading = false
  /** The member has seen the tasks often enough, for good. */
  isTasksCardExposureLimitReached = false
  _lastFetchTopCardTime = 0
  private readonly cardRequests = new ListRequests()

  constructor() {
    makeObservable(this, {
      topCardData: observableRef,
      isTopCardLoading: observable,
      showTopCard: computed,
      fetchTopCardData: action,
      forceGetCareerData: action,
    })
  }

  get showTopCard() {
    return !this.isTopCardLoading && this.topCardData !== undefined && this.topCardData.type !== 'none'
  }

  readonly fetchTopCardData = async (showLoading = true) => {
    const sinceLast = Date.now() - this._lastFetchTopCardTime
    this._lastFetchTopCardTime = Date.now()
    if (sinceLast >= pause) await this.forceGetCareerData(showLoading)
  }

  readonly getCareerData = (showLoading = false) => this.fetchTopCardData(showLoading)

  /** Loads the card however short ago that was. */
  readonly forceGetCareerData = async (showLoading = false) => {
    if (showLoading) this.isTopCardLoading = true
    const answer = await this.cardRequests.first(() => this.askCard()).catch(() => ({ card: undefined }))
    if (answer) runInAction(() => Object.assign(this, { topCardData: answer.card, isTopCardLoading: false }))
  }

  private async askCard(): Promise<{ card?: TopCard }> {
    if (!this.isTasksCardExposureLimitReached && (await checkAndInitExposureStatus()))
      this.isTasksCardExposureLimitReached = true
    const reply = await getTopCardDataApi(this.isTasksCardExposureLimitReached)
    const { result, card_type: type, career_data: careerData, tasks_data: tasksData } = reply
    return { card: result === 'ok' && type && type !== 'none' ? { type, careerData, tasksData } : undefined }
  }

  /** The card has told that it was seen often enough. It stays until it is next loaded. */
  readonly handleTasksCardExposureLimit = () => {
    this.isTasksCardExposureLimitReached = true
  }
}
