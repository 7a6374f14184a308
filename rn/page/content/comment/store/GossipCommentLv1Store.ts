/*
 * Joins a post, the list of its comments and the input for new ones behind one panel.
 * initFromRoute has to run before anything is requested, because the post or id it reads from the
 * route becomes the gid of the requests. A header that comes later replaces the post as a whole,
 * whereas news from other pages changes the record in place. Follows and new totals made here are
 * broadcast in turn, so that other pages can take them over.
 */
import { action, makeObservable, observable, observableRef, runInAction } from 'mobx'
import { readRoute } from '@/core/config/routeFields'
import { broadcastHandlers, on } from '@/core/events/broadcastHandlers'
import { BroadcastChannelRN, sendBroadcastAtChannel } from '@/core/events/sendBroadcastAtChannel'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import type { RouteRecord } from '@/core/page/RouteRecord'
import { changeRecord } from '@/core/store/sharedRecord'
import { isSameId } from '@/core/util/isSameId'
import { delGossipCmtApi, fetchGossipCommentsApi, likeGossipCmtApi } from '@/page/content/comment/api/detailCommentApi'
import { type CommentRoute, commentRoute } from '@/page/content/comment/commentRoute'
import { loadGossipUserNames } from '@/page/content/comment/loadUserNames'
import { gossipCommentLiked, type Liked } from '@/page/content/comment/store/commentLikes'
import { gossipCommentNews } from '@/page/content/comment/store/commentListNews'
import { FirstLevelStore } from '@/page/content/comment/store/FirstLevelStore'
import type { Level1Store } from '@/page/content/comment/store/Level1Store'
import { withMemberNews } from '@/page/content/comment/store/memberNews'
import { refuseGossipGlance } from '@/page/content/comment/store/refuseGlance'
import { unnamed } from '@/page/content/comment/userNames'
import { type GossipHeader, getDetailHeaderApi } from '@/page/content/gossip/api/getDetailHeaderApi'
import { followGossipApi } from '@/page/content/gossip/api/gossipRequests'
import { gossipActionChanged } from '@/page/post/actions/gossipBroadcasts'
import { sendGossipFeedActionChangedBroadcast, sendGossipFollowedBroadcast } from '@/page/post/actions/gossipNews'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'
import { gossip } from '@/page/record/gossip/Gossip'
import { applyGossipChange, type GossipChange } from '@/page/record/gossip/GossipChange'

/** Behind the panel of all comments on an anonymous post. */
export class GossipCommentLv1Store extends FirstLevelStore implements Level1Store {
  loaderStatus: LoadStatus = 'loading'
  query: CommentRoute = {}
  headerData: GossipHeader = {}
  readonly hasHeader = true
  /** Names the page in records. */
  page_belong = 'gossip_comment_panel'
  /**
   * Kept for takeRules, which runs when headerData no longer tells whether its post came from the
   * route or from the server.
   */
  private cameWithPost = false
  protected override readonly unnamed = unnamed.nickname

  /**
   * One set of handlers serves both ways in: listen for broadcasts, take for messages handed over
   * directly. The gid is read when a message arrives, so the handlers can be built before the
   * route is known.
   */
  private readonly news = withMemberNews(
    this,
    broadcastHandlers(
      on(gossipActionChanged, change => this.updateHeaderGossipAction(change)),
      ...gossipCommentNews(this, ({ gid }) => isSameId(gid, this.gid)),
    ),
  )
  readonly listen = this.news.listen
  readonly actionToWebviewHandler = this.news.take

  constructor() {
    super()
    // headerData is observed by reference, so replacing it is noticed, while changes within the
    // post go through changeRecord or applyGossipChange.
    makeObservable(this, { loaderStatus: observable, headerData: observableRef, initFromRoute: action })
    // Nothing was asked for yet.
    this.list.loaderStatus = 'success'
  }

