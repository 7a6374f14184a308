import { difference } from 'es-toolkit'
import { action, makeObservable, observable, observableRef, runInAction } from 'mobx'
import { toast } from '@/core/message/toast'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import type { PageContextValue } from '@/core/page/PageContext'
import { codeOf } from '@/core/request/Reply'
import { err_to_msg, type RequestError } from '@/core/request/RequestError'
import { isSameId } from '@/core/util/isSameId'
import { adsParams } from '@/page/ad/adsParams'
import { fetchFoldedCommentsApi } from '@/page/content/comment/api/detailCommentApi'
import { CommentEggPlaybackStore } from '@/page/content/comment/egg/CommentEggPlaybackStore'
import {
  applyExit,
  applyLike,
  applyReplyChange,
  type CommentExit,
  countAsGone,
  keepAway,
  markRead,
  type ReplyChange,
  removeComment,
  takeNewComments,
  withMyComment,
} from '@/page/content/comment/rules/commentChanges'
import { FoldedCommentStore } from '@/page/content/comment/store/FoldedCommentStore'
import type { CommentListEnvelope, CommentRecord } from '@/page/content/record/comment/CommentRecord'

type Id = CommentRecord['id']
/** `seen` is the list's own. */
type Rule = (list: CommentRecord[], seen: Set<string>) => number

interface Row {
  cids: Id
  /** The row stands in the folded block. */
  isFoldedComment?: boolean
  gid?: Id
}

interface Liked {
  cid: Id
  like: number
}

export interface ShownComment {
  item: CommentRecord
  /** Its place among the comments. */
  index?: number | null
}

/** The comments under a post on its own page. A comment stands in the main list, in the folded block, or in both. */
export abstract class DetailCommentStore {
  commentList: readonly CommentRecord[] = []
  commentSet = new Set<string>()
  commentLoaderStatus: 'fetching' | 'success' | 'error' = 'fetching'
  /** The last one that came. */
  page = -1
  more = false
  total = 0
  isAmbiguity: boolean | number = 0
  orderbyMode: number | string | undefined = undefined
  /** A notice's comment was asked for: it is so once. */
  noticedFlag = false
  readonly foldStore = new FoldedCommentStore(fetchFoldedCommentsApi)
  readonly eggPlayback = new CommentEggPlaybackStore()
  /** Answers that the main list, and the folded one, have taken as written or deleted. */
  private readonly seen = [new Set<string>(), new Set<string>()] as const
  private readonly tracked = new Set<Id>()

  constructor() {
    makeObservable<this, 'take'>(this, {
      commentList: observableRef,
      commentLoaderStatus: observable,
      more: observable,
      total: observable,
      isAmbiguity: observable,
      take: action,
      setTotal: action,
      addMyComment: action,
      updateCommentLv2: action,
      updateCommentLv1: action,
    })
  }

  /** Names a notice's comment in the request. */
  protected abstract readonly noticeKey: string
  /** Failures that the page itself tells of. */
  protected abstract readonly silentCodes: readonly number[]
  protected abstract readonly orderKey: string
  protected abstract ask(params: object): Promise<CommentListEnvelope>
  protected abstract askLike(liked: Liked): Promise<unknown>
  protected abstract askDelete(row: Pick<Row, 'cids' | 'gid'>): Promise<unknown>
  protected abstract recordShow(shown: ShownComment, context: PageContextValue): void
  /** The server's total; anonymous posts have it from their own record. */
  protected abstract readonly hasTotal: boolean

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
    runInAction(() => (this.commentLoaderStatus = 'fetching'))
    const { commentList: known, total } = this
    const page = this.commentList.length > 0 || this.more ? this.page + 1 : 0
    const asked: Record<string, unknown> = {
      ...adsParams,
      page,
      [this.orderKey]: this.orderbyMode,
      page_version: 16,
      ...params,
    }
    if (this.noticedFlag) delete asked[this.noticeKey]
    try {
      const envelope = await this.ask(asked)
      this.take(envelope, page, { known, total })
      if (asked[this.noticeKey]) this.noticedFlag = true
      return envelope
    } catch (error) {
      runInAction(() => (this.commentLoaderStatus = 'error'))
      if (!this.silentCodes.includes(codeOf((error as RequestError).err_code))) toast(err_to_msg(error))
      throw error
    }
  }

  private take(
    envelope: CommentListEnvelope,
    asked: number,
    { known, total }: { known: readonly CommentRecord[]; total: number },
  ) {
    const { lst, page = asked, more, n, ambiguity_count = 0, folded_cnt = 0 } = envelope
    const isFirst = asked === 0
    this.commentLoaderStatus = 'success'
    if (!lst) return
    if (isFirst) this.commentSet.clear()
    const fresh = takeNewComments(this.commentSet, lst)
    // What was written while the first page was on its way is not on it.
    const written = isFirst ? takeNewComments(this.commentSet, difference(this.commentList, known)) : []
    this.commentList = isFirst ? [...written, ...fresh] : [...this.commentList, ...fresh]
    this.page = page
    this.more = Boolean(more)
    // What came or went while a later page was on its way is not in its number.
    if (this.hasTotal && n !== undefined && (isFirst || this.total === total)) this.total = n + written.length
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
    this.total = total
  }

  addMyComment(comment: CommentRecord) {
    const list = withMyComment(this.commentSet, this.commentList, comment)
    this.count(list.length - this.commentList.length)
    this.commentList = list
  }

  private count(difference: number) {
    // Until the first page has come, nobody here knows how many there are, unless the post itself has told it.
    if (this.page >= 0 || !this.hasTotal) this.total = Math.max(0, this.total + difference)
  }

  readonly likeComment = async ({ cid, like }: Liked) => {
    const reply = await this.askLike({ cid, like })
    applyLike(this.commentList, cid, like)
    applyLike(this.foldedCommentList, cid, like)
    return reply
  }

  /** Deletes a comment or, when one is given, the answer under it. */
  readonly deleteComment = async ({ cids, gid, isFoldedComment }: Row, answer?: CommentRecord) => {
    try {
      await this.askDelete({ cids: answer?.id ?? cids, gid })
    } catch (error) {
      toast_error_handler(error)
      throw error
    }
    if (answer) for (const seen of this.seen) countAsGone(seen, answer.id)
    const gone = this.inBoth(list => removeComment(list, { cids, reply: answer }), isFoldedComment)
    runInAction(() => this.count(-gone))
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
    this.count(Math.sign(difference))
  }

  updateCommentLv1(exit: CommentExit) {
    keepAway(this.commentSet, exit)
    this.count(-this.inBoth(list => applyExit(list, exit)))
  }

  /** A comment may stand in both lists, and counts once: the first that changed tells the difference. */
  private inBoth(rule: Rule, foldedFirst = false) {
    const [seenInMain, seenInFolded] = this.seen
    const inMain = () => {
      const list = [...this.commentList]
      const result = rule(list, seenInMain)
      if (list.length !== this.commentList.length) runInAction(() => (this.commentList = list))
      return result
    }
    const inFolded = () => this.foldStore.changeList(list => rule(list, seenInFolded))
    const [first, second] = foldedFirst ? [inFolded(), inMain()] : [inMain(), inFolded()]
    if (first || second) this.foldStore.syncAfterMutation()
    return first || second
  }
}
