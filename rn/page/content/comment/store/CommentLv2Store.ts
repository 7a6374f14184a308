/*
 * Joins the inherited comment list to the requests for one comment's answers. initFromRoute has to
 * run before the first fetch, because askComments takes fid and cid from query. Each reply passes
 * through takePage, which on the first page also fills srcComment and the rest of headerData.
 * Deletions change the list only once the server has agreed, while the doings of other pages
 * arrive through updateAnswers. As srcComment stands outside the list, likes and deletions handle
 * it separately.
 */
import { omit } from 'es-toolkit'
import { action, makeObservable, observable, observableRef, runInAction } from 'mobx'
import { readRoute } from '@/core/config/routeFields'
import { toast } from '@/core/message/toast'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import type { RouteRecord } from '@/core/page/RouteRecord'
import { changeRecord } from '@/core/store/sharedRecord'
import { isSameId } from '@/core/util/isSameId'
import { type CommentRoute, commentRoute } from '@/page/content/comment/commentRoute'
import { allowsRealNameOnly, loadFeedUserNames } from '@/page/content/comment/loadUserNames'
import { applyLike, type ReplyChange, removeComment } from '@/page/content/comment/rules/commentChanges'
import { feedReplyChanged } from '@/page/content/comment/store/commentBroadcasts'
import { feedCommentLiked, type Liked } from '@/page/content/comment/store/commentLikes'
import { FirstLevelStore } from '@/page/content/comment/store/FirstLevelStore'
import { refuseGlance } from '@/page/content/comment/store/refuseGlance'
import { type DetailHeader, delCmtApi, getLv2CmtsApi, likeCmtApi } from '@/page/post/actions/commentApi'
import type { AnswerListEnvelope, CommentRecord } from '@/page/record/comment/CommentRecord'
import { readSrcPingArgs } from '@/page/record/comment/readSrcPingArgs'
import { feedItem } from '@/page/record/feed/FeedItem'

type Id = CommentRecord['id']

/** Behind the page of one comment with all its answers, which are its list. */
export class CommentLv2Store extends FirstLevelStore {
  query: CommentRoute = {}
  headerData: DetailHeader = {}
  srcComment: CommentRecord | undefined = undefined
  /** The member deleted the comment itself on this page. */
  srcCommentDeleted = false
  /** The page stands over a post of the usual kind, where other names than the real one may be remembered. */
  isMainScene = true

  constructor() {
    super()
    // The private removeAnswer must be named in the type argument, or TypeScript refuses its key.
    // query and isMainScene are not observable, so changing them alone notifies nobody. headerData
    // is tracked by reference: replace it, do not write into it.
    makeObservable<this, 'removeAnswer'>(this, {
      headerData: observableRef,
      srcComment: observableRef,
      srcCommentDeleted: observable,
      initFromRoute: action,
      removeAnswer: action,
      updateAnswers: action,
    })
  }

  initFromRoute(req: RouteRecord) {
    const { data } = req
    const query = readRoute(req, commentRoute)
    this.query = query
    // Earlier arguments stay when the route yields null or undefined.
    this.srcPingArgs = readSrcPingArgs(query.srcPingArgs) ?? this.srcPingArgs
    // Replaces the whole header, so the glance flag and feed type of an earlier comment are gone
    // until takePage brings new ones. With an empty feed style1 is undefined, and canShareImg is
    // false.
    this.headerData = { feed: feedItem((data as { feed_card?: unknown } | undefined)?.feed_card) ?? {} }
  }

  get loaderStatus() {
    return this.list.loaderStatus
  }

  override get loadMoreStatus() {
    return this.list.loadMoreStatus
  }

  override showLike(liked: Liked) {
    super.showLike(liked)
    // applyLike takes a list, hence the array of one.
    if (this.srcComment) applyLike([this.srcComment], liked.cid, liked.like)
  }

  /** Answers whether the comment itself went: its page then closes, and tells the lists below. */
  override readonly deleteComment = async ({ cids }: { cids: Id }) => {
    try {
      await delCmtApi({ cids })
    } catch (error) {
      toast_error_handler(error)
      // Thrown on so that nothing below runs: the answer stays listed, no news is sent, and the
      // caller learns of the failure.
      throw error
    }
    if (isSameId(cids, this.srcComment?.id)) runInAction(() => (this.srcCommentDeleted = true))
    else {
      this.removeAnswer(cids)
      const { fid } = this.query
      if (fid) feedReplyChanged.send({ fid, cid_lv1: this.srcComment?.id, cid_lv2: cids, type: 2 })
    }
    toast('删除成功')
    return { srcCommentDeleted: this.srcCommentDeleted }
  }

  protected override get above() {
    return { main: this.headerData.feed?.style1, cmt1: this.srcComment, cmt2: this.replyData }
  }

  private removeAnswer(gone?: Id) {
    const count = this.list.change(answers => removeComment(answers, { cids: gone }))
    // The sign limits the step to one, whatever number change() returns; 0 leaves the total as it
    // is.
    this.list.count(-Math.sign(count))
  }

  /** An answer came or went on another page. Those of this page are known. */
  updateAnswers({ cid_lv1, cid_lv2, type, comment }: ReplyChange) {
    if (!isSameId(cid_lv1, this.srcComment?.id)) return
    if (type === 1 && comment) this.addMyComment(comment)
    if (type !== 2) return
    // The news that it was written may come last.
    this.commentSet.add(String(cid_lv2))
    this.removeAnswer(cid_lv2)
  }

  /** The picture shows the post above the comment. */
  override get canShareImg() {
    return this.headerData.feed?.style1 !== undefined
  }

  /** Points at an answer. Answers its place, or -1. */
  readonly lightAnswer = (id?: Id) => {
    const place = this.commentList.findIndex(answer => isSameId(answer.id, id))
    // A miss gives place -1, and that index of an array is undefined, so nothing is marked.
    const answer = this.commentList[place]
    if (answer) changeRecord(answer, () => (answer.unread_sign = 1))
    return place
  }

  override readonly likes = feedCommentLiked

  protected override async askComments(page: number) {
    const { fid, cid } = this.query
    // A reply without comments is taken as an empty page.
    const { comments = {} } = await getLv2CmtsApi({ fid, cid, page })
    // Later pages tell no newer total.
    return page > 0 ? omit(comments, ['n']) : comments
  }

  override takePage(reply: AnswerListEnvelope, isFirst: boolean) {
    super.takePage(reply, isFirst)
    if (!isFirst) return
    const { src_comment, is_general_circle_glanced, feed_type } = reply
    this.srcComment = src_comment
    // The spread keeps the feed that came with the route.
    this.headerData = { ...this.headerData, is_general_circle_glanced, feed_type }
  }

  protected override askLike(liked: Liked) {
    return likeCmtApi(liked)
  }

  protected override askDelete(cids: Id) {
    return delCmtApi({ cids })
  }

  protected override readonly readUserNames = () =>
    loadFeedUserNames({ feed: this.headerData.feed, startsWithRealName: !this.isMainScene })

  protected override get allowsRealNameOnly() {
    return allowsRealNameOnly(this.headerData.feed)
  }

  protected override get stoppedAt() {
    return { from: 'comment_level2', fid: this.query.fid }
  }

  protected override refuseGlance() {
    // Before the first page has come the flag is undefined, and a press is judged without it.
    return refuseGlance(this.headerData.is_general_circle_glanced)
  }
}
