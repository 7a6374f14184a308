import { action, makeObservable, observable, when } from 'mobx'
import { toast } from '@/core/message/toast'
import { toast_error_handler } from '@/core/message/toast_error_handler'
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
import { CommentingStore } from '@/page/content/comment/store/CommentingStore'
import { CommentList, type CommentSource } from '@/page/content/comment/store/CommentList'
import type { CommentLikes, Liked } from '@/page/content/comment/store/commentLikes'
import type { AnswerListEnvelope, CommentRecord } from '@/page/record/comment/CommentRecord'

type Id = CommentRecord['id']

/** A page with nothing but comments: its input, and their list. */
export abstract class FirstLevelStore extends CommentingStore implements CommentSource {
  protected readonly list = new CommentList(this)
  /** So many were left out as improper. */
  isAmbiguity = 0

  constructor() {
    super()
    makeObservable(this, {
      isAmbiguity: observable,
      updateCommentLv2: action,
      updateCommentLv1: action,
      addMyComment: action,
    })
  }

  abstract readonly likes: CommentLikes
  protected abstract askComments(page: number): Promise<AnswerListEnvelope>
  protected abstract askLike(liked: Liked): Promise<unknown>
  protected abstract askDelete(cids: Id): Promise<unknown>

  get commentList() {
    return this.list.comments
  }
  get commentSet() {
    return this.list.known
  }
  get loadMoreStatus() {
    return this.list.status
  }
  get loaderErrorMsg() {
    return this.list.loaderErrorMsg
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

  /** What stands beside the comments has failed: a toast says why, unless they say it in their place. */
  protected tellFailure(error: unknown) {
    const tell = () => {
      if (this.list.loaderStatus !== 'error') toast_error_handler(error)
    }
    when(() => this.list.loaderStatus !== 'loading', tell)
  }

  /** What is still on its way is for nobody: the page is closed. */
  readonly close = () => this.list.pages.close()

  readonly fetchComments = () => this.list.first()

  /** The list begins anew, and shows what it has until then. */
  readonly refresh = () => this.list.pages.refresh()

  /** The next page or, where none has come, the first. */
  readonly loadMoreComments = async () => {
    if (this.page >= 0) await this.list.pages.loadMore()
    // The list shows that it failed.
    else if (this.loadMoreStatus !== 'loading') await this.fetchComments().catch(() => {})
  }

  async askPage(page: number) {
    const { lst = [], more, ...reply } = await this.askComments(page)
    // After an empty page the next would be empty too.
    return { ...reply, lst, more: page === 0 || lst.length > 0 ? more : 0 }
  }

  takePage({ ambiguity_count = 0 }: AnswerListEnvelope, isFirst: boolean) {
    if (isFirst) this.isAmbiguity = ambiguity_count
  }

  /** Shows the like once the server has agreed. A failure is the caller's. */
  readonly likeComment = async ({ cid, like }: Liked) => {
    const reply = await this.askLike({ cid, like })
    this.showLike({ cid, like })
    this.likes.send({ cid, like })
    return reply
  }

  showLike(liked: Liked) {
    this.list.showLike(liked)
  }

  /** Deletes a comment or, when one is given, the answer under it. */
  readonly deleteComment = async ({ cids }: { cids: Id }, answer?: CommentRecord): Promise<unknown> => {
    try {
      await this.askDelete(answer?.id ?? cids)
    } catch (error) {
      toast_error_handler(error)
      throw error
    }
    const gone = this.list.change((list, seen) => {
      if (answer) countAsGone(seen, answer.id)
      return removeComment(list, { cids, reply: answer })
    })
    this.list.count(-gone)
    toast('删除成功')
    return undefined
  }

  readonly setCommentUnreadSign = (index: number, subIndex = -1) => markRead(this.commentList[index], subIndex)

  updateCommentLv2(change: ReplyChange) {
    this.list.count(this.list.change((list, seen) => applyReplyChange(list, change, seen)))
  }

  updateCommentLv1(exit: CommentExit) {
    keepAway(this.commentSet, exit)
    this.list.count(-this.list.change(list => applyExit(list, exit)))
  }

  addMyComment(comment: CommentRecord) {
    this.list.addMine(comment)
  }
}