  initFromRoute(req: RouteRecord) {
    const { data } = req
    const query = readRoute(req, commentRoute)
    // Without a post in the route data this is undefined, and gid falls back to the id of the
    // query.
    const post = gossip((data as { gossip?: unknown } | undefined)?.gossip)
    this.query = query
    this.headerData = { gossip: post }
    this.cameWithPost = post !== undefined
    this.loaderStatus = 'success'
  }

  readonly getDetailHeader = async () => {
    const { id = '', egid = '' } = this.query
    try {
      const reply = await getDetailHeaderApi({ gid: id, egid })
      // A reply without a post is returned but not stored, so a post that came with the route
      // stays on show.
      if (reply.gossip) runInAction(() => (this.headerData = reply))
      return reply
    } catch (error) {
      // This sets up the toast without waiting for it: the error reaches the caller at once, even
      // while the comments are still loading.
      this.tellFailure(error)
      throw error
    }
  }

  updateHeaderGossipAction(change: GossipChange) {
    const { gossip: post } = this.headerData
    // Unlike the comment news, this event is not filtered by post where it is registered, so the
    // ids are compared here.
    if (post && isSameId(post.id, change.id)) applyGossipChange(post, change)
  }

  readonly followPost = async (status: 0 | 1) => {
    try {
      await followGossipApi({ gid: this.gid, status })
    } catch (error) {
      toast_error_handler(error, '网络异常')
      throw error
    }
    // A panel opened with neither a post nor an id has no gid to name, and then nobody is told.
    if (this.gid !== undefined) sendGossipFollowedBroadcast({ id: this.gid, status })
    // The header may have come meanwhile, with a record of its own.
    const { gossip: post } = this.headerData
    if (post) changeRecord(post, () => (post.followed = status))
  }

  tellTotal(cmts: number) {
    const { gossip: post } = this.headerData
    if (!post) return
    // The count is written before sending because the broadcast carries the whole post; the other
    // way round, it would carry the old number.
    changeRecord(post, () => (post.cmts = cmts))
    sendGossipFeedActionChangedBroadcast({ data: post })
  }

  takeRules() {
    const { is_freeze, is_company_complaint } = this.headerData.gossip ?? {}
    // A post that came with the route and is neither frozen nor disputed leaves the input as it
    // is. With is_company_complaint at 1, or with no post from the route, the input is prepared
    // from the header now held.
    if (!this.cameWithPost || is_freeze || is_company_complaint) this.prepareInput()
  }

  get shownAs() {
    return { content_type: 'gossip', page_belong: this.page_belong } as const
  }

  get exitNews() {
    return { tag: 'gossip_comment_lv1_exit', gid: this.query.id }
  }

  get gid() {
    // A panel opened with an egid alone has no gid until the header brings the post.
    return this.headerData.gossip?.id ?? this.query.id
  }

  protected override get above() {
    return { main: this.headerData.gossip, cmt2: this.replyData }
  }

  /** An open panel of answers takes the same names. */
  readonly renewNames = async () => {
    // The broadcast below sends commentUserNames as they stand, so without waiting here the panel
    // of answers would get the earlier names.
    await this.loadUserNames()
    sendBroadcastAtChannel(BroadcastChannelRN, 'update_gossip_level2_comment_username', {
      comment_usernames: this.commentUserNames,
    })
  }

  /**
   * headerData is read at the time of the call, so names loaded after a new header go by the new
   * post.
   */
  protected override readonly readUserNames = () => loadGossipUserNames(this.headerData.gossip)

  protected override get stoppedAt() {
    return { from: 'gossip_comment_level1', gid: this.gid }
  }

  protected override refuseGlance() {
    return refuseGossipGlance(this.headerData)
  }

  override readonly likes = gossipCommentLiked

  protected override askComments(page: number) {
    return fetchGossipCommentsApi({ gid: this.gid, page })
  }

  protected override askLike(liked: Liked) {
    return likeGossipCmtApi(liked)
  }

  /**
   * When an answer is deleted, deleteComment passes the id of that answer as cids, so one request
   * serves both levels.
   */
  protected override askDelete(cids: CommentRecord['id']) {
    return delGossipCmtApi({ cids, gid: this.gid })
  }
}
