/*
 * Keeps a comment list of its own next to the main one, together with the flags that say whether
 * the block exists, is open and has loaded. fetchFoldedComments stores the parameters and starts
 * the list, which calls back askPage with a page number. After a load or a deletion,
 * syncAfterMutation derives the flags from what the list still holds.
 */
import { action, makeObservable, observable, runInAction } from 'mobx'
import { applyExit, type CommentExit, markRead } from '@/page/content/comment/rules/commentChanges'
import { CommentList, type CommentSource } from '@/page/content/comment/store/CommentList'
import { feedCommentLiked } from '@/page/content/comment/store/commentLikes'
import { type CommentListEnvelope, toldComment } from '@/page/record/comment/CommentRecord'

type AskFolded = (params: {
  fid?: unknown
  gid?: unknown
  page: number
  count?: number
}) => Promise<CommentListEnvelope>

/** The comments that the server folds away, loaded when the member opens them. */
export class FoldedCommentStore implements CommentSource {
  hasFoldComment = false
  foldedLoadMoreStatus: 'init' | 'fetching' | 'success' | 'error' = 'init'
  foldExpanded = false
  foldedLoaded = false
  readonly hasTotal = false
  readonly list = new CommentList(this)
  /**
   * Set by fetchFoldedComments before the list asks for anything, because askPage receives nothing
   * but a page number.
   */
  private params: object = {}

  constructor(
    private readonly ask: AskFolded,
    private readonly main: Pick<CommentSource, 'likes'> = { likes: feedCommentLiked },
  ) {
    makeObservable(this, {
      hasFoldComment: observable,
      foldedLoadMoreStatus: observable,
      foldExpanded: observable,
      setHasFoldComment: action,
      setFoldExpanded: action,
      reset: action,
      syncAfterMutation: action,
    })
  }

  get likes() {
    return this.main.likes
  }

  get foldedCommentList() {
    return this.list.comments
  }

  get foldedPage() {
    // startOver clears foldedLoaded but not the list, whose own page may still be that of the
    // earlier run.
    return this.foldedLoaded ? this.list.page : 0
  }

  /** Further pages exist, as the last reply says. */
  get foldedRemain() {
    return Number(this.list.more)
  }

  askPage(page: number) {
    return this.ask({ ...this.params, page })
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
    // An emptied list has a page below 0, by which a fetch still under way learns that its result
    // is no longer wanted.
    this.list.clear()
    this.hasFoldComment = false
    this.startOver()
  }

  /** Once all of them are deleted, the block begins anew or is gone. */
  syncAfterMutation() {
    if (this.foldedCommentList.length > 0) this.hasFoldComment = true
    else if (this.foldedLoaded) {
      this.startOver()
      // startOver leaves the list's more as it was. With more at 1 the closed block stays and can
      // be opened again; with 0 it disappears.
      if (!this.foldedRemain) this.hasFoldComment = false
    }
  }

  private startOver() {
    this.foldedLoadMoreStatus = 'init'
    this.foldExpanded = false
    this.foldedLoaded = false
  }

  readonly fetchFoldedComments = async (params: Omit<Parameters<AskFolded>[0], 'page'>) => {
    // A second call during a fetch sends nothing and gets undefined, the same answer as a fetch
    // overtaken by reset.
    if (this.foldedLoadMoreStatus === 'fetching') return undefined
    this.params = params
    const { list } = this
    runInAction(() => (this.foldedLoadMoreStatus = 'fetching'))
    try {
      // An empty list asks for the first page, even when comments had been loaded and were then
      // deleted.
      const envelope = await (list.comments.length > 0 ? list.next() : list.first())
      // The post's comments have begun anew meanwhile.
      if (list.page < 0) return undefined
      runInAction(() => {
        this.foldedLoadMoreStatus = 'success'
        // Has to be set before syncAfterMutation: with an empty reply and foldedLoaded still
        // false, the block would neither start over nor be hidden.
        this.foldedLoaded = true
        this.syncAfterMutation()
      })
      return envelope
    } catch (error) {
      // Leaving 'fetching' lets a later call past the guard above, so loading can be tried again.
      runInAction(() => (this.foldedLoadMoreStatus = 'error'))
      throw error
    }
  }

  readonly setCommentUnreadSign = (index: number, subIndex = -1) => markRead(this.foldedCommentList[index], subIndex)

  /** The page of all answers closed. Its comment comes as a record or as its JSON text. */
  updateCommentLv1({ comment, ...exit }: Omit<CommentExit, 'comment'> & { comment?: unknown }) {
    this.list.change(list => applyExit(list, { ...exit, comment: toldComment(comment) }))
  }
}
