/*
 * Keeps what one detail page knows about its post: the header reply, load status, likers,
 * collected flag, gifts and menu, on top of the commenting state it inherits. setContextData comes
 * first and may fill in a copy from the opening page; getDetailHeader then replaces that copy
 * through the StorePost helper, whose callbacks write back here. Actions of the member change the
 * post held in headerData, so getters that go through `feed` see them. An answer under way can be
 * older than such an action, which is why the last change to the likers is remembered and applied
 * again.
 */
import { pick } from 'es-toolkit'
import { action, computed, makeObservable, observable, observableRef, runInAction } from 'mobx'
import { type ContentConfig, getContentConfig } from '@/core/config/getContentConfig'
import { readRoute } from '@/core/config/routeFields'
import { currentPage } from '@/core/page/currentPage'
import type { PageContextValue } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { err_to_msg } from '@/core/request/RequestError'
import { changeRecord } from '@/core/store/sharedRecord'
import { isSameId } from '@/core/util/isSameId'
import { allowsRealNameOnly, loadFeedUserNames } from '@/page/content/comment/loadUserNames'
import { DetailCommentingStore } from '@/page/content/comment/store/DetailCommentingStore'
import { detailShareChannels } from '@/page/content/feed/detail/detailShareChannels'
import { mayOfferPush, offerPushToFollower } from '@/page/content/feed/detail/followersPush'
import { getTopLikeResults, type MyLike, moveLike } from '@/page/content/feed/detail/likeResults'
import { openedPost } from '@/page/content/feed/detail/openedPost'
import { PostGifts } from '@/page/content/feed/detail/PostGifts'
import { readSource } from '@/page/content/feed/detail/readSource'
import { type PostState, StorePost } from '@/page/content/feed/detail/StorePost'
import { supportGift } from '@/page/growth/supportGift'
import { cue } from '@/page/network/cue'
import { collectFeed } from '@/page/post/actions/collectFeed'
import type { DetailHeader } from '@/page/post/actions/commentApi'
import type { Fid } from '@/page/post/actions/feedNews'
import { getDetailHeaderApi } from '@/page/post/actions/feedRequests'
import { getUnwillInfo } from '@/page/post/actions/getUnwillInfo'
import { applyFeedChange, type FeedChange } from '@/page/record/feed/FeedChange'
import type { ActionBarData, LikeResult } from '@/page/record/feed/FeedItem'
import { changeCollected, changeVote, showFollowed } from '@/page/record/feed/feedChanges'
import type { Liker } from '@/page/record/feed/PostBlock'
import type { UnwillEntry } from '@/page/record/feed/UnwillEntry'
import type { VoteBlock } from '@/page/record/gossip/VoteBlock'

const route = record({ mid: text })

/**
 * Views know no separate status for a deleted post; to them it is an error. Whoever must tell the
 * two apart has to read headerLoaderStatus itself.
 */
const loaderStatus = { fetching: 'loading', success: 'success', error: 'error', deleted: 'error' } as const

interface Follow {
  /** 1 to follow, 0 no longer to. */
  follow: number
  cued_uid?: Fid
}

interface LikeState {
  liked: number
  likeCnt: number
  selectedLikeType?: number
  likeResults?: LikeResult[]
}

/** The state of one open detail page. */
export class FeedDetailStore extends DetailCommentingStore {
  headerData: DetailHeader = { feed: {} }
  headerLoaderStatus: PostState['headerLoaderStatus'] = 'fetching'
  errorMsg = ''
  /** Who likes the post, the last first. */
  likeList: readonly Liker[] = []
  /** What the member did to them since the post was asked for: its answer may be older. */
  private likeSince?: Parameters<FeedDetailStore['changeLikeList']> = undefined
  isCollected = false
  readonly gifts = new PostGifts(1)
  menuOptions: readonly UnwillEntry[] = []
  contentGlobalConfig: ContentConfig = {}
  /** Elsewhere every comment starts under the real name. */
  isMainScene = true
  private mid?: string = undefined
  protected override readonly contentType = 1

  constructor() {
    super()
    // Fields marked observableRef react when the whole value is replaced, not when something
    // inside it is altered, so new lists and replies are assigned rather than edited. likeSince
    // and mid are bookkeeping that no view follows.
    makeObservable(this, {
      headerData: observableRef,
      headerLoaderStatus: observable,
      errorMsg: observable,
      likeList: observableRef,
      isCollected: observable,
      menuOptions: observableRef,
      contentGlobalConfig: observableRef,
      ktHeaderLoaderStatus: computed,
      setContextData: action,
      changeLikeList: action,
      updateCollected: action,
    })
  }

