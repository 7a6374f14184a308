import { action, computed, makeObservable, observable, observableRef, runInAction } from 'mobx'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { currentPage } from '@/core/page/currentPage'
import { err_to_msg, type RequestError } from '@/core/request/RequestError'
import { getCacheData, setCacheData } from '@/core/storage/hostStorage'
import { ScoringSubjectListStore } from '@/page/content/anonymous/scoring/ScoringSubjectListStore'
import {
  type CircleFeedsParams,
  getCompanyAndCombinationCompany,
  getFeedsApi,
} from '@/page/content/circle/api/companyCircleApi'
import { CombinationMainListStore } from '@/page/content/circle/combined/CombinationMainListStore'
import { CirclePromptState } from '@/page/content/circle/company/CirclePromptState'
import { CompanyCircleListStore } from '@/page/content/circle/company/CompanyCircleListStore'
import { circleDataOf } from '@/page/content/circle/company/circleData'
import { iconOf } from '@/page/content/circle/company/publishIcon'
import { AIPostConfigCache } from '@/page/content/circle/publish/AIPostConfigCache'
import { CircleTopicListStore } from '@/page/content/circle/topic/CircleTopicListStore'
import { OpenWishCardStore } from '@/page/content/circle/wish/OpenWishCardStore'
import { TabLabel } from '@/page/content/feed/list/tabs/TabLabel'
import type { PublishedFromPage } from '@/page/content/publish/queue/publishedFromPage'
import { type CircleEntrance, internCircle } from '@/page/record/circle/CircleEntrance'
import type { CompanyCircleFeedsReply } from '@/page/record/circle/CompanyCircleFeedsReply'

type Id = number | string

const usualSort = 'gossips'
const sortKey = () => `company_circle_sort_${currentPage.auth_info.u ?? ''}`

/** Tells which replies say what a circle is. */
export const checkVerify = (reply: CompanyCircleFeedsReply) =>
  reply.circle_judge !== undefined || reply.circle_status !== undefined || reply.tab_config !== undefined

/** What a circle asks of the list behind a tab. */
export interface CircleTabListStore {
  /** The first page is asked for together with the circle. */
  awaitFirstPage?: () => void
  /** Takes the first page that came with the circle. */
  seed?: (reply: CompanyCircleFeedsReply, circle: string) => void
  /** Loads the first page. */
  getList?: (params: CircleFeedsParams) => Promise<unknown>
  /** Another circle is shown. */
  clear?: () => void
  /** Follows what other pages do to its rows. Answers how to stop. */
  listen?: () => () => void
  /** The member has written a post, perhaps from this page. */
  insertPublishedGossip?: (post: PublishedFromPage, react_id: string) => void
}

/** Every tab of the kinds that a sort concerns. */
const sorted = ['formerListStore', 'mainListStore', 'referralListStore', 'stockListStore'] as const

/** A circle of colleagues, or one that joins several companies: what it is, its tabs, and the list behind each. */
export class CompanyCircleRootStore extends CirclePromptState {
  formerListStore!: CompanyCircleListStore
  mainListStore!: CompanyCircleListStore
  topicListStore!: CircleTopicListStore
  adDerivativesStore!: CompanyCircleListStore
  adGamesListStore!: CompanyCircleListStore
  referralListStore!: CompanyCircleListStore
  stockListStore!: CompanyCircleListStore
  scoringSubjectListStore!: ScoringSubjectListStore
  combinationMainListStore!: CombinationMainListStore
  virovezaListStore!: CompanyCircleListStore
  storeMap: Record<number, CircleTabListStore> = {}
  readonly wishCardStore = new OpenWishCardStore()

  activeSort = usualSort
  companys: readonly CircleEntrance[] = []
  pageStatus: LoadStatus = 'loading'
  pageErrorCode = 0
  pageErrorMsg = ''
  refreshing = false
  /** The circle to which the member is going. */
  circleSwitching = ''
  resetList = false
  /** Lists out of sight may go: they hold another order. */
  destroyList = false
  hitNewUserRule = false
  /** Of several loads the latest counts. */
  private latestLoad?: object

