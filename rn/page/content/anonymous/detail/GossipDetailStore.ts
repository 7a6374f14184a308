import { action, computed, makeObservable, observable, observableRef, runInAction } from 'mobx'
import { type ContentConfig, getContentConfig } from '@/core/config/getContentConfig'
import { toast } from '@/core/message/toast'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { currentPage } from '@/core/page/currentPage'
import type { PageContextValue } from '@/core/page/PageContext'
import { codeOf } from '@/core/request/Reply'
import type { RequestError } from '@/core/request/RequestError'
import { changeRecord } from '@/core/store/sharedRecord'
import { isSameId } from '@/core/util/isSameId'
import { askForPost } from '@/page/content/anonymous/detail/askForPost'
import { followAuthor } from '@/page/content/anonymous/detail/authorFollow'
import {
  type CircleRights,
  changeCompanyGossipVisibleApi,
  changeExcellent,
  changeInternGossipVisibleApi,
  menuOptionsApi,
} from '@/page/content/anonymous/detail/circleOwnerApi'
import { detailMenu } from '@/page/content/anonymous/detail/detailMenu'
import { detailShareRows } from '@/page/content/anonymous/detail/detailShareRows'
import { takeFollow } from '@/page/content/anonymous/detail/followedPost'
import {
  getLimitedVisibleMonotonicNow,
  getLimitedVisibleRemainingSeconds,
} from '@/page/content/anonymous/detail/limited/limitedVisibleClock'
import {
  endVisit,
  getLimitedVisibleDeadlineStorageKey,
  readingTimeLeft,
} from '@/page/content/anonymous/detail/limited/readingTime'
import { openedGossip } from '@/page/content/anonymous/detail/openedGossip'
import { isScored } from '@/page/content/anonymous/detail/scoringDoor'
import { GossipCommentingStore } from '@/page/content/comment/store/GossipCommentingStore'
import { mayOfferPush, offerPushToFollower } from '@/page/content/feed/detail/followersPush'
import { PostGifts } from '@/page/content/feed/detail/PostGifts'
import { readSource } from '@/page/content/feed/detail/readSource'
import { type PostState, StorePost } from '@/page/content/feed/detail/StorePost'
import { fetchCancelGossiphDetailCollect, fetchGossiphDetailCollect } from '@/page/content/gossip/actions/collectGossip'
import { gossipAuthorFollowed } from '@/page/content/gossip/actions/gossipEvents'
import type { GossipHeader } from '@/page/content/gossip/api/getDetailHeaderApi'
import { followGossipApi } from '@/page/content/gossip/api/gossipRequests'
import { supportGift } from '@/page/growth/supportGift'
import { getUnwillInfo } from '@/page/post/actions/getUnwillInfo'
import { sendGossipFeedActionChangedBroadcast, sendGossipFollowedBroadcast } from '@/page/post/actions/gossipNews'
import { circleCode } from '@/page/record/feed/refusalCodes'
import type { UnwillEntry } from '@/page/record/feed/UnwillEntry'
import { emptyContent } from '@/page/record/gossip/emptyContent'
import type { Gossip } from '@/page/record/gossip/Gossip'
import { applyGossipChange, type GossipChange } from '@/page/record/gossip/GossipChange'
import type { GossipId } from '@/page/record/gossip/GossipId'
import { isBurnAfterReadGossip } from '@/page/record/gossip/isBurnAfterReadGossip'

export const deletedText = '该帖子已被删除'

type HeaderParams = Parameters<typeof askForPost>[0]

/** The state of one open page with an anonymous post. */
export class GossipDetailStore extends GossipCommentingStore {
  context?: PageContextValue = undefined
  headerLoaderStatus: PostState['headerLoaderStatus'] = 'fetching'
  errorMsg = ''
  isCombinationCircle = false
  isCollected = false
  menuOptions: readonly UnwillEntry[] = []
  /** What the member may do to the post as one of its circle. */
  circleMenuOptions: CircleRights = {}
  readonly gifts = new PostGifts(2)
  /** Whether this app can give any. */
  supportGift = false
  /** The member follows the post since they commented it. */
  followedByComment = false
  contentGlobalConfig: ContentConfig = {}
  /** How often the share panel was opened, and what is recorded of it; nothing while it is closed. */
  sharePanel: { opening: number } | null = null
  private shareOpenings = 0

