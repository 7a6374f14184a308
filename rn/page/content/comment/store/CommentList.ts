import { difference } from 'es-toolkit'
import { action, makeObservable, observable, observableRef, runInAction } from 'mobx'
import type { ListPage } from '@/core/list/getFilledPage'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { type PagesState, StorePages } from '@/core/list/StorePages'
import { applyLike, takeNewComments, withMyComment } from '@/page/content/comment/rules/commentChanges'
import { askWithLikes, type CommentLikes } from '@/page/content/comment/store/commentLikes'
import type { AnswerListEnvelope, CommentRecord } from '@/page/record/comment/CommentRecord'

/** What a list asks of the store that holds it. */
export interface CommentSource {
  /** Where likes of its comments are told. */
  readonly likes: CommentLikes
  /** False where the content itself says how many there are. */
  readonly hasTotal?: boolean
  /** The first page is 0. */
  askPage: (page: number) => Promise<AnswerListEnvelope>
  /** A page has come: what it says beside its comments is the store's. */
  takePage?: (reply: AnswerListEnvelope, isFirst: boolean) => void
}

interface Page extends AnswerListEnvelope, ListPage<CommentRecord> {
  asked: number
  /** How the list was when the page was asked for. */
  before: Pick<CommentList, 'comments' | 'total'>
}

/** Changes the list that it is given, and answers what the counts need. `seen` is the list's own. */
export type CommentRule = (list: CommentRecord[], seen: Set<string>) => number

/** The comments of a content in pages, and how many there are. Stores hold it, and show it under names of their own. */
export class CommentList implements PagesState {
  loaderStatus: LoadStatus = 'loading'
  loadMoreStatus: LoadStatus = 'success'
  loaderErrorMsg = ''
  comments: readonly CommentRecord[] = []
  total = 0
  /** The last one that came. */
  page = -1
  /** The ids of those that came, and of those that must not. */
  readonly known = new Set<string>()
  /** Answers that were counted as written or deleted. */
  private readonly seen = new Set<string>()
  private latest?: Promise<AnswerListEnvelope>

  readonly pages: StorePages<Page> = new StorePages<Page>(this, {
    ask: async page => {
      const { comments, total } = this
      this.latest = askWithLikes(this.source.likes, () => this.source.askPage(page))
      const reply = await this.latest
      const before = { comments, total }
      return [{ ...reply, list: reply.lst, remain: reply.more, asked: page, before }, page + 1]
    },
    take: (page, isFirst) => this.take(page, isFirst),
  })

  constructor(private readonly source: CommentSource) {
    makeObservable(this, {
      loaderStatus: observable,
      loadMoreStatus: observable,
      comments: observableRef,
      total: observable,
      clear: action,
      addMine: action,
      count: action,
    })
  }

  get more() {
    return this.loaderStatus === 'success' && this.page >= 0 && this.loadMoreStatus !== 'empty'
  }

  /** Of the latest page, whichever it is. */
  get status() {
    return this.loaderStatus === 'success' ? this.loadMoreStatus : this.loaderStatus
  }

  /** Loads the first page. A failure is the caller's too. */
  readonly first = () => {
    runInAction(() => (this.loaderStatus = 'loading'))
    return this.pages.askFirst()
  }

  /** The same for the next one, also where none was announced. */
  readonly next = async () => {
    this.pages.next ??= this.page + 1
    await this.pages.loadMore()
    return this.latest
  }

  private take(page: Page, isFirst: boolean) {
    const { list, n, asked, before } = page
    this.page = asked
    // That nobody has written is something to see.
    if (!list) return true
    this.source.takePage?.(page, isFirst)
    if (isFirst) this.known.clear()
    const fresh = takeNewComments(this.known, list)
    // What was written while the first page was on its way is not on it.
    const written = isFirst ? takeNewComments(this.known, difference(this.comments, before.comments)) : []
    this.comments = isFirst ? [...written, ...fresh] : [...this.comments, ...fresh]
    // What came or went while a later page was on its way is not in its number.
    if (this.hasTotal && n !== undefined && (isFirst || this.total === before.total)) this.total = n + written.length
    return isFirst || fresh.length > 0
  }

  private get hasTotal() {
    return this.source.hasTotal ?? true
  }

  clear() {
    this.pages.close()
    this.page = -1
    this.loaderStatus = 'loading'
    this.comments = []
  }

  addMine(comment: CommentRecord) {
    const list = withMyComment(this.known, this.comments, comment)
    this.count(list.length - this.comments.length)
    this.comments = list
  }

  count(difference: number) {
    // Until the first page has come, nobody here knows how many there are, unless the content itself has told it.
    if (this.page >= 0 || !this.hasTotal) this.total = Math.max(0, this.total + difference)
  }

  readonly showLike = ({ cid, like }: { cid: CommentRecord['id']; like: number }) => applyLike(this.comments, cid, like)

  /** The list stays the same one unless rows came or went: what changes in a comment redraws its row alone. */
  change(rule: CommentRule) {
    return runInAction(() => {
      const list = [...this.comments]
      const result = rule(list, this.seen)
      if (list.length !== this.comments.length) this.comments = list
      return result
    })
  }
}
