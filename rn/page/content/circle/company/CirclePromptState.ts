/*
 * Holds the state behind a circle page's prompts and decides when they may appear: the guide at
 * the publish icon, the subscribe entry, the push guide window and the badge counts. Methods
 * combine state inherited from CirclePageState with answers from helpers or the host, then write
 * through `put`, so observers see finished changes. Time passes while an answer is awaited, so the
 * push guide looks again at which circle is shown, and badge reads compare a shared token before
 * storing anything. After `stopReading` no badge read starts or stores a result.
 */
import { computed, makeObservable, observable, observableRef, runInAction } from 'mobx'
import { KeltoNative } from '@/core/host/KeltoNative'
import { toast } from '@/core/message/toast'
import {
  type CircleBadge,
  clearCircleBadge,
  comboCircleBadge,
  companyCircleBadge,
  countOf,
  readCircleBadges,
} from '@/page/content/circle/circleBadges'
import { CirclePageState } from '@/page/content/circle/company/CirclePageState'
import {
  isPushGuideDue,
  isSubscribeOfferDue,
  pushGuideHidden,
  pushGuideShown,
} from '@/page/content/circle/company/circlePrompts'
import { type GuidePublishIcon, iconWithGuide, iconWithWaitingText } from '@/page/content/circle/company/publishIcon'
import { TabLabel } from '@/page/content/feed/list/tabs/TabLabel'

type Id = number | string

const pause = (time: number) => new Promise(resolve => setTimeout(resolve, time))

/** What a circle offers beside its posts, and when: words at the publish button, news by notification, red dots. */
export class CirclePromptState extends CirclePageState {
  guidePublishIcon: GuidePublishIcon = {}
  hasShownGuidePublishAnimation = false
  needShowFreeVerifyModal = false
  showSubscribeEntry = false
  showPushGuideModal = false
  hasTriggeredPushGuide = false
  circleBadgeData: readonly CircleBadge[] = []
  /**
   * An identity token, compared by reference: a badge read stores a fresh object here, and once
   * another object has taken its place the older read stops retrying and stores nothing.
   */
  private latestBadges?: object
  /** The page is closed: what it still waited for begins nothing any more. */
  protected isClosed = false

  constructor() {
    super()
    makeObservable(this, {
      guidePublishIcon: observableRef,
      hasShownGuidePublishAnimation: observable,
      needShowFreeVerifyModal: observable,
      showSubscribeEntry: observable,
      showPushGuideModal: observable,
      hasTriggeredPushGuide: observable,
      circleBadgeData: observableRef,
      isGuidePublishShow: computed,
      isCombinationGuidePublishShow: computed,
    })
  }

  /**
   * Some callers write after an await or inside a host callback, where no surrounding action
   * covers them any more. Fields passed together reach observers as one change.
   */
  private readonly put = (fields: Partial<CirclePromptState>) => runInAction(() => Object.assign(this, fields))

  get isGuidePublishShow() {
    return Boolean(this.guidePublishIcon.show_icon) && this.activeLabel === TabLabel.CurrentCompanyLabel
  }

  get isCombinationGuidePublishShow() {
    return Boolean(this.guidePublishIcon.show_icon) && this.activeLabel === TabLabel.CombinationCompanyLabel
  }

  /**
   * A plain getter rather than a computed: it is worked out at each read, and a reaction that
   * reads it still follows the observables beneath it.
   */
  get isOwnCompanyShown() {
    return Boolean(this.isCurrentCompany) && this.activeLabel === TabLabel.CurrentCompanyLabel
  }

  readonly showGuidePublishIcon = (kind?: string) =>
    this.put({ guidePublishIcon: iconWithGuide(this.guidePublishIcon, kind) })

  readonly showGuidePublishAnimation = () => {
    if (this.hasShownGuidePublishAnimation) return
    this.put({
      guidePublishIcon: iconWithWaitingText(this.guidePublishIcon),
      hasShownGuidePublishAnimation: true,
    })
  }