  /** Grows whenever the content of a post that shows for a short time is hidden: what was asked before is late. */
  limitedVisibleSyncVersion = 0
  /** On the clock of `getLimitedVisibleMonotonicNow`. */
  limitedVisibleDeadline?: number = undefined
  limitedVisibleContentHidden = false
  limitedVisibleStateReady = false

  private stopListening = () => {}

  constructor() {
    super()
    makeObservable(this, {
      headerLoaderStatus: observable,
      errorMsg: observable,
      isCombinationCircle: observable,
      isCollected: observable,
      menuOptions: observableRef,
      circleMenuOptions: observableRef,
      supportGift: observable,
      followedByComment: observable,
      contentGlobalConfig: observableRef,
      sharePanel: observableRef,
      limitedVisibleSyncVersion: observable,
      limitedVisibleDeadline: observable,
      limitedVisibleContentHidden: observable,
      limitedVisibleStateReady: observable,
      detailContentReady: computed,
      ktHeaderLoaderStatus: computed,
      setContextData: action,
      checkSupportGift: action,
      setIsCollected: action,
      changeSharePanelStatus: action,
      syncLimitedVisibleContentHidden: action,
      hideAndClearLimitedVisibleContent: action,
      refreshLimitedVisibleContentHidden: action,
    })
  }

  get gossipData(): Gossip {
    return this.headerData.gossip ?? {}
  }

  /** The post has a page of its own, which takes the place of this one. */
  get isShownElsewhere() {
    return this.type === undefined && isScored(this.gossipData)
  }

  /** There is a post to show. One that shows for a short time waits until it is known for how long. */
  get detailContentReady() {
    const { gossip } = this.headerData
    if (!gossip) return false
    return !isBurnAfterReadGossip(gossip) || (this.headerLoaderStatus === 'success' && this.limitedVisibleStateReady)
  }

  get ktHeaderLoaderStatus() {
    const { headerLoaderStatus: status, detailContentReady } = this
    if (status === 'deleted') return 'error'
    // A copy of the post is worth more than a loader.
    if (detailContentReady) return 'success'
    return status === 'fetching' || (status === 'success' && this.headerData.gossip) ? 'loading' : 'error'
  }

  get shareChannel() {
    return detailShareRows(this.gossipData, this.member.version)
  }

  private get member() {
    return (this.context ?? currentPage).auth_info
  }

  checkSupportGift() {
    this.supportGift = supportGift(this.member)
  }

  /** The opening page may hand its copy over, to be shown until the reply is here. */
  setContextData(context: PageContextValue) {
    this.dropAiGuide()
    this.context = context
    this.checkSupportGift()
    this.setSrcPingArgs(readSource(context.req))
    const gossip = openedGossip(context.req.data)
    if (!gossip) return
    this.headerData = { gossip, fromContext: true }
    this.syncLimitedVisibleContentHidden(gossip, true)
  }

  addListener() {
    this.stopListening()
    this.stopListening = gossipAuthorFollowed.hear(({ follow, guid }) => {
      const { gossipData: post } = this
      if (post.guid === guid) changeRecord(post, () => (post.follow_author = follow))
    })
  }

  dispose() {
    this.dropAiGuide()
    this.stopListening()
  }

  private readonly header = new StorePost<GossipHeader>(this, {
    deletedText,
    take: reply => {
      this.isCombinationCircle = Boolean(reply.gossip?.from_combo_circle)
      if (reply.gossip) this.headerData = reply
      this.syncLimitedVisibleContentHidden(this.gossipData)
    },
    // The page tells of it in passing. Who has to come through the circle does not read the copy meanwhile.
    fail: ({ err_code }) => {
      if (codeOf(err_code) === circleCode) this.headerData = {}
    },
  })

