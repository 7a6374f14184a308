/*
 * Keeps two lists that belong together: companies the member has rated and companies still open to
 * a rating. Both come from one request, which is repeated after a deletion and when a rating or a
 * work experience changes. Removals are also applied locally at once, moving the company of the
 * removed rating into the open list. Failures replace the page only while no answer has been
 * shown; later ones leave the lists as they were.
 */
import { uniqBy } from 'es-toolkit'
import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import { hearAll } from '@/core/events/broadcastOf'
import { companyReviewed } from '@/core/events/companyReviewed'
import { ListRequests } from '@/core/list/ListRequests'
import { toast } from '@/core/message/toast'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { err_to_msg } from '@/core/request/RequestError'
import { isSameId } from '@/core/util/isSameId'
import { type CompanyToRate, deleteReview, getOwnRatings } from '@/page/company/review/myRatingsRequests'
import { ratingIn } from '@/page/company/review/ratingIn'
import { FeedListBase } from '@/page/content/feed/list/FeedListBase'
import { hearGossipRemoved } from '@/page/content/gossip/gossipRemoved'
import { expChanged } from '@/page/person/editExperience'
import { sendFeedDeleteBroadcast } from '@/page/post/actions/feedNews'
import { sendGossipDeleteBroadcast } from '@/page/post/actions/sendGossipDeleteBroadcast'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { withoutFeed, withoutGossip } from '@/page/record/feed/feedChanges'
import { isGossip } from '@/page/record/feed/getCardType'
import type { RemovedPosts } from '@/page/record/feed/removedPosts'

type Ratings = Awaited<ReturnType<typeof getOwnRatings>>

/** The company of a rating that has gone: the member may rate it anew. */
function companyOf(item: FeedItem): CompanyToRate[] {
  const { review, icon: logo } = ratingIn(item)
  const { webcid, company_name: cname, total = 0 } = review
  // Ratings count in tenths, the open list in stars: a total of 45 becomes 4.5. Without a webcid
  // there is no company to offer, hence the empty array for flatMap.
  return webcid ? [{ webcid, cname, logo, scores: { total: total / 10 } }] : []
}

/** The companies that the member has rated, and those that wait for it. */
export class MyRatingsStore extends FeedListBase {
  needReviewList: readonly CompanyToRate[] = []
  /** A work experience still has to be verified. */
  needJudgeExp = false
  /** The member has none. */
  WorkExpEmpty = false
  /** The first answer has come, or has failed. */
  inited = false
  private readonly requests = new ListRequests()

  constructor() {
    super()
    makeObservable(this, {
      needReviewList: observableRef,
      needJudgeExp: observable,
      WorkExpEmpty: observable,
      inited: observable,
    })
  }

  get reviewedList() {
    return this.list
  }

  /** Rejects when it fails. What was there stays. */
  readonly getMyRatings = async () => {
    try {
      await this.requests.first(getOwnRatings, ratings =>
        runInAction(() => {
          this.setRatings(ratings)
          Object.assign(this, { inited: true, loaderStatus: 'success' })
        }),
      )
    } catch (error) {
      // load sets 'loading' beforehand, so a failed retry shows the error as well. A reload in the
      // background finds 'success' and changes neither status nor lists.
      const isFirst = this.loaderStatus !== 'success'
      runInAction(() => {
        this.inited = true
        if (isFirst) Object.assign(this, { loaderStatus: 'error', loaderErrorMsg: err_to_msg(error, '加载失败') })
      })
      // Passed on for callers that await getMyRatings; reload is the one that swallows it.
      throw error
    }
  }

  /** With the page's loader in the place of the list. */
  readonly load = () => {
    runInAction(() => (this.loaderStatus = 'loading'))
    return this.reload()
  }

  setRatings({ reviewedList: list, ...others }: Ratings) {
    // The other fields are assigned under the names they have in the reply, so these must match
    // the fields of the store.
    runInAction(() => Object.assign(this, { list, ...others }))
  }

  readonly deleteRating = async (review_id: number | string) => {
    try {
      await deleteReview(review_id)
    } catch (error) {
      // Nothing is removed or broadcast when the server refuses.
      return toast_error_handler(error)
    }
    toast('删除成功')
    // Looked up before the broadcast and the reload, either of which may take the item out of the
    // list. An id that is not found is broadcast as a feed.
    const item = this.list.find(({ id }) => isSameId(id, review_id))
    if (item && isGossip(item)) sendGossipDeleteBroadcast({ id: review_id })
    else sendFeedDeleteBroadcast({ fid: review_id })
    await this.reload()
  }

  override deleteFeed(removed: RemovedPosts) {
    this.removeFeedItem(withoutFeed(this.list, removed))
  }

  override deleteGossip({ id }: { id?: FeedItem['id'] }) {
    this.removeFeedItem(withoutGossip(this.list, id))
  }

  protected override listenBesides() {
    return hearAll(
      companyReviewed.hear(this.reload),
      expChanged.hear(this.reload),
      hearGossipRemoved(({ id, gid = id }) => this.deleteGossip({ id: gid })),
    )
  }

  /** Nobody has asked for it: what was there serves when it fails. */
  private readonly reload = () => this.getMyRatings().catch(() => undefined)

  private removeFeedItem(rest: readonly FeedItem[]) {
    // Compared by identity and before the list is replaced, since afterwards the removed items
    // could no longer be told.
    const gone = this.list.filter(item => !rest.includes(item))
    // The first entry for a company wins, so one that was already waiting keeps its data. String
    // makes 12 and '12' the same company.
    this.needReviewList = uniqBy([...this.needReviewList, ...gone.flatMap(companyOf)], ({ webcid }) => String(webcid))
    this.list = rest
  }
}
