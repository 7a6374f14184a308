/*
 * Keeps the state behind one company's reviews: its score, tags, company card, a rating just
 * published, and a paged list that puts folded reviews last. Opening runs the side requests
 * together, sets inited once they have settled, then loads the first page. Each side request turns
 * its own failure into a toast, so one that fails does not hold back the list. Paging runs through
 * pages, which gets replies from getData and merges them in take. What a request asks for lies
 * partly in opening and partly in content_tag_id, so both must be set before a load. Broadcasts
 * about ratings and removals change the same state.
 */
import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import { hearAll } from '@/core/events/broadcastOf'
import { companyReviewed } from '@/core/events/companyReviewed'
import { StorePages } from '@/core/list/StorePages'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { currentPage } from '@/core/page/currentPage'
import { isSameId } from '@/core/util/isSameId'
import type { CompanyCardRecord } from '@/page/company/CompanyCardRecord'
import { askBillboard } from '@/page/company/data/askBillboard'
import type { CompanyBillboard } from '@/page/company/data/companyPageRecords'
import { type RatingRecord, ratingPublished } from '@/page/company/review/ratingPublished'
import {
  getRatedCompany,
  getReviews,
  getReviewTags,
  type ReviewQuery,
  type ReviewTag,
} from '@/page/company/review/reviewRequests'
import { FeedListBase } from '@/page/content/feed/list/FeedListBase'
import { hearGossipRemoved } from '@/page/content/gossip/gossipRemoved'
import { followCompanies } from '@/page/network/followCompany'
import { feedDeleted } from '@/page/post/actions/feedBroadcasts'
import { gossipDeleted } from '@/page/post/actions/gossipBroadcasts'
import { FeedIntake } from '@/page/record/feed/FeedIntake'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { isBy } from '@/page/record/feed/removedPosts'

type Place = Pick<ReviewQuery, 'page' | 'suffix'>

/** What a page with ratings was opened with. */
export interface ReviewsOpening extends Pick<ReviewQuery, 'webcid' | 'on_job' | 'top_review_id' | 'content_tag_id'> {
  /** The way here leads back to the editor: the button would open it twice. */
  ratingButtonInitialHide?: boolean
}

/** The member's own: posts name their author, anonymous ones say so. */
const isOwn = (item: FeedItem) => Boolean(item.is_my_gossip) || isBy(item, currentPage.auth_info.u)

/** How members rate one company. */
export class CompanyReviewListStore extends FeedListBase {
  /** What stands above the reviews is here, or has failed. */
  inited = false
  companyInfo?: CompanyCardRecord = undefined
  /**
   * Observed by reference, so a change has to put a new object here, as updateBillboardData does.
   */
  billboardData: CompanyBillboard = {}
  tags: readonly ReviewTag[] = []
  content_tag_id: ReviewQuery['content_tag_id'] = undefined
  /** The member's rating, until the list has it from the server. */
  publishData?: RatingRecord = undefined
  foldCount = 0
  foldRemain = 0
  /** The folded reviews are shown, after all others. */
  expanded = false

  private opening: ReviewsOpening = {}
  private feedTimestamp: ReviewQuery['timestamp']
  private intake = new FeedIntake()
  /**
   * Membership goes by object identity. The set is not among the fields made observable below, so
   * items are added to it before the list that contains them is replaced.
   */
  private folded = new WeakSet<FeedItem>()

  /**
   * Has to stand above retry, whose initial value is read from this field while the instance is
   * being built.
   */
  readonly pages = new StorePages(this, {
    ask: (place: Place | 0) => this.getData(place || { page: 0 }),
    take: ({ list = [], suffix, remain = 0, fold_count = 0, timestamp }, isFirst) => {
      if (isFirst) {
        Object.assign(this, { list: [], expanded: false, foldCount: fold_count, feedTimestamp: timestamp })
        this.intake = new FeedIntake()
        // One own item on the first page is enough; later pages are not searched for it.
        if (list.some(isOwn)) this.publishData = undefined
      }
      const fresh = this.intake.take({ feeds: list })
      if (suffix) for (const item of fresh) this.folded.add(item)
      // Folded pages count down apart from the others, so the remain of the ordinary list is left
      // as it was.
      Object.assign(this, suffix ? { foldRemain: remain } : { remain })
      this.list = [...this.list, ...fresh]
      // An empty first page still counts as content when reviews are folded: no items with
      // fold_count 3 gives true, with fold_count 0 undefined.
      return fresh.length > 0 || (isFirst && fold_count > 0) || undefined
    },
  })

  constructor() {
    super()
    makeObservable(this, {
      inited: observable,
      companyInfo: observableRef,
      billboardData: observableRef,
      tags: observableRef,
      content_tag_id: observable,
      publishData: observableRef,
      foldCount: observable,
      foldRemain: observable,
      expanded: observable,
    })
  }

  get feeds() {
    return this.list.filter(item => !this.folded.has(item))
  }

  get foldFeeds() {
    return this.list.filter(item => this.folded.has(item))
  }

  /** For a page of its own. */
  readonly init = (opening: ReviewsOpening) => this.open(opening, this.getCompanyData)

  /** On the home of a company, which tells of that itself. */
  readonly companyIndexInit = (opening: ReviewsOpening) => this.open(opening)

  private async open(opening: ReviewsOpening, getCompany?: typeof this.getCompanyData) {
    this.opening = opening
    // Replaces the initial retry, which loads the list alone, by one that repeats the side
    // requests too.
    this.retry = () => this.open(opening, getCompany)
    this.set({ loaderStatus: 'loading' })
    // Without getCompany its place in the array is undefined, which Promise.all takes as settled.
    await Promise.all([getCompany?.(opening), this.getBillboardData(opening), this.getTags(opening)])
    this.set({ inited: true })
    await this.loadData({ page: 0, ...opening })
  }

