import { makeObservable, observable, runInAction } from 'mobx'
import { plainReq } from '@/core/config/routeFields'
import { toast } from '@/core/message/toast'
import type { PageContextValue } from '@/core/page/PageContext'
import { addQueryStr } from '@/core/util/urls'
import { AdTrackEvent } from '@/page/ad/handleAdPing'
import type { RewardReply } from '@/page/ad/video/askReward'
import { IncentiveVideoStore } from '@/page/ad/video/IncentiveVideoStore'
import { incentiveVideoEnd } from '@/page/ad/video/videoBroadcasts'

/** The slot of members' rewards. */
const memberSlot = 77
const failureText = '网络异常, 请重试'

/** What a reward is asked for: the video alone, a download after it, or both. */
const rewardTypes = { video: 1, download: 2, both: 3 }

/** The same for members: who leaves early is asked first, and the advertised app adds to the reward. */
export class MemberVideoStore extends IncentiveVideoStore {
  isShowGuideCard = false
  showModal = false
  override readonly pausesDownload = true

  private showGuideCard = true
  private addedReward = false
  private rewardType = rewardTypes.video
  /** What came of the request for the reward, once it was answered. */
  private curGetReard?: string
  /** What was tapped when the ad's page opened. */
  private handleClickType = ''

  constructor(page: PageContextValue) {
    super(page)
    makeObservable(this, { isShowGuideCard: observable, showModal: observable })
  }

  override get control() {
    return 'close' as const
  }

  protected override get pageName() {
    return 'member_incentive_video'
  }

  protected override get slot() {
    return { ...super.slot, z: plainReq(this.page.req).z || memberSlot }
  }

  override onProgress(currentTime: number) {
    const { guide_start_time } = this.pageData.video ?? {}
    if (guide_start_time && currentTime >= guide_start_time && this.showGuideCard) {
      this.showGuideCard = false
      this.change({ isShowGuideCard: true })
    }
    super.onProgress(currentTime)
  }

  override handleHeadRight() {
    if (this.isBroken || this.isDone) {
      this.handleClosePage()
      return
    }
    if (this.showModal) return
    this.pings.handlePing(AdTrackEvent.skip)
    this.pause()
    this.change({ showModal: true })
  }

  override handleBack() {
    if (this.showModal) this.handleStay()
    else this.handleHeadRight()
  }

  /** The member has seen enough, and there is no reward left to wait for. */
  private get isDone() {
    const { skip_min_time, reward_url } = this.pageData.video ?? {}
    // An ad that does not say what is enough has the member asked each time.
    if (skip_min_time === undefined) return false
    return (this.isEnded || this.currentTime > skip_min_time) && (this.curGetReard !== undefined || !reward_url)
  }

  /** The member watches on. */
  handleStay() {
    this.change({ showModal: false })
    this.play()
  }

  override handleVideoClick(type = 'page') {
    super.handleVideoClick(type)
    this.handleClickType = type
  }

  /** The first press after the guide card came adds to the reward. */
  override handleAddReward() {
    if (!this.isShowGuideCard || this.addedReward) return
    this.addedReward = true
    this.rewardType = this.checkReward ? rewardTypes.both : rewardTypes.download
    if (!this.checkReward) this.fetchReward()
  }

  protected override comeBack() {
    if (this.handleClickType !== 'page') this.change({ isShowGuideCard: false })
    if (!this.showModal) this.play()
  }

  protected override rewardAddress(reward_url: string) {
    return addQueryStr(reward_url, `z=${memberSlot}&reward_type=${this.rewardType}`)
  }

  protected override takeReward({ msg = '', reward_status }: RewardReply) {
    this.set({ rewardText: msg })
    incentiveVideoEnd.send({ text: msg, status: reward_status || true })
    this.curGetReard = msg
  }

  protected override missReward() {
    this.curGetReard = failureText
    if (!this.isClosed) toast(failureText)
  }

  private change(changes: Partial<Pick<MemberVideoStore, 'isShowGuideCard' | 'showModal'>>) {
    runInAction(() => Object.assign(this, changes))
  }
}