  readonly getDetailHeader = (params: HeaderParams) => this.header.load(askForPost(params))
  readonly markDeleted = () => this.header.markDeleted()

  /** Takes new counts and states. What is hidden stays hidden. */
  updateHeaderGossipAction({ vote, ...change }: GossipChange) {
    const { gossipData: post } = this
    if (!isSameId(post.id, change.id)) return
    applyGossipChange(post, this.limitedVisibleContentHidden ? change : { ...change, vote })
  }

  updateGossipCmtCount(cmts: number) {
    const { gossipData: post } = this
    changeRecord(post, () => (post.cmts = cmts))
  }

  /** Every list, card and page that shows the post takes its counts, and of one for a short time no more than those. */
  tellOthers() {
    const { gossipData: post } = this
    sendGossipFeedActionChangedBroadcast({ data: isBurnAfterReadGossip(post) ? emptyContent(post) : post })
  }

  async getContentConfig() {
    const { data = {} } = await getContentConfig()
    runInAction(() => (this.contentGlobalConfig = data))
  }

  readonly checkPushDialogDate = () => mayOfferPush(this)

  setIsCollected(isCollected: boolean) {
    this.isCollected = isCollected
  }

  readonly collectGossip = () =>
    this.collect(context => fetchGossiphDetailCollect({ gossip: this.gossipData, context }), true)

  readonly cancelCollectGossip = () =>
    this.collect((context, gid) => fetchCancelGossiphDetailCollect({ gid, context }), false)

  private async collect(ask: (context: PageContextValue, gid: GossipId) => Promise<unknown>, isCollected: boolean) {
    const { context, gossipData } = this
    if (!context || gossipData.id === undefined) return
    // The member has been told why it failed.
    await ask(context, gossipData.id).then(
      () => this.setIsCollected(isCollected),
      () => {},
    )
  }

  /** Follows the post itself with `status` 1, no longer with 0. Fails once the reason has been shown. */
  readonly followGossip = async (params: { status: number }, { followedByComment = false } = {}) => {
    const { gossipData: post } = this
    const { status } = params
    try {
      await followGossipApi({ gid: post.id, ...params })
    } catch (error) {
      toast_error_handler(error, '网络异常')
      throw error
    }
    runInAction(() => {
      takeFollow(this.gossipData, status)
      if (followedByComment) this.followedByComment = true
    })
    if (post.id !== undefined) sendGossipFollowedBroadcast({ id: post.id, status })
  }

  /** Who comments a post hears how the talk goes on. */
  followCommented() {
    const { followed, is_my_gossip } = this.gossipData
    // The member has been told why it failed.
    if (!followed && !is_my_gossip) this.followGossip({ status: 1 }, { followedByComment: true }).catch(() => {})
  }

  /** Follows who wrote the post, or no longer. */
  readonly followCommunity = async (react_id: string) => {
    const { gossipData: post } = this
    const is_follow = post.follow_author === 1 ? 0 : 1
    const onAnswer = () => {
      if (is_follow) offerPushToFollower(this)
    }
    if (await followAuthor({ react_id, post, is_follow, onAnswer }))
      changeRecord(post, () => (post.follow_author = is_follow))
  }

  /** The groups of the page's menu; nothing where they cannot be had. */
  readonly getMenuOptions = async (showDeleteVote = false, showRecommend = true) => {
    const { id, egid, is_excellent_gossip } = this.gossipData
    if (id === undefined) return
    const reply = await getUnwillInfo({ content_id: id, content_type: 1, egid }).catch(() => undefined)
    if (!reply) return
    const { data = [] } = reply
    const isAdmin = Boolean(this.circleMenuOptions.is_admin)
    const menu = detailMenu(data, { showDeleteVote, showRecommend, isAdmin, is_excellent_gossip })
    runInAction(() => (this.menuOptions = menu))
    return menu
  }

  private get inCircle() {
    const { id: gid, circles } = this.gossipData
    return { gid, circles }
  }

  // Who does not own the circle misses nothing when these fail.