  get feed() {
    // With no feed in headerData each read gives a new empty object, so callers can read fields
    // freely, but anything written into that object is lost.
    return this.headerData.feed ?? {}
  }

  /** There is something to show: what the server sent, or the copy that the page was opened with. */
  get hasPost() {
    // An id alone is not enough: a page opened with just { id: 7 } counts as having nothing to
    // show yet.
    return this.feed.style1 !== undefined
  }

  /**
   * Computed, so observers are told when the mapped value changes: going from 'error' to 'deleted'
   * is no change to them.
   */
  get ktHeaderLoaderStatus() {
    return loaderStatus[this.headerLoaderStatus]
  }

  get supportGift() {
    return supportGift(currentPage.auth_info)
  }

  /** Whether the post can be shared as a picture. */
  override get canShareImg() {
    return this.hasPost
  }

  /**
   * Reads the feed and the scene when called, so names are loaded for the post held at that time
   * and not for the one the store began with.
   */
  protected override readonly readUserNames = () =>
    loadFeedUserNames({ feed: this.feed, startsWithRealName: !this.isMainScene })

  protected override get above() {
    return { main: this.feed.style1, cmt2: this.replyData }
  }

  protected override get allowsRealNameOnly() {
    return allowsRealNameOnly(this.feed)
  }

  protected override get stoppedAt() {
    return { from: 'feed_detail', fid: this.feed.id }
  }

  /** The server refuses those who may only look. */
  protected override refuseGlance() {
    return false
  }

  get shareChannel() {
    return detailShareChannels(this.feed.style1, currentPage.auth_info.version)
  }

  get topLikeResults() {
    return getTopLikeResults(this.feed.common?.action_bar?.like_results)
  }

  /** The opening page may hand its copy over, to be shown until the reply is here. */
  setContextData({ req }: Pick<PageContextValue, 'req'>) {
    this.dropAiGuide()
    // The load status is left alone: a copy can be present while it is still 'fetching', so
    // hasPost and the status have to be read together.
    this.headerData = { feed: openedPost(req.data) }
    this.srcPingArgs = readSource(req)
    this.mid = readRoute(req, route).mid
  }

  /** The message that led here, where the post was opened from a chat. */
  readonly getMid = () => this.mid

  private readonly header = new StorePost<DetailHeader>(this, {
    deletedText: '该动态已被删除',
    // A reply without a feed leaves the shown copy, likers and collected flag as they are.
    take: reply => {
      if (!reply.feed) return
      this.headerData = reply
      this.likeList = reply.feed.style1?.like_list ?? []
      // Must follow the assignment above, as it works on the list just taken over. With [3] from
      // the server and ['add', member 1] remembered, the result is [1, 3].
      if (this.likeSince) this.changeLikeList(...this.likeSince)
      this.isCollected = Boolean(reply.feed.config?.is_collected)
    },
    fail: error => {
      this.errorMsg = err_to_msg(error)
    },
  })

  getDetailHeader(params: Parameters<typeof getDetailHeaderApi>[0]) {
    // Forgotten before the request goes out: a change made earlier is left to the answer, while
    // one made from here on is newer than the answer and will be applied over it.
    this.likeSince = undefined
    return this.header.load(getDetailHeaderApi(params))
  }

  readonly markDeleted = () => this.header.markDeleted()

  updateHeaderFeedAction(change: FeedChange) {
    const { feed } = this
    // Changes are told by post id, so one for another post must stop here or its counts would land
    // on this one.
    if (!isSameId(feed.id, change.fid)) return
    // A like names no counts by kind: those that are known still hold.
    applyFeedChange(feed, change, change.like_results ?? feed.common?.attitude?.like_results)
  }

  /**
   * The state is kept twice, in the post and in isCollected; both are set here so that they do not
   * drift apart.
   */
  updateCollected(isCollected: boolean) {
    changeCollected([this.feed], this.feed.id, isCollected)
    this.isCollected = isCollected
  }

  updateContentVote(vote: VoteBlock) {
    changeVote([this.feed], this.feed.id, vote)
  }

  /** Without a kind, that of the like stays. */
  setHeaderLike(liked: number, like_cnt: number, selected_like_type?: number) {
    // The kind is added only if given. Passing it on as undefined would overwrite the known kind
    // when changeLike spreads the state.
    this.changeLike({ liked, like_cnt, ...(selected_like_type !== undefined && { selected_like_type }) })
  }

