import { difference } from 'es-toolkit'
import { action, makeObservable, observable, observableRef, runInAction } from 'mobx'
import { ListRequests } from '@/core/list/ListRequests'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { toast } from '@/core/message/toast'
import { err_to_msg } from '@/core/request/RequestError'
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
import { CommentingStore } from '@/page/content/comment/store/CommentingStore'
import type { CommentListEnvelope, CommentRecord } from '@/page/content/record/comment/CommentRecord'

type Id = CommentRecord['id']

interface Liked {
  cid: Id
  /** The new state. */
  like: number
}

/** The comments of a content in pages, and how many there are. */
export abstract class FirstLevelStore extends CommentingStore {
  loaderStatus: LoadStatus = 'loading'
  loadMoreStatus: LoadStatus = 'success'
  loaderErrorMsg = ''
  commentList: readonly CommentRecord[] = []
  commentSet = new Set<string>()
  /** The last one that came. */
  page = -1
  more = false
  total = 0
  /** So many were left out as improper. */
  isAmbiguity = 0
  private readonly requests = new ListRequests()
  /** Answers that were counted as written or deleted. */
  private readonly seen = new Set<string>()

  constructor() {
    super()
    makeObservable<this, 'takeFirst' | 'takeNext'>(this, {
      loaderStatus: observable,
      loadMoreStatus: observable,
      commentList: observableRef,
      more: observable,
      total: observable,
      isAmbiguity: observable,
      takeFirst: action,
      takeNext: action,
      updateCommentLv2: action,
      updateCommentLv1: action,
      addMyComment: action,
    })
  }

  protected abstract askComments(page: number): Promise<CommentListEnvelope>
  protected abstract askLike(liked: Liked): Promise<unknown>
  protected abstract askDelete(cids: Id): Promise<unknown>

  /** What is still on its way is for nobody: the page is closed. */
  readonly close = () => this.requests.drop()

  readonly fetchComments: () => Promise<CommentListEnvelope | undefined> = () => this.fetchFirst()

  protected async fetchFirst() {
    runInAction(() => (this.loadMoreStatus = 'loading'))
    try {
      const known = this.commentList
      const envelope = await this.requests.first(() => this.askComments(0))
      if (envelope) this.takeFirst(envelope, known)
      return envelope
    } catch (error) {
      runInAction(() => {
        this.loadMoreStatus = 'error'
        this.loaderErrorMsg = err_to_msg(error, '加载失败')
      })
      throw error
    }
  }

  readonly loadMoreComments = async () => {
    if (this.loadMoreStatus === 'loading' || this.loadMoreStatus === 'empty') return
    const { total } = this
    const page = this.page + 1
    runInAction(() => (this.loadMoreStatus = 'loading'))
    try {
      const envelope = await this.requests.next(() => this.askComments(page))
      if (envelope) this.takeNext({ page, ...envelope }, total)
    } catch {
      runInAction(() => (this.loadMoreStatus = 'error'))
    }
  }

  private takeFirst(envelope: CommentListEnvelope, known: readonly CommentRecord[]) {
    const { lst, more, n = 0, ambiguity_count = 0 } = envelope
    this.commentSet.clear()
    const fresh = takeNewComments(this.commentSet, lst)
    // What was written while the page was on its way is not on it.
    const written = takeNewComments(this.commentSet, difference(this.commentList, known))
    this.commentList = [...written, ...fresh]
    this.page = 0
    this.more = Boolean(more)
    this.total = n + written.length
    this.isAmbiguity = ambiguity_count
    this.loadMoreStatus = more ? 'success' : 'empty'
  }

  private takeNext({ lst = [], more, page = 0, n = this.total }: CommentListEnvelope, before: number) {
    this.commentList = [...this.commentList, ...takeNewComments(this.commentSet, lst)]
    this.page = page
    this.more = Boolean(more)
    // What came or went while the page was on its way is not in its number.
    if (this.total === before) this.total = n
    this.loadMoreStatus = more && lst.length > 0 ? 'success' : 'empty'
  }

  /** Shows the like once the server has agreed. A failure is the caller's. */
  readonly likeComment = async ({ cid, like }: Liked) => {
    const reply = await this.askLike({ cid, like })
    applyLike(this.commentList, cid, like)
    return reply
  }

  /** Deletes a comment or, when one is given, the answer under it. */
  readonly deleteComment = async ({ cids }: { cids: Id }, answer?: CommentRecord): Promise<unknown> => {
    try {
      await this.askDelete(answer?.id ?? cids)
    } catch (error) {
      toast(err_to_msg(error))
      throw error
    }
    if (answer) countAsGone(this.seen, answer.id)
    this.change(list => -removeComment(list, { cids, reply: answer }))
    toast('删除成功')
    return undefined
  }

  readonly setCommentUnreadSign = (index: number, subIndex = -1) => markRead(this.commentList[index], subIndex)

  updateCommentLv2(change: ReplyChange) {
    this.change(list => applyReplyChange(list, change, this.seen))
  }

  updateCommentLv1(exit: CommentExit) {
    keepAway(this.commentSet, exit)
    this.change(list => -applyExit(list, exit))
  }

  addMyComment(comment: CommentRecord) {
    const list = withMyComment(this.commentSet, this.commentList, comment)
    this.count(list.length - this.commentList.length)
    this.commentList = list
  }

  private count(difference: number) {
    // Until the first page has come, nobody here knows how many there are.
    if (this.page >= 0) this.total = Math.max(0, this.total + difference)
  }

  /** The list stays the same one unless rows came or went: what changes in a comment redraws its row alone. */
  private change(apply: (list: CommentRecord[]) => number) {
    runInAction(() => {
      const list = [...this.commentList]
      const difference = apply(list)
      if (list.length !== this.commentList.length) this.commentList = list
      this.count(difference)
    })
  }
}
