import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import { plainReq } from '@/core/config/routeFields'
import type { PageSwitch } from '@/core/events/pageSwitch'
import { hostView } from '@/core/host/hostView'
import { KeltoNative } from '@/core/host/KeltoNative'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import type { PageContextValue } from '@/core/page/PageContext'
import { AdTrackEvent } from '@/page/ad/handleAdPing'
import { askReward, type RewardReply } from '@/page/ad/video/askReward'
import { fetchIncentiveAd } from '@/page/ad/video/fetchIncentiveAd'
import type { IncentiveAd } from '@/page/ad/video/IncentiveAd'
import { VideoPings } from '@/page/ad/video/VideoPings'
import { closeIncentiveVideo, incentiveVideoEnd } from '@/page/ad/video/videoBroadcasts'
import type { SeekTarget } from '@/page/post/video/VideoSurface'

/** A page on which nothing has moved for so long may be left. */
const patience = 5000

/** The course of a rewarded video: what its server is told, when the member is paid, and how the page is left. */
export class IncentiveVideoStore {
  pageData: IncentiveAd = {}
  isLoading = true
  /** There is no video, or it cannot be played. */
  isBroken = false
  /** It should play, and does not move. */
  isStuck = false
  isEnded = false
  muted = false
  paused = false
  showSkip = false
  showClose = false
  // Given a value: what has none does not exist on the device, and cannot be observed.
  seek: SeekTarget | undefined = undefined
  /** What the server said when it granted the reward. */
  rewardText: string | undefined = undefined

  /** A press while the advertised app is on its way stops that. */
  readonly pausesDownload: boolean = false

  readonly pings: VideoPings

  // Not observed: most reports of the player change nothing that is drawn.
  protected currentTime = 0
  /** The reward has not been asked for yet. */
  protected checkReward = true
  private playerDuration = 0
  protected isClosed = false
  private timer?: ReturnType<typeof setTimeout>

  constructor(protected readonly page: PageContextValue) {
    this.pings = new VideoPings(page)
    makeObservable(this, {
      pageData: observableRef,
      isLoading: observable,
      isBroken: observable,
      isStuck: observable,
      isEnded: observable,
      muted: observable,
      paused: observable,
      showSkip: observable,
      showClose: observable,
      seek: observableRef,
      rewardText: observable,
    })
  }

  /** What the button in the corner does. */
  get control(): 'skip' | 'close' | undefined {
    if (this.showClose || this.isBroken) return 'close'
    if (this.showSkip) return 'skip'
    return this.isStuck ? 'close' : undefined
  }

  /** How the host names the page to others. */
  protected get pageName() {
    return 'ad_incentive_video'
  }

  protected get slot(): object {
    const { id = '' } = plainReq(this.page.req)
    return { id }
  }

  async handleFetchVideoData() {
    this.awaitMove()
    const ad = await fetchIncentiveAd(this.slot, this.page.webviewUserAgent).catch(() => undefined)
    // Nobody has seen an ad that comes after the member left.
    if (this.isClosed) return
    this.pings.ad = ad ?? {}
    this.set({ pageData: this.pings.ad, muted: ad?.video?.sound !== true })
    // Older hosts have no player.
    if (!ad?.video?.url || !hostView('KTVideoView')) this.onError()
    this.pings.handlePing(AdTrackEvent.show)
  }

  // What the player tells. All times are in seconds.

  onLoad(duration: number) {
    this.playerDuration = duration
    this.set({ isLoading: false })
    this.pings.handlePing(AdTrackEvent.videoLoaded)
  }

  onProgress(currentTime: number) {
    const { extra, video = {} } = this.pageData
    const { skip_min_time = Number.POSITIVE_INFINITY } = video
    this.currentTime = currentTime
    this.set({ isLoading: false, isStuck: false, showSkip: Boolean(extra?.skip) && currentTime > skip_min_time })
    this.awaitMove()
    if (this.duration) this.pings.tellPlayed(currentTime / this.duration)
    this.claimReward(currentTime)
  }

  onEnd() {
    this.stop()
    this.set({ isEnded: true, showClose: true })
    this.pings.handlePing(AdTrackEvent.videoEnd)
    // The player's last report may have come just before a reward that is due at the end.
    this.claimReward(this.duration)
  }

  onError() {
    this.stop()
    this.set({ isLoading: false, isBroken: true })
  }

  // What the member does.

  handleHeadRight() {
    if (this.control === 'close') this.handleClosePage()
    else if (this.control === 'skip') {
      this.pings.handlePing(AdTrackEvent.skip)
      this.set({ showClose: true, seek: { time: this.duration, tolerance: 0 } })
    }
  }

  /** The back button does the same. */
  handleBack() {
    this.handleHeadRight()
  }

  handleClosePage() {
    if (this.isClosed) return
    this.isClosed = true
    KeltoNative.close2(this.page)
    closeIncentiveVideo.send({ text: this.rewardText ?? '' })
    this.pings.handlePing(AdTrackEvent.close)
  }

  /** What was tapped is "page" for the video itself. */
  handleVideoClick(_type = 'page') {
    this.pings.clickPing()
    openSchemaThrottle(this.page, this.pageData.landing_url)
  }

  /** Before each press of the download button. */
  handleAddReward() {}

  /** The video stands still while another page is in front. */
  changePage = ({ from_page, to_page }: PageSwitch) => {
    if (to_page?.kt_page_name === this.pageName) this.comeBack()
    if (from_page?.kt_page_name === this.pageName) this.pause()
  }

  protected comeBack() {
    this.play()
  }

  protected play() {
    this.set({ paused: false })
    this.awaitMove()
  }

  protected pause() {
    this.stop()
    this.set({ paused: true })
  }

  private stop() {
    clearTimeout(this.timer)
  }

  /** The page has gone, whoever closed it. */
  leave = () => {
    this.isClosed = true
    this.stop()
  }

  // The reward.

  private claimReward(playedTime: number) {
    const { reward_time = Number.POSITIVE_INFINITY } = this.pageData.video ?? {}
    if (!this.checkReward || playedTime < reward_time) return
    this.fetchReward()
    this.checkReward = false
  }

  protected async fetchReward() {
    const { reward_url } = this.pageData.video ?? {}
    if (!reward_url) return
    try {
      const reply = await askReward(this.rewardAddress(reward_url))
      if (reply) this.takeReward(reply)
    } catch {
      this.missReward()
    }
  }

  protected rewardAddress(reward_url: string) {
    return reward_url
  }

  protected takeReward({ msg = '' }: RewardReply) {
    this.set({ rewardText: msg })
    incentiveVideoEnd.send({ text: msg })
  }

  protected missReward() {}

  private get duration() {
    return this.pageData.video?.duration || this.playerDuration
  }

  private awaitMove() {
    clearTimeout(this.timer)
    if (this.paused || this.isEnded || this.isBroken) return
    this.timer = setTimeout(() => this.set({ isStuck: true }), patience)
  }

  protected set(changes: Partial<IncentiveVideoStore>) {
    runInAction(() => Object.assign(this, changes))
  }
}