  async getCircleMenuOptions() {
    const reply = await menuOptionsApi(this.inCircle).catch(() => undefined)
    if (reply) runInAction(() => (this.circleMenuOptions = reply.data ?? {}))
  }

  /** Picks the post for its circle with `state` 1, no longer with 0. */
  async changeExcellentGossip(state: number) {
    const reply = await changeExcellent({ ...this.inCircle, state }).catch(() => undefined)
    if (!reply) return
    const { ret, msg } = reply.data ?? {}
    if (ret !== 1) {
      if (msg) toast(msg)
      return
    }
    const { gossipData: post } = this
    changeRecord(post, () => (post.is_excellent_gossip = state ? 2 : 0))
    toast('设置成功')
    this.tellOthers()
  }

  readonly changeCompanyGossipVisible = (state: unknown) => this.changeVisible(changeCompanyGossipVisibleApi, state)
  readonly changeInternGossipVisible = (state: unknown) => this.changeVisible(changeInternGossipVisibleApi, state)

  private async changeVisible(ask: typeof changeCompanyGossipVisibleApi, state: unknown) {
    // A refusal is an answer too.
    const asked = ask({ gid: this.gossipData.id, state })
    const reply = await asked.catch(({ err_body }: RequestError) => err_body as Awaited<typeof asked> | undefined)
    if (reply) toast(reply.result === 'ok' ? '设置成功' : '设置失败')
  }

  /** Opens the share panel of the page, or closes it. */
  changeSharePanelStatus(isOpen: boolean, fields: { from?: string; page_belong?: string } = {}) {
    if (isOpen) this.shareOpenings += 1
    this.sharePanel = isOpen ? { ...fields, opening: this.shareOpenings } : null
  }

  get giftRecord() {
    return this.gifts.record
  }

  readonly getGiftRecord = async (id = this.gossipData.id) => {
    if (id !== undefined) await this.gifts.load(id)
  }

  readonly getLimitedVisibleDeadlineStorageKey = getLimitedVisibleDeadlineStorageKey

  /** Finds out for how long the post may be read. The opener's copy starts no clock: it is not shown yet. */
  syncLimitedVisibleContentHidden(post: Gossip, isFromContext = false) {
    if (!isBurnAfterReadGossip(post) || isFromContext) return
    // Whatever the server has sent again.
    if (this.limitedVisibleContentHidden) this.hideAndClearLimitedVisibleContent()
    else this.startReading(post)
  }

  private async startReading(post: Gossip) {
    const version = this.limitedVisibleSyncVersion
    const left = await readingTimeLeft(post)
    if (version !== this.limitedVisibleSyncVersion) return
    runInAction(() => {
      if (left <= 0) return this.hideAndClearLimitedVisibleContent()
      this.limitedVisibleDeadline = Number.isFinite(left) ? getLimitedVisibleMonotonicNow() + left : undefined
      this.limitedVisibleStateReady = true
    })
  }

  /** Takes the content away for good. Answers whether there was any to hide. */
  hideAndClearLimitedVisibleContent() {
    const { headerData, gossipData: post } = this
    if (!isBurnAfterReadGossip(post)) return false
    this.limitedVisibleSyncVersion += 1
    this.limitedVisibleDeadline = undefined
    this.limitedVisibleContentHidden = true
    this.limitedVisibleStateReady = true
    this.headerData = { ...headerData, gossip: emptyContent(post) }
    endVisit(post)
    return true
  }

  /** The member leaves the post, and does not see it again. */
  async consumeLimitedVisibleSession(post: Gossip) {
    if (!isBurnAfterReadGossip(post)) return
    if (!this.hideAndClearLimitedVisibleContent()) endVisit(post)
  }

  /** Time has passed while the page was away. */
  readonly refreshLimitedVisibleContentHidden = () => {
    const { limitedVisibleDeadline: deadline } = this
    if (deadline === undefined) return
    if (getLimitedVisibleRemainingSeconds(deadline, getLimitedVisibleMonotonicNow()) <= 0)
      this.hideAndClearLimitedVisibleContent()
    else this.limitedVisibleContentHidden = false
  }
}
