/*
 * Joins a list of first-level comments to the post above it. `initFromRoute` has to run before
 * anything is requested, because it sets the id that the requests send and that incoming news is
 * compared with. The post from the route stands in until `getDetailHeader` replaces it, and the
 * getters for names, sharing and permission read whichever is there. The base class gets its
 * requests and rules through the overrides, while `tellTotal` carries a new total to the post and
 * on to other pages.
 */
import { action, makeObservable, observable, observableRef, runInAction } from 'mobx'
import { readRoute } from '@/core/config/routeFields'
import { broadcastHandlers, on } from '@/core/events/broadcastHandlers'
import { BroadcastChannelRN, sendBroadcastAtChannel } from '@/core/events/sendBroadcastAtChannel'
import type { LoadStatus } from '@/core/list/LoadStatus'
import type { RouteRecord } from '@/core/page/RouteRecord'
import { isSameId } from '@/core/util/isSameId'
import { type CommentRoute, commentRoute } from '@/page/content/comment/commentRoute'
import { allowsRealNameOnly, loadArticleUserNames, loadFeedUserNames } from '@/page/content/comment/loadUserNames'
import { feedCommentLiked, type Liked } from '@/page/content/comment/store/commentLikes'
import { feedCommentNews } from '@/page/content/comment/store/commentListNews'
import { FirstLevelStore } from '@/page/content/comment/store/FirstLevelStore'
import type { Level1Store } from '@/page/content/comment/store/Level1Store'
import { withMemberNews } from '@/page/content/comment/store/memberNews'
import { refuseGlance } from '@/page/content/comment/store/refuseGlance'
import {
  type DetailHeader,
  delCmtApi,
  fetchDetailCommentsApi,
  fetchDetailHeaderApi,
  likeCmtApi,
} from '@/page/post/actions/commentApi'
import { feedActionChanged } from '@/page/post/actions/feedBroadcasts'
import { sendFeedActionChangedBroadcast } from '@/page/post/actions/feedNews'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'
import { applyFeedChange, type FeedChange } from '@/page/record/feed/FeedChange'
import { type FeedItem, feedItem } from '@/page/record/feed/FeedItem'
import { changeCommentCount } from '@/page/record/feed/feedChanges'

const articleType = 33
/** Of these nothing is known but the id. */
const columnType = 6

/** Behind the page of all comments of a post or an article. */
export class CommentLv1Store extends FirstLevelStore implements Level1Store {
  loaderStatus: LoadStatus = 'loading'
  query: CommentRoute = {}
  readonly shownAs = { content_type: 'feed', page_belong: 'comment_level1_page' } as const
  headerData: DetailHeader = {}
  /**
   * What `feed` falls back on, so that its readers need no check for a missing post.
   */
  private idOnly: FeedItem = {}

  /**
   * Fields are set from top to bottom: this one must stay above `listen` and
   * `actionToWebviewHandler`, which read it at once. `isMine` and `renewNames` are set further
   * down and do not exist yet, so the callbacks reach `isMine` only when a message comes.
   */
  private readonly news = withMemberNews(
    this,
    broadcastHandlers(
      on(feedActionChanged, change => this.isMine(change) && this.updateHeaderFeedAction(change)),
      ...feedCommentNews(this, news => this.isMine(news)),
    ),
    'broadcast_to_content',
  )
  readonly listen = this.news.listen
  readonly actionToWebviewHandler = this.news.take

  constructor() {
    super()
    // `headerData` is observed by reference: replacing the object is what this notices, not a
    // change inside it. `loaderStatus` is the page's own and separate from that of the list.
    makeObservable(this, { loaderStatus: observable, headerData: observableRef, initFromRoute: action })
    // Nothing was asked for yet.
    this.list.loaderStatus = 'success'
  }

  initFromRoute(req: RouteRecord) {
    const { data } = req
    const query = readRoute(req, commentRoute)
    const feed = feedItem((data as { feed?: unknown } | undefined)?.feed)
    this.query = query
    this.idOnly = { id: query.id }
    // Without a post in the route this leaves `feed` undefined, and the getter of that name
    // answers with the bare id.
    this.headerData = { feed: feed?.style1 ? plainPost(feed) : feed }
    this.loaderStatus = 'success'
  }

