import { action, makeObservable, observable } from 'mobx'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import type { PageContextValue } from '@/core/page/PageContext'
import { codeOf } from '@/core/request/Reply'
import type { RequestError } from '@/core/request/RequestError'
import { isSameId } from '@/core/util/isSameId'
import { fetchFoldedCommentsApi } from '@/page/content/comment/api/detailCommentApi'
import { CommentEggPlaybackStore } from '@/page/content/comment/egg/CommentEggPlaybackStore'
import {
  applyExit,
  applyReplyChange,
  type CommentExit,
  countAsGone,
  keepAway,
  markRead,
  type ReplyChange,
  removeComment,
} from '@/page/content/comment/rules/commentChanges'
import { CommentList, type CommentRule, type CommentSource } from '@/page/content/comment/store/CommentList'
import type { CommentLikes, Liked } from '@/page/content/comment/store/commentLikes'
import { FoldedCommentStore } from '@/page/content/comment/store/FoldedCommentStore'
import { adsParams } from '@/page/post/ad/adsParams'
import type { CommentListEnvelope, CommentRecord } from '@/page/record/comment/CommentRecord'

type Id = CommentRecord['id']

interface Row {
  cids: Id
  /** The row stands in the folded block. */
  isFoldedComment?: boolean
  gid?: Id
}

export interface ShownComment {
  item: CommentRecord
  /** Its place among the comments. */
  index?: number | null
}

const statuses = { loading: 'fetching', success: 'success', empty: 'success', error: 'error' } as const

/** The comments under a post on its own page. A comment stands in the main list, in the folded block, or in both. */
export abstract class DetailCommentStore implements CommentSource {
  protected readonly list = new CommentList(this)
  readonly foldStore = new FoldedCommentStore(fetchFoldedCommentsApi, this)
  readonly eggPlayback = new CommentEggPlaybackStore()
  isAmbiguity: boolean | number = 0
  orderbyMode: number | string | undefined = undefined
  /** A notice's comment was asked for: it is so once. */
  noticedFlag = false
  /** Whether a failure is told by the page, which shows nothing else. */
  isFailureTold = () => false
  /** What the page was opened with. */
  private params: object = {}
  private readonly tracked = new Set<Id>()

  constructor() {
    makeObservable(this, { isAmbiguity: observable, setTotal: action })
  }

  abstract readonly likes: CommentLikes
  /** The server's total; anonymous posts have it from their own record. */
  abstract readonly hasTotal: boolean
  /** Names a notice's comment in the request. */
  protected abstract readonly noticeKey: string
  /** Failures that the page itself tells of. */
  protected abstract readonly silentCodes: readonly number[]
  protected abstract readonly orderKey: string
  protected abstract ask(params: object): Promise<CommentListEnvelope>
  protected abstract askLike(liked: Liked): Promise<unknown>
  protected abstract askDelete(row: Pick<Row, 'cids' | 'gid'>): Promise<unknown>
  /** Follows what other pages do to the comments of the content. Answers how to stop. */
  abstract listen(id: number | string): () => void
  protected abstract recordShow(shown: ShownComment, context: PageContextValue): void

  get commentList() {
    return this.list.comments
  }
  get commentSet() {
    return this.list.known
  }
  get commentLoaderStatus() {
    return statuses[this.list.status]
  }
  get page() {
    return this.list.page
  }
  get more() {
    return this.list.more
  }
  get total() {
    return this.list.total
  }

  get hasFoldComment() {
    return this.foldStore.hasFoldComment
  }
  get foldExpanded() {
    return this.foldStore.foldExpanded
  }
  get foldedCommentList() {
    return this.foldStore.foldedCommentList
  }
  get foldedRemain() {
    return this.foldStore.foldedRemain
  }
  get foldedLoadMoreStatus() {
    return this.foldStore.foldedLoadMoreStatus
  }
  isFolded(id?: Id) {
    return this.foldedCommentList.some(comment => isSameId(comment.id, id))
  }
  readonly fetchFoldedComments = (params: object) => this.foldStore.fetchFoldedComments(params)