  constructor() {
    super()
    this.initAllStore()
    makeObservable(this, {
      storeMap: observableRef,
      activeSort: observable,
      companys: observableRef,
      pageStatus: observable,
      pageErrorCode: observable,
      pageErrorMsg: observable,
      refreshing: observable,
      circleSwitching: observable,
      resetList: observable,
      destroyList: observable,
      hitNewUserRule: observable,
      isSingleCircle: computed,
      hideNormalContent: computed,
      setObservableCircleData: action,
      setObservableGossipList: action,
    })
  }

  readonly initAllStore = () => {
    this.formerListStore = new CompanyCircleListStore()
    this.mainListStore = new CompanyCircleListStore()
    this.topicListStore = new CircleTopicListStore()
    this.adDerivativesStore = new CompanyCircleListStore()
    this.adGamesListStore = new CompanyCircleListStore()
    this.referralListStore = new CompanyCircleListStore()
    this.stockListStore = new CompanyCircleListStore()
    this.scoringSubjectListStore = new ScoringSubjectListStore()
    this.combinationMainListStore = new CombinationMainListStore()
    this.virovezaListStore = new CompanyCircleListStore()
    this.storeMap = this.generateStoreMap()
  }

  readonly generateStoreMap = (): Record<number, CircleTabListStore> => ({
    [TabLabel.CurrentCompanyLabel]: this.mainListStore,
    [TabLabel.TopicLabel]: this.topicListStore,
    [TabLabel.FormerCompanyLabel]: this.formerListStore,
    [TabLabel.InternalReferralLabel]: this.referralListStore,
    [TabLabel.StockLabel]: this.stockListStore,
    [TabLabel.AdDerivativesLabel]: this.adDerivativesStore,
    [TabLabel.AdGamesLabel]: this.adGamesListStore,
    [TabLabel.ScoringSubjectLabel]: this.scoringSubjectListStore,
    [TabLabel.CombinationCompanyLabel]: this.combinationMainListStore,
    [TabLabel.VirovezaLabel]: this.virovezaListStore,
  })

  get activeStore() {
    return this.activeLabel === undefined ? undefined : this.storeMap[this.activeLabel]
  }

  get isSingleCircle() {
    return this.companys.length <= 1
  }

  /** There is nothing to read for the member: they are not in the circle, or not yet. */
  get hideNormalContent() {
    return this.pageStatus === 'success' && this.tabs.length === 0
  }

  /** The member may only read. */
  get noAuth() {
    return this.enablePublish !== undefined && !this.enablePublish
  }

  private readonly set = (fields: Partial<CompanyCircleRootStore>) => runInAction(() => Object.assign(this, fields))

  /** The circles to which the member can go. */
  readonly getCompanys = async () => {
    const { data } = await getCompanyAndCombinationCompany({ reload: 0, uid: currentPage.auth_info.u })
    this.set({ companys: data })
  }

  readonly setObservableCircleData = (reply: CompanyCircleFeedsReply) => {
    Object.assign(this, circleDataOf(reply, this.selectedWebcid))
    if (this.activeLabel === TabLabel.CurrentCompanyLabel)
      AIPostConfigCache.saveStorage(this.selectedWebcid, reply.guide_publish_icon?.configs ?? {})
    this.guidePublishIcon = iconOf(reply)
  }

  /** The first page of posts comes with the circle. */
  readonly setObservableGossipList = (reply: CompanyCircleFeedsReply) =>
    this.activeStore?.seed?.(reply, this.selectedWebcid)

  readonly getCompanyCircleSort = async () => {
    const kept = await getCacheData<{ sort?: string }>(sortKey())
    this.set({ activeSort: kept?.sort || usualSort })
  }

  readonly setCompanyCircleSort = (sort: string) => setCacheData(sortKey(), { sort })

  /** What each question for the posts of the open tab says. */
  get listParams(): CircleFeedsParams {
    const { getActiveTab: tab, isCombinationCircle, selectedWebcid } = this
    return {
      page_config: this.pageConfig,
      tab_order: this.activeSort,
      ...(tab && { tab_id: tab.id, cur_primary_level_classification_id: tab.label }),
      webcid: selectedWebcid,
      isCombinationCircle,
      combo_circle_id: isCombinationCircle ? selectedWebcid : '',
    }
  }

  readonly changeSort = async (sort: string) => {
    this.set({ activeSort: sort, destroyList: true })
    this.setCompanyCircleSort(sort)
    for (const name of sorted) this[name].clear()
    try {
      await this.activeStore?.getList?.({ ...this.listParams, page: 0 })
    } finally {
      if (this.activeSort === sort) this.set({ destroyList: false })
    }
  }