  readonly getDetailHeader = async () => {
    try {
      const reply = await fetchDetailHeaderApi({ fid: this.query.id })
      // A reply without a post is not taken over, so the one from the route stays, and so do the
      // permissions read from the header. After the `await` the change needs an action of its own.
      if (reply.feed) runInAction(() => (this.headerData = reply))
      return reply
    } catch (error) {
      this.tellFailure(error)
      // Thrown on after it was told, so a caller has to handle the failure as well.
      throw error
    }
  }

  updateHeaderFeedAction(change: FeedChange) {
    const { feed } = this.headerData
    if (feed && isSameId(feed.id, change.fid)) applyFeedChange(feed, change)
  }

  readonly updateFeedCmtCount = (comment_count: number) => {
    const { feed } = this.headerData
    // Some posts do not tell how many there are.
    if (feed?.common?.action_bar?.comment_cnt !== undefined) changeCommentCount(feed, comment_count)
  }

  tellTotal(total: number) {
    const { feed } = this.headerData
    if (!feed) return
    // The count goes into the post first, because the broadcast is given that same post and should
    // carry the new number.
    this.updateFeedCmtCount(total)
    sendFeedActionChangedBroadcast({ feed })
  }

  takeRules() {
    if (this.allowsRealNameOnly || this.feed.style1?.is_company_complaint) this.prepareInput()
  }

  get exitNews() {
    return { tag: 'feed_comment_lv1_exit', fid: this.query.id }
  }

  private get ftype() {
    // Without an `ftype` this is NaN, which equals neither 33 nor 6: such a route is treated as a
    // post with a header.
    return Number(this.query.ftype)
  }

  get hasHeader() {
    return this.ftype !== columnType
  }

  /** Until it has come, and for columns, no more is known of it than its id. */
  get feed(): FeedItem {
    return this.headerData.feed ?? this.idOnly
  }

  override get canShareImg() {
    return this.feed.style1 !== undefined
  }

  /**
   * Read on each call, so a header that came in the meantime is respected. It passes
   * `headerData.feed` and not `feed`, so the loader can get undefined but never the bare id. For
   * type 6, `hasHeader` is false and the real name comes first.
   */
  protected override readonly readUserNames = () =>
    this.ftype === articleType
      ? loadArticleUserNames()
      : loadFeedUserNames({ feed: this.headerData.feed, startsWithRealName: !this.hasHeader })

  protected override get above() {
    return { main: this.feed.style1, cmt2: this.replyData }
  }

  protected override get allowsRealNameOnly() {
    // Calls the imported function of the same name, not this getter; `refuseGlance` below does
    // likewise.
    return allowsRealNameOnly(this.headerData.feed)
  }

  protected override get stoppedAt() {
    return { from: 'comment_level1', fid: this.query.id }
  }

  protected override refuseGlance() {
    return refuseGlance(this.headerData.is_general_circle_glanced)
  }

  override readonly likes = feedCommentLiked

  protected override askComments(page: number) {
    return fetchDetailCommentsApi({ fid: this.query.id, page })
  }

  protected override askLike(liked: Liked) {
    return likeCmtApi(liked)
  }

  protected override askDelete(cids: CommentRecord['id']) {
    return delCmtApi({ cids })
  }

  /**
   * Compares with the id from the route, not that of the loaded post, so news is recognised before
   * the header has come.
   */
  private readonly isMine = ({ fid }: { fid?: FeedItem['id'] }) => isSameId(fid, this.query.id)

  /** An open page of answers takes the same names. */
  readonly renewNames = async () => {
    // Has to finish first: the placeholder and the broadcast both follow from the names it loads.
    // If it fails, neither happens.
    await this.loadUserNames()
    this.initPlaceholder()
    sendBroadcastAtChannel(BroadcastChannelRN, 'update_feed_level2_comment_username', {
      comment_usernames: this.commentUserNames,
    })
  }
}

/** What a list adds to a post has no place over its comments. */
function plainPost({ style1, common, ...feed }: FeedItem) {
  // Taken out by destructuring into new objects, so the post that the route handed over keeps its
  // fields.
  const { note: _note, hot: _hot, ...post } = style1 ?? {}
  const { unwills: _unwills, ...rest } = common ?? {}
  // `common && rest` keeps a missing `common` missing, where `rest` alone would turn it into an
  // empty object.
  return { ...feed, common: common && rest, style1: post, fr: 'cache' }
}