  /** Loads the first page or, once there is a list, the next. */
  readonly fetchDetailComments = async (params: object) => {
    this.params = params
    const { list } = this
    const isNext = list.more || (list.page >= 0 && list.comments.length > 0)
    try {
      return await (isNext ? list.next() : list.first())
    } catch (error) {
      const isSilent = this.silentCodes.includes(codeOf((error as RequestError).err_code))
      if (!isSilent && !this.isFailureTold()) toast_error_handler(error)
      throw error
    }
  }

  /** The list begins anew, and shows what it has until then. */
  readonly refresh = () => this.list.pages.refresh()

  async askPage(page: number) {
    const { orderKey, noticeKey, orderbyMode } = this
    const order = { [orderKey]: orderbyMode, page_version: 16 }
    const asked: Record<string, unknown> = { ...adsParams, page, ...order, ...this.params }
    if (this.noticedFlag) delete asked[noticeKey]
    const reply = await this.ask(asked)
    if (asked[noticeKey]) this.noticedFlag = true
    return reply
  }

  takePage({ ambiguity_count = 0, folded_cnt = 0 }: CommentListEnvelope, isFirst: boolean) {
    this.isAmbiguity = this.hasTotal ? ambiguity_count > 0 : ambiguity_count
    this.foldStore.setHasFoldComment(folded_cnt > 0)
    if (isFirst) folded_cnt > 0 ? this.foldStore.collapse() : this.foldStore.reset()
  }

  /** A comment has come into view. Each is recorded once. */
  readonly trackCommentShow = (shown: ShownComment, context: PageContextValue) => {
    const { id } = shown.item
    if (this.tracked.has(id)) return
    this.tracked.add(id)
    this.recordShow(shown, context)
  }

  setTotal(total: number) {
    this.list.total = total
  }

  addMyComment(comment: CommentRecord) {
    this.list.addMine(comment)
  }

  readonly likeComment = async ({ cid, like }: Liked) => {
    const reply = await this.askLike({ cid, like })
    this.showLike({ cid, like })
    this.likes.send({ cid, like })
    return reply
  }

  showLike(liked: Liked) {
    this.list.showLike(liked)
    this.foldStore.list.showLike(liked)
  }

  /** Deletes a comment or, when one is given, the answer under it. */
  readonly deleteComment = async ({ cids, gid, isFoldedComment }: Row, answer?: CommentRecord) => {
    try {
      await this.askDelete({ cids: answer?.id ?? cids, gid })
    } catch (error) {
      toast_error_handler(error)
      throw error
    }
    const remove: CommentRule = (list, seen) => {
      if (answer) countAsGone(seen, answer.id)
      return removeComment(list, { cids, reply: answer })
    }
    this.list.count(-this.inBoth(remove, isFoldedComment))
  }

  readonly setCommentUnreadSign = (index: number, subIndex = -1, isFolded = false) => {
    if (isFolded) this.foldStore.setCommentUnreadSign(index, subIndex)
    else markRead(this.commentList[index], subIndex)
  }

  readonly setCommentUnreadSignById = (id: Id, subIndex = -1, isFolded = false) => {
    const list = isFolded ? this.foldedCommentList : this.commentList
    markRead(
      list.find(comment => isSameId(comment.id, id)),
      subIndex,
    )
  }

  updateCommentLv2(change: ReplyChange & { is_fold_page?: unknown }) {
    const difference = this.inBoth((list, seen) => applyReplyChange(list, change, seen), Boolean(change.is_fold_page))
    this.list.count(Math.sign(difference))
  }

  updateCommentLv1(exit: CommentExit) {
    keepAway(this.commentSet, exit)
    this.list.count(-this.inBoth(list => applyExit(list, exit)))
  }

  /** A comment may stand in both lists, and counts once: the first that changed tells the difference. */
  private inBoth(rule: CommentRule, foldedFirst = false) {
    const lists = foldedFirst ? [this.foldStore.list, this.list] : [this.list, this.foldStore.list]
    const [first = 0, second = 0] = lists.map(list => list.change(rule))
    if (first || second) this.foldStore.syncAfterMutation()
    return first || second
  }
}
