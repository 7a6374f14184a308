import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import type { CircleFeedsParams } from '@/page/content/circle/api/companyCircleApi'
import type { ExposureOffer } from '@/page/content/circle/api/internApi'
import { checkEducation, checkOffer } from '@/page/content/circle/combined/exposureChecks'
import { setBigCompanyExposureH5Session } from '@/page/content/circle/combined/exposureVisit'
import { CompanyCircleListStore } from '@/page/content/circle/company/CompanyCircleListStore'
import type { PublishedFromPage } from '@/page/content/publish/queue/publishedFromPage'
import type { ComboCircleInfo, CompanyCircleFeedsReply } from '@/page/record/circle/CompanyCircleFeedsReply'
import type { FeedItem } from '@/page/record/feed/FeedItem'

type Id = number | string
type OnPublished = Parameters<CompanyCircleListStore['insertPublishedGossip']>[2]

/** The posts of a circle that joins several companies. In that of the interns, also what leads them to big companies. */
export class CombinationMainListStore extends CompanyCircleListStore {
  comboCircleInfo?: ComboCircleInfo = undefined
  comboCircleTopInfo?: CompanyCircleFeedsReply['combo_circle_top_info'] = undefined
  comboCircleInfoModalVisible = false

  showBigCompanyExposureModal = false
  bigCompanyExposureConfirmText = ''
  bigCompanyExposurePopupText = ''
  /** The post that the offer is about. */
  bigCompanyExposurePostId: Id = ''
  bigCompanyExposureSchoolType = false
  bigCompanyExposurePopupCount = 0
  showBigCompanyExposureEduCertifiedModal = false
  showBigCompanyExposureGuideOverlay = false
  isEduCertifiedForBigCompanyExposure = false
  hasFilledSchoolForBigCompanyExposure = false

  constructor() {
    super()
    makeObservable(this, {
      comboCircleInfo: observableRef,
      comboCircleTopInfo: observableRef,
      comboCircleInfoModalVisible: observable,
      showBigCompanyExposureModal: observable,
      bigCompanyExposureConfirmText: observable,
      bigCompanyExposurePopupText: observable,
      bigCompanyExposurePostId: observable,
      bigCompanyExposureSchoolType: observable,
      bigCompanyExposurePopupCount: observable,
      showBigCompanyExposureEduCertifiedModal: observable,
      showBigCompanyExposureGuideOverlay: observable,
      isEduCertifiedForBigCompanyExposure: observable,
      hasFilledSchoolForBigCompanyExposure: observable,
    })
  }

  /** The circle whose posts these are. */
  get combo_circle_id(): Id {
    return this.webcid
  }

  set combo_circle_id(id: Id) {
    runInAction(() => (this.webcid = String(id)))
  }

  get comboCircleType() {
    return this.comboCircleInfo?.type ?? ''
  }

  protected override circleOf({ combo_circle_id, webcid }: CircleFeedsParams) {
    return String(combo_circle_id || webcid || '')
  }

  /** The server has the last word on it. */
  protected override get knowsCircle() {
    return super.knowsCircle && this.comboCircleInfo !== undefined
  }

  protected override async ask(params: CircleFeedsParams) {
    const reply = await super.ask({ ...params, isCombinationCircle: 1 })
    // A first page that does not say whose it is was not meant for this list.
    if (!params.page && !reply.combo_circle_info) throw {}
    return reply
  }

  /** Some cards stand only in the circle of the interns, or only in the others. */
  protected override draws(item: FeedItem) {
    const { card_type } = item as { card_type?: unknown }
    const isIntern = this.comboCircleType === 'intern'
    if (card_type === 'ai_publish_card') return !isIntern
    if (card_type === 'top_banner_carousel') return isIntern
    return card_type === 'combination_banner' || super.draws(item)
  }

  /** What a circle asks of the member before they may read is asked in no other. */
  override clear() {
    super.clear()
    runInAction(() => Object.assign(this, { comboCircleInfo: undefined, comboCircleTopInfo: undefined }))
  }

  protected override takeFirstPage(reply: CompanyCircleFeedsReply) {
    const { combo_circle_info: info, combo_circle_top_info } = reply
    this.comboCircleInfo = info
    this.comboCircleTopInfo = combo_circle_top_info
    this.webcid = String(info?.combo_circle_id ?? this.webcid)
    super.takeFirstPage(reply)
  }

  /** Loads the first page anew. The post with which the member has entered the circle stands in it at once. */
  readonly refreshList = (params: CircleFeedsParams, guide?: { gossip: FeedItem }) =>
    this.reloadList(params, guide?.gossip)

  readonly insertGuideGossip = (gossip: FeedItem) => this.insertGossip(gossip)

  /** A post that the member has written from this page. Other lists take news of the host's queue under this name. */
  override readonly setPublishData = (event: PublishedFromPage, react_id?: unknown, callback?: OnPublished) =>
    this.insertPublishedGossip(event, String(react_id), callback)

  /** With its first post an empty circle is a list, and there are no further pages. */
  protected override insertGossip(gossip: FeedItem) {
    super.insertGossip(gossip)
    if (this.loaderStatus === 'empty')
      runInAction(() => Object.assign(this, { loaderStatus: 'success', loadMoreStatus: 'empty' }))
  }

  readonly checkBigCompanyExposureEduCertifiedModal = (isAllowed: boolean, uid?: Id) =>
    checkEducation(this, isAllowed, uid)

  readonly checkBigCompanyExposureModal = (isAllowed: boolean, uid?: Id, source?: string, postId?: Id) =>
    checkOffer(this, isAllowed, uid, source, postId)

  readonly syncBigCompanyExposureEduState = ({ is_edu_certified, has_school }: ExposureOffer) =>
    runInAction(() => {
      this.isEduCertifiedForBigCompanyExposure = Boolean(is_edu_certified)
      this.hasFilledSchoolForBigCompanyExposure = Boolean(has_school)
    })

  readonly startBigCompanyExposureH5Session = setBigCompanyExposureH5Session

  /** For records. */
  readonly getBigCompanyExposureUserStatus = () => {
    if (!this.hasFilledSchoolForBigCompanyExposure) return '未填写学校'
    return this.isEduCertifiedForBigCompanyExposure ? '已认证' : '未认证'
  }

  private readonly setter =
    <Name extends keyof this>(name: Name) =>
    (value: this[Name]) =>
      runInAction(() => {
        this[name] = value
      })

  readonly setComboCircleInfoModalVisible = this.setter('comboCircleInfoModalVisible')
  readonly setShowBigCompanyExposureModal = this.setter('showBigCompanyExposureModal')
  readonly setShowBigCompanyExposureEduCertifiedModal = this.setter('showBigCompanyExposureEduCertifiedModal')
  readonly setShowBigCompanyExposureGuideOverlay = this.setter('showBigCompanyExposureGuideOverlay')
  readonly setBigCompanyExposureSchoolType = this.setter('bigCompanyExposureSchoolType')
  readonly setBigCompanyExposurePopupCount = this.setter('bigCompanyExposurePopupCount')
  readonly setBigCompanyExposurePostId = this.setter('bigCompanyExposurePostId')
  readonly setBigCompanyExposureConfirmText = this.setter('bigCompanyExposureConfirmText')
  readonly setBigCompanyExposurePopupText = this.setter('bigCompanyExposurePopupText')
}
