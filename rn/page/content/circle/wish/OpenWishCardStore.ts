/*
 * Decides whether the circle on show asks the member for a wish, and holds what the window for
 * writing it needs. A circle enters through invite, which starts loading the cover and then asks
 * the server for the invitation and the member's names; the proposed text is fetched only when the
 * invitation is active. Each round of requests marks itself in latest, and answers are stored only
 * while that mark still stands. leaveCircle clears the mark together with the state of the circle.
 */
import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import { besideRecord } from '@/core/list/besideRecord'
import { isSameId } from '@/core/util/isSameId'
import { loadCardCover } from '@/page/content/circle/wish/cardCovers'
import { getOpenWishCardData, getWishCardTextApi } from '@/page/content/circle/wish/wishApi'
import { getWishIdentities, type WishIdentities } from '@/page/content/circle/wish/wishIdentities'
import type { OpenWish, WishText } from '@/page/content/circle/wish/wishRecords'
import { PublishWishGuideStore } from '@/page/content/publish/sheet/PublishWishGuideStore'
import { internCircle } from '@/page/record/circle/CircleEntrance'

/** Invites the member to publish a wish in the circle that is shown. */
export class OpenWishCardStore {
  /** The circle that invites. */
  webcid = ''
  openWishCardData?: OpenWish = undefined
  showPublishWishModal = false
  isActive = false
  wishContent?: WishText = undefined
  /**
   * Asked for without naming a circle, and so kept by leaveCircle, as is cardCover.
   */
  userInfo: WishIdentities = {}
  cardCover = ''
  isPrefetchCardCoverComplete = false
  /**
   * Has to stand above the two fields that read from it, because class fields are set in the order
   * they are written.
   */
  private readonly guide = new PublishWishGuideStore()
  /**
   * The mark of the newest round of requests. Only its identity counts, so an empty object will
   * do.
   */
  private latest?: object

  constructor() {
    makeObservable(this, {
      webcid: observable,
      openWishCardData: observableRef,
      showPublishWishModal: observable,
      isActive: observable,
      wishContent: observableRef,
      userInfo: observableRef,
      cardCover: observable,
      isPrefetchCardCoverComplete: observable,
    })
  }

  get showPublishWishGuide() {
    return this.guide.showPublishWishGuide
  }

  readonly checkShowPublishWishGuide = this.guide.checkAddWishGuide
  readonly setShowPublishWishGuide = this.guide.setShowPublishWishGuide

  readonly setShowPublishWishModal = (showPublishWishModal: boolean) => this.set({ showPublishWishModal })
  readonly setIsPrefetchCardCoverComplete = (isPrefetchCardCoverComplete: boolean) =>
    this.set({ isPrefetchCardCoverComplete })

  /**
   * When no cover is found the default puts the present one back, so cardCover never turns
   * undefined.
   */
  readonly prefetchCardCover = besideRecord(loadCardCover, (cover = this.cardCover) => (this.cardCover = cover))

  /** The circle is shown, or was loaded anew: that does not close the window in which the member writes. */
  readonly invite = async (webcid: string) => {
    // Both conditions are needed: another circle still replaces an open window, and the same
    // circle is asked again once the window is closed.
    if (this.showPublishWishModal && isSameId(this.webcid, webcid)) return
    if (!this.isPrefetchCardCoverComplete) {
      this.prefetchCardCover(webcid === internCircle)
      // Set as soon as the loading starts, not when the cover is here; later calls of invite then
      // skip it until the flag is set back.
      this.setIsPrefetchCardCoverComplete(true)
    }
    await this.initOpenWishCardData(webcid)
  }

  /** Another circle is shown, which may have no wishes. */
  readonly leaveCircle = () => {
    // No running round can match undefined, so all answers still under way are dropped.
    this.latest = undefined
    this.set({
      webcid: '',
      openWishCardData: undefined,
      showPublishWishModal: false,
      isActive: false,
      wishContent: undefined,
    })
  }

  /** What comes late for a circle that is no longer shown opens nothing. */
  readonly initOpenWishCardData = async (webcid: number | string) => {
    // The same circle keeps its old data until the new answer replaces it; only a change of circle
    // empties the fields first.
    if (!isSameId(this.webcid, webcid)) this.leaveCircle()
    const request = {}
    this.latest = request
    this.set({ webcid: String(webcid) })
    // Gives false when a newer round has begun or the circle was left, and true once the fields
    // are stored.
    const take = (fields: Partial<OpenWishCardStore>) => this.latest === request && this.set(fields)
    try {
      const [{ data }, userInfo] = await Promise.all([getOpenWishCardData(webcid), getWishIdentities()])
      const isActive = Boolean(data?.show_guide)
      // The window opens here, before the text is asked for, so a slow or failed text does not
      // hold it back. A stale round ends here and saves the further request.
      if (!take({ openWishCardData: data, showPublishWishModal: isActive, isActive })) return
      const text = isActive ? await getWishCardTextApi({ webcid }, String(webcid) === internCircle) : undefined
      // An inactive invitation stores undefined, which clears the text of an earlier one.
      take({ wishContent: text?.data })
      if (data && userInfo) take({ userInfo })
    } catch {
      // The member has not asked for it.
    }
  }

  /**
   * One action for all fields, so observers never see a half-changed store. The answer true is
   * what lets take tell storing from dropping.
   */
  private set(fields: Partial<OpenWishCardStore>) {
    runInAction(() => Object.assign(this, fields))
    return true
  }
}