  readonly getSubscribeInfo = async () => {
    if (!this.isOwnCompanyShown || this.showSubscribeEntry) return
    // A failed question counts as "not due" and leaves the entry hidden, so a later call asks
    // again.
    const isDue = await isSubscribeOfferDue(this.pageConfig).catch(() => false)
    if (isDue) this.put({ showSubscribeEntry: true })
  }

  readonly subscribe = (react_id: string) => {
    if (!KeltoNative.openSubscribeDialog) return toast('请更新版本')
    KeltoNative.openSubscribeDialog(react_id, 'circle_updates', answer => {
      // The host answers with a string: anything but 'true' leaves the entry where it is.
      if (answer === 'true') this.put({ showSubscribeEntry: false })
    })
  }

  readonly setShowPushGuideModal = (showPushGuideModal: boolean) => {
    this.put({ showPushGuideModal })
    if (showPushGuideModal) pushGuideShown.send({ pageConfig: this.pageConfig })
    else pushGuideHidden.send({})
  }

  /** The first try decides for as long as the page is open. */
  readonly tryShowPushGuideModal = async () => {
    if (this.hasTriggeredPushGuide) return
    // Set before the checks and before the await, so a second call made while the first still
    // waits returns at once. A try refused by the checks below is used up as well.
    this.put({ hasTriggeredPushGuide: true })
    const isAsked = this.needShowFreeVerifyModal || this.needShowFreeAuthTipModal || this.tipDialogue
    if (!this.isOwnCompanyShown || isAsked || !this.react_id) return
    const isDue = await isPushGuideDue(this.react_id, this.selectedWebcid).catch(() => false)
    // The member may have gone to another circle since.
    if (isDue && this.isOwnCompanyShown) this.setShowPushGuideModal(true)
  }

  /** Some hosts count only a while after the page is in front: they are asked again. A newer read ends an older one. */
  readonly getCircleBadgeStatus = async (react_id: string, tries = 3, step = 5000) => {
    if (this.isClosed) return []
    const read = {}
    this.latestBadges = read
    let badges: readonly CircleBadge[] = []
    // With the defaults the host is read at once, again after 5 seconds, and a last time 10
    // seconds after that. The token is compared after each pause, so an overtaken read asks no
    // further.
    for (let attempt = 1; attempt <= tries && this.latestBadges === read; attempt++) {
      badges = await readCircleBadges(react_id)
      // A host without `getBadges` is read once, since waiting is meant for those that have it.
      // The last attempt leaves here too, without a useless pause.
      if (badges.length > 0 || !KeltoNative.getBadges || attempt === tries) break
      await pause(step * attempt)
    }
    // Badges shown before stay in place during the retries. An overtaken read still returns what
    // it found to its caller, but does not store it.
    if (this.latestBadges === read) this.put({ circleBadgeData: badges })
    return badges
  }

  readonly checkCurrentCircleBadge = (_isCombined?: boolean | number, webcid: Id = this.selectedWebcid) =>
    this.circleBadgeData.some(badge => countOf(badge, webcid) > 0)

  readonly markBadgeAsShown = async (isCombined?: boolean | number, webcid: Id = this.selectedWebcid) => {
    // Works on the badges already stored, so a read must have finished before this call; with no
    // count for the circle nothing is cleared or read again.
    if (!this.checkCurrentCircleBadge(isCombined, webcid)) return
    clearCircleBadge(isCombined ? comboCircleBadge : companyCircleBadge, webcid)
    await pause(800)
    await this.getCircleBadgeStatus(this.react_id)
  }

  protected stopReading() {
    // The flag keeps new reads from starting, and dropping the token ends one that is pausing: it
    // wakes, fails the comparison and leaves the badges alone.
    this.isClosed = true
    this.latestBadges = undefined
  }
}
