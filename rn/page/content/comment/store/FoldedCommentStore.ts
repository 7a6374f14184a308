import { action, makeObservable, observable, observableRef, runInAction } from 'mobx'
import { applyExit, type CommentExit, markRead, takeNewComments } from '@/page/content/comment/rules/commentChanges'
import { type CommentListEnvelope, type CommentRecord, toldComment } from '@/page/content/record/comment/CommentRecord'

type AskFolded = (params: {
  fid?: unknown
  gid?: unknown
  page: number
  count?: number
}) => Promise<CommentListEnvelope>

/** The comments that the server folds away, loaded when the member opens them. */
export class FoldedCommentStore {
  hasFoldComment = false
  foldedCommentList: CommentRecord[] = []
  foldedPage = 0
  /** Further pages exist, as the last reply says. */
  foldedRemain: NonNullable<CommentListEnvelope['more']> = 0
  foldedLoadMoreStatus: 'init' | 'fetching' | 'success' | 'error' = 'init'
  foldExpanded = false
  foldedLoaded = false

  constructor(private readonly ask: AskFolded) {
    makeObservable(this, {
      hasFoldComment: observable,
      foldedCommentList: observableRef,
      foldedRemain: observable,
      foldedLoadMoreStatus: observable,
      foldExpanded: observable,
      setHasFoldComment: action,
      setFoldExpanded: action,
      reset: action,
      syncAfterMutation: action,
      changeList: action,
    })
  }

  setHasFoldComment(has: boolean) {
    this.hasFoldComment = has
  }

  setFoldExpanded(isExpanded: boolean) {
    this.foldExpanded = isExpanded
  }

  collapse() {
    this.setFoldExpanded(false)
  }

  /** As before any load, and gone. */
  reset() {
    this.foldedCommentList = []
    this.foldedRemain = 0
    this.hasFoldComment = false
    this.startOver()
  }

  /** Once all of them are deleted, the block begins anew or is gone. */
  syncAfterMutation() {
    if (this.foldedCommentList.length > 0) this.hasFoldComment = true
    else if (this.foldedLoaded) {
      this.startOver()
      if (!this.foldedRemain) this.hasFoldComment = false
    }
  }

  private startOver() {
    this.foldedPage = 0
    this.foldedLoadMoreStatus = 'init'
    this.foldExpanded = false
    this.foldedLoaded = false
  }

  readonly fetchFoldedComments = async (params: Omit<Parameters<AskFolded>[0], 'page'>) => {
    if (this.foldedLoadMoreStatus === 'fetching') return undefined
    const page = this.foldedCommentList.length > 0 ? this.foldedPage + 1 : 0
    runInAction(() => (this.foldedLoadMoreStatus = 'fetching'))
    try {
      const envelope = await this.ask({ ...params, page })
      runInAction(() => this.take({ page, ...envelope }, page === 0))
      return envelope
    } catch (error) {
      runInAction(() => (this.foldedLoadMoreStatus = 'error'))
      throw error
    }
  }

  private take({ lst = [], page = 0, more = 0 }: CommentListEnvelope, isFirst: boolean) {
    const known = new Set(isFirst ? [] : this.foldedCommentList.map(({ id }) => String(id)))
    const fresh = takeNewComments(known, lst)
    this.foldedCommentList = isFirst ? fresh : [...this.foldedCommentList, ...fresh]
    this.foldedPage = page
    this.foldedRemain = more
    this.foldedLoadMoreStatus = 'success'
    this.foldedLoaded = true
    this.syncAfterMutation()
  }

  readonly setCommentUnreadSign = (index: number, subIndex = -1) => markRead(this.foldedCommentList[index], subIndex)

  /** The page of all answers closed. Its comment comes as a record or as its JSON text. */
  updateCommentLv1({ comment, ...exit }: Omit<CommentExit, 'comment'> & { comment?: unknown }) {
    this.changeList(list => applyExit(list, { ...exit, comment: toldComment(comment) }))
  }

  /** Runs a rule over the list, which stays the same one unless rows came or went. */
  changeList(apply: (list: CommentRecord[]) => number) {
    const list = [...this.foldedCommentList]
    const result = apply(list)
    if (list.length !== this.foldedCommentList.length) this.foldedCommentList = list
    return result
  }
}