  /** What failed may have been more than the list. */
  retry: () => Promise<unknown> = this.pages.load

  /**
   * Tags and company card are not asked for again.
   */
  readonly refresh = () => Promise.all([this.getBillboardData(this.opening), this.pages.refresh()])

  readonly getCompanyData = (company: ReviewsOpening) =>
    load(async () => {
      const companyInfo = await getRatedCompany(company)
      this.set({ companyInfo })
    })

  readonly getBillboardData = ({ webcid, ratingButtonInitialHide }: ReviewsOpening) =>
    load(async () => {
      const billboard = await askBillboard('cooperation/get_billboard_score_v3', { webcid })
      // The hiding is applied to each answer, so a refresh cannot bring the button back while this
      // opening lasts.
      const can_review = !ratingButtonInitialHide && billboard.can_review
      this.set({ billboardData: { ...billboard, can_review } })
    })

  readonly getTags = (company: ReviewsOpening) =>
    load(async () => {
      // A reply without data clears the tags, while a failed request leaves the former ones.
      const { data: tags = [] } = await getReviewTags(company)
      this.set({ tags })
    })

  /** The first page with what it depends on; without that, the next one. */
  readonly loadData = (first?: Place & Pick<ReviewQuery, 'on_job' | 'top_review_id' | 'content_tag_id'>) => {
    if (!first) return this.pages.loadMore()
    const { on_job, top_review_id, content_tag_id } = first
    // getData reads on_job and top_review_id from here, but the tag from the observable field,
    // because chooseTag changes that one by itself.
    this.opening = { ...this.opening, on_job, top_review_id }
    this.set({ content_tag_id })
    return this.pages.load()
  }

  /** Shows what is about this alone; the one that is chosen already, everything again. */
  readonly chooseTag = (id: ReviewTag['id']) => {
    // With tag 5 chosen, pressing 5 gives undefined and pressing 7 gives 7. List and foldCount are
    // emptied before asking, so no reviews of the former choice remain in the meantime.
    this.set({ content_tag_id: isSameId(id, this.content_tag_id) ? undefined : id, list: [], foldCount: 0 })
    return this.pages.startOver()
  }

  readonly onPressExpand = () => {
    this.set({ expanded: true, loadMoreStatus: 'success' })
    // The folded reviews have pages of their own, counted from 0 again. The suffix goes along from
    // place to place, so later pages stay among them.
    this.pages.next = { page: 0, suffix: 'fold' }
    return this.pages.loadMore()
  }

  readonly updateBillboardData = (change: CompanyBillboard) =>
    this.set({ billboardData: { ...this.billboardData, ...change } })

  readonly clearPublishData = () => this.set({ publishData: undefined })

  protected override listenBesides() {
    // Ratings are broadcast for whatever company was rated; those for another one than this store
    // was opened with are passed over.
    const isMeant = ({ webcid }: { webcid?: unknown }) => isSameId(webcid, this.opening.webcid)
    return hearAll(
      ratingPublished.hear(rating => {
        if (isMeant(rating)) this.set({ publishData: rating.publishData })
      }),
      companyReviewed.hear(rating => {
        if (isMeant(rating)) this.takeOwn()
      }),
      feedDeleted.hear(this.askWhetherFree),
      gossipDeleted.hear(this.askWhetherFree),
      hearGossipRemoved(({ id, gid = id }) => this.deleteGossip({ id: gid })),
      followCompanies<CompanyCardRecord>()(change => {
        if (this.companyInfo) change([this.companyInfo])
      }),
      this.pages.close,
    )
  }

  private takeOwn() {
    this.updateBillboardData({ can_review: false })
    // It may be about something else than what the member looks at.
    this.set({ content_tag_id: undefined })
    // A failure here is swallowed, as the member did not ask for this load. Before inited nothing
    // is requested, since open still has its own first page to load.
    if (this.pages.isShown) this.pages.askFirst().catch(() => undefined)
    else if (this.inited) this.pages.load()
  }

  /** Whoever takes a rating back may write another one. */
  private readonly askWhetherFree = async () => {
    if (this.billboardData.can_review || this.opening.ratingButtonInitialHide) return
    // This does not reject when the request fails; can_review then stays false and publishData is
    // kept.
    await this.getBillboardData(this.opening)
    if (this.billboardData.can_review) this.clearPublishData()
  }

  private async getData({ page, suffix }: Place) {
    const { webcid, on_job, top_review_id } = this.opening
    const { content_tag_id, feedTimestamp } = this
    const query = { webcid, on_job, top_review_id, content_tag_id, page, suffix }
    // Page 0 without suffix sends no timestamp and brings a new one, which take stores. Page 1
    // sends the stored one, and so does page 0 with the suffix 'fold', because it continues the
    // same list.
    const reply = await getReviews({ ...query, timestamp: page || suffix ? feedTimestamp : undefined })
    const next: Place = { page: page + 1, suffix }
    return [{ ...reply, list: reply.feeds, suffix }, next] as const
  }

  private set(fields: Partial<CompanyReviewListStore>) {
    // Many callers get here after an await, outside of any action; one action also lets several
    // fields change together.
    runInAction(() => Object.assign(this, fields))
  }
}

/**
 * The promise resolves even after a failure, so callers have to look at the state to learn whether
 * anything came.
 */
const load = (loading: () => Promise<void>) => loading().catch(toast_error_handler)