  /**
   * Takes the state as a whole: unlike in setHeaderLike, a missing kind is written as undefined.
   * Missing likeResults, though, leave the counts by kind as they were.
   */
  applyLikeState({ liked, likeCnt, selectedLikeType: selected_like_type, likeResults }: LikeState) {
    const like_results = likeResults && { like_results: likeResults }
    this.changeLike({ liked, like_cnt: likeCnt, selected_like_type, ...like_results })
  }

  /** Counts the member's like under its kind. */
  adjustLikeResults(wasLiked: MyLike['liked'], oldKind: number, isLiked: MyLike['liked'], newKind: number) {
    const { like_results } = this.feed.common?.action_bar ?? {}
    // Without counts by kind there is nothing to move a like between, and no list is made up for
    // it.
    if (!like_results?.length) return
    const before = { liked: wasLiked, selected_like_type: oldKind }
    // With type 2 at 4 and type 7 at 0, going from liked with kind 2 to liked with kind -1 gives 3
    // and 1.
    this.changeLike({ like_results: moveLike(like_results, before, { liked: isLiked, selected_like_type: newKind }) })
  }

  /**
   * Writes a new common block in place of editing the old one. action_bar takes the whole state,
   * attitude just the kind and the counts by kind: setHeaderLike(1, 5, 2) sets liked, like_cnt and
   * kind in the first, but only the kind in the second. A block that is missing stays missing, and
   * without common nothing happens.
   */
  private changeLike(state: ActionBarData) {
    const { feed } = this
    const { common } = feed
    if (!common) return
    const { action_bar, attitude } = common
    changeRecord(feed, () => {
      feed.common = {
        ...common,
        action_bar: action_bar && { ...action_bar, ...state },
        attitude: attitude && { ...attitude, ...pick(state, ['selected_like_type', 'like_results']) },
      }
    })
  }

  /** Puts the member first, or takes the member out. */
  changeLikeList(kind: 'add' | 'delete', user: Liker) {
    // Only the latest change is remembered. Applying it twice does no harm, since the member is
    // taken out of the list before being put in front.
    this.likeSince = [kind, user]
    const others = this.likeList.filter(({ id }) => !isSameId(id, user.id))
    this.likeList = kind === 'add' ? [user, ...others] : others
  }

  readonly collectFeed = () => this.collect(true)
  readonly cancelCollectFeed = () => this.collect(false)

  private async collect(isCollected: boolean) {
    const { id } = this.feed
    // The flag follows the server: a refused request leaves post and store unchanged. The id is
    // checked against undefined, so an id of 0 would still count.
    if (id !== undefined && (await collectFeed(id, isCollected))) this.updateCollected(isCollected)
  }

  get authorId() {
    return this.feed.style1?.header?.avatar_card?.avatar?.author_uid
  }

  async followAuthor({ follow, cued_uid }: Follow) {
    // Without a member to follow, no request is made.
    if (cued_uid === undefined) return
    const words = { cueToast: '', unCueToast: '', refusal: '网络异常' }
    // undefined stands for a request that did not go through; the button then keeps its state and
    // no dialog is offered.
    if ((await cue({}, cued_uid, follow, words)) === undefined) return
    showFollowed(this.feed, follow)
    if (follow === 1) offerPushToFollower(this)
  }

  /** The groups of the page's menu, if there are any. */
  readonly getMenuOptions = async () => {
    const { id } = this.feed
    if (id === undefined) return
    const { data = [] } = await getUnwillInfo({ content_id: id, content_type: 1 })
    // After an await the code runs outside any action, so the assignment needs one of its own.
    runInAction(() => (this.menuOptions = data))
    return data.length > 0 ? data : undefined
  }

  get giftRecord() {
    return this.gifts.record
  }

  /**
   * The default id is read at call time. The call returns nothing; the outcome shows up in
   * giftRecord.
   */
  readonly getGiftRecord = (id = this.feed.id) => {
    if (id !== undefined) this.gifts.load(id)
  }

  async getContentConfig() {
    const { data = {} } = await getContentConfig()
    // A reply without data leaves an empty config, so reading a flag from it gives undefined
    // instead of throwing.
    runInAction(() => (this.contentGlobalConfig = data))
  }

  readonly canShowPushDialogToday = () => mayOfferPush(this)
}