  readonly switchCircle = async (webcid: Id, isCombined: boolean | number) => {
    const circle = String(webcid)
    this.resetAllList()
    this.goToTop()
    this.wishCardStore.leaveCircle()
    this.setObservableCircleData({ selected_webcid: circle })
    this.set({ circleSwitching: circle, resetList: true, isCombinationCircle: isCombined ? 1 : 0 })
    this.markBadgeAsShown(isCombined, circle)
    await this.initList(circle, isCombined ? 1 : 0)
  }

  /** Loads a circle: what it is, and the first page of its open tab. Without a number the server chooses one. */
  readonly initList = (webcid: Id = '', isCombinationCircle = 0) => this.load({ webcid, isCombinationCircle })

  private async load(circle: CircleFeedsParams): Promise<CompanyCircleFeedsReply | undefined> {
    if (this.isClosed) return
    const { activeSort: tab_order, pageConfig: page_config } = this
    const { webcid = '' } = circle
    const load = {}
    this.latestLoad = load
    const isVoid = () => this.latestLoad !== load
    // The member sees that it is tried again.
    if (this.pageStatus === 'error' && this.tabs.length === 0) this.set({ pageStatus: 'loading' })
    for (const store of Object.values(this.storeMap)) store.awaitFirstPage?.()
    try {
      const reply = await getFeedsApi({ page: 0, tab_order, show_header: 1, page_config, ...circle })
      if (isVoid()) return
      // These posts are in the order that the member has left since.
      if (tab_order !== this.activeSort) return await this.load(circle)
      if (!checkVerify(reply)) throw { message: '数据返回错误' }
      this.take(reply, circle)
      // The member has left the circle that was asked for: the server chooses another.
      return this.needReload && webcid ? await this.load({}) : reply
    } catch (error) {
      if (isVoid()) return
      const pageErrorCode = Number((error as RequestError).err_code) || 0
      // What is shown stays as good as it was.
      const pageStatus = this.refreshing && this.tabs.length > 0 ? this.pageStatus : 'error'
      this.set({ pageErrorCode, pageErrorMsg: err_to_msg(error, '加载失败'), pageStatus })
    } finally {
      // A switch that was overtaken ends with the load that counts.
      if (!isVoid()) this.set({ circleSwitching: '', resetList: false })
    }
  }

  /** Loads the shown circle anew, with the tab that is open. What is shown stays until it is here, and when that fails. */
  readonly refreshList = async () => {
    this.set({ refreshing: true })
    try {
      const { webcid, isCombinationCircle, tab_id, cur_primary_level_classification_id } = this.listParams
      return await this.load({ webcid, isCombinationCircle, tab_id, cur_primary_level_classification_id })
    } finally {
      this.set({ refreshing: false })
    }
  }

  private take(reply: CompanyCircleFeedsReply, { tab_id }: CircleFeedsParams) {
    const open = this.getActiveTab?.id
    runInAction(() => {
      this.setObservableCircleData(reply)
      this.setObservableGossipList(reply)
      // The member may have opened another tab than the one that was asked for.
      if (tab_id !== undefined && open !== tab_id) this.changeTab(this.tabs.findIndex(({ id }) => id === open))
      Object.assign(this, { pageStatus: 'success', pageErrorCode: 0, pageErrorMsg: '' })
      this.hitNewUserRule = Boolean(reply.hit_new_user_rule)
      this.needShowFreeVerifyModal = Boolean(reply.need_show_free_verify_modal)
    })
    this.prepareWish()
  }

  /** Some circles invite the member to publish a wish. */
  private async prepareWish() {
    const { wishCardStore, selectedWebcid, getActiveTab: tab } = this
    const isIntern = selectedWebcid === internCircle
    if (!(this.isOwnCompanyShown || isIntern) || tab?.publish_type !== 2 || this.pageConfig !== 'tab_page') return
    await wishCardStore.invite(selectedWebcid)
  }

  private resetAllList() {
    for (const store of Object.values(this.storeMap)) store.clear?.()
  }

  /** The page is closed: nothing that still comes is for anybody. */
  readonly close = () => {
    this.latestLoad = undefined
    this.stopReading()
    this.wishCardStore.leaveCircle()
    this.resetAllList()
  }
}
