import { makeObservable, observable, runInAction } from 'mobx'
import { ListRequests } from '@/core/list/ListRequests'
import { err_to_msg, type RequestError } from '@/core/request/RequestError'
import { isSameId } from '@/core/util/isSameId'
import { GossipListStore } from '@/page/content/anonymous/list/GossipListStore'
import { isCard } from '@/page/content/anonymous/list/isTargetOf'
import { type CircleFeedsParams, getFeedsApi } from '@/page/content/circle/api/companyCircleApi'
import { isGossip } from '@/page/content/circle/circleEntryKinds'
import { drawsInCircle } from '@/page/content/circle/item/drawsInCircle'
import { newPosts } from '@/page/content/publish/queue/newPosts'
import { type PublishedFromPage, publishedFromPage } from '@/page/content/publish/queue/publishedFromPage'
import type { CompanyCircleFeedsReply } from '@/page/record/circle/CompanyCircleFeedsReply'
import { FeedIntake } from '@/page/record/feed/FeedIntake'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { asFeedPage } from '@/page/record/gossip/GossipPage'

/** What is written under one tab of a circle. Its first page often comes with the circle itself: see `seed`. */
export class CompanyCircleListStore extends GossipListStore {
  /** The circle whose posts these are. */
  webcid = ''
  visibility = ''
  exColleagueTalkTabStatus = 0
  private readonly requests = new ListRequests()
  private readonly isNew = newPosts()

  constructor() {
    super()
    makeObservable(this, { webcid: observable, visibility: observable, exColleagueTalkTabStatus: observable })
  }

  protected ask(params: CircleFeedsParams): Promise<CompanyCircleFeedsReply> {
    return getFeedsApi(params)
  }

  /** Of the fields with which a page is asked for, the one that names the circle. */
  protected circleOf({ webcid = '' }: CircleFeedsParams) {
    return String(webcid)
  }

  /** Until then the next page that is asked for tells it. */
  protected get knowsCircle() {
    return this.webcid !== ''
  }

  protected override draws(item: FeedItem) {
    return drawsInCircle(item)
  }

  protected override async askPage(page: number) {
    return asFeedPage(await this.ask({ webcid: this.webcid, page }))
  }

  /** A first page is asked for, here or with the circle. */
  readonly awaitFirstPage = () => {
    this.newcomers = []
  }

  /** Takes the first page that came with the circle. */
  seed(reply: CompanyCircleFeedsReply, circle: string) {
    this.requests.drop()
    runInAction(() => {
      this.webcid = circle
      this.takeFirstPage(reply)
      const { data = [], remain, ex_colleague_talk_tab_status } = reply
      const isEmpty = data.length === 0 && !remain && !ex_colleague_talk_tab_status
      this.loaderStatus = isEmpty ? 'empty' : 'success'
      this.loadMoreStatus = remain || isEmpty ? 'success' : 'empty'
    })
  }

  /** Whatever is on its way belongs to another circle. */
  clear() {
    this.requests.drop()
    runInAction(() =>
      Object.assign(this, { list: [], page: 0, remain: 0, loaderStatus: 'loading', loadMoreStatus: 'success' }),
    )
  }

  /** Loads the first page, after the list was emptied or its circle has changed. */
  readonly getList = async (params: CircleFeedsParams) => {
    this.requests.drop()
    this.awaitFirstPage()
    runInAction(() =>
      Object.assign(this, { webcid: this.circleOf(params), loaderStatus: 'success', loadMoreStatus: 'loading' }),
    )
    try {
      const reply = await this.requests.first(
        () => this.ask(params),
        reply => this.takeAnew(reply),
      )
      return reply && { data: reply.data, remain: reply.remain }
    } catch (error) {
      this.fail('loaderStatus', error)
      runInAction(() => (this.loadMoreStatus = 'success'))
    }
  }

  /** Answers what the server says besides. */
  readonly loadMore = async (params: CircleFeedsParams) => {
    if (this.loadMoreStatus === 'loading') return
    runInAction(() => {
      this.loadMoreStatus = 'loading'
      if (!this.knowsCircle) this.webcid = this.circleOf(params)
    })
    try {
      let isOwn = false
      const reply = await this.requests.next(
        () => this.ask(params),
        reply => {
          isOwn = this.circleOf(params) === this.webcid
          if (isOwn) this.takeNextPage(reply)
          else runInAction(() => (this.loadMoreStatus = 'success'))
        },
      )
      return isOwn ? reply : undefined
    } catch (error) {
      this.fail('loadMoreStatus', error)
    }
  }

  /** Loads the first page anew. What is shown stays until it is here, and when that fails: then it rejects. */
  readonly reloadList = async (params: CircleFeedsParams, guide?: FeedItem) => {
    this.awaitFirstPage()
    try {
      return await this.requests.first(
        () => this.ask(params),
        reply => this.takeAnew({ ...reply, visibility: this.visibility }, guide),
      )
    } catch (error) {
      const message = (error as RequestError).err_code ? err_to_msg(error, '加载失败') : '加载失败'
      // It has overtaken the first load, whose answer no longer counts: nothing else would end that.
      const wasLoading = this.loadMoreStatus === 'loading' && !this.requests.isAskingNext
      // A first page that had failed before is still missing.
      const isMissing = wasLoading || this.loaderStatus === 'error'
      runInAction(() => {
        this.loaderStatus = isMissing ? 'error' : 'success'
        if (wasLoading) this.loadMoreStatus = 'success'
        this.loaderErrorMsg = message
      })
      throw { ...(error as RequestError), message }
    }
  }

  /** What the member has written from this page, unless they have gone to another circle since. */
  readonly publishedHere = (event: PublishedFromPage, react_id: string) => {
    const published = publishedFromPage(event, react_id)
    const { webcid, combo_id } = published?.extraInfomation ?? {}
    const circle = combo_id || webcid
    return circle && this.webcid && !isSameId(circle, this.webcid) ? undefined : published
  }

  /** The member has written a post from this page: it stands above the first one, and below the cards at the top. */
  readonly insertPublishedGossip = (
    event: PublishedFromPage,
    react_id: string,
    callback?: (published: { gossip: FeedItem; extraInfomation: Record<string, unknown> }) => void,
  ) => {
    const published = this.publishedHere(event, react_id)
    // One that was deleted since does not come back when the host tells of it once more.
    if (!published || !this.isNew(published.gossip)) return
    this.insertGossip(published.gossip)
    callback?.(published)
  }

  protected insertGossip(gossip: FeedItem) {
    if (this.list.some(({ id }) => isSameId(id, gossip.id))) return
    const [fresh = gossip] = this.intake.take({ feeds: [gossip] })
    this.newcomers = [fresh, ...this.newcomers]
    runInAction(() => (this.list = aboveFirstPost(this.list, [fresh])))
  }

  /** The new entries of a page. With the word "reload" they begin the list anew. */
  override readonly handleFeedsData = (feeds: FeedItem[] = [], mode?: string) =>
    this.place({ data: feeds }, mode === 'reload')

  readonly filterTopGossips = async (feeds: readonly FeedItem[] = [], _circle?: string) => withoutShownInCards(feeds)

  /** Puts the posts of a first page into the list, and what the page says of the circle into the store. */
  protected takeFirstPage(reply: CompanyCircleFeedsReply) {
    const { remain, visibility = '', ex_colleague_talk_tab_status = 0 } = reply
    const items = this.place({ ...reply, data: withoutShownInCards(reply.data) }, true)
    this.list = aboveFirstPost(items, this.missingOwn())
    this.page = 0
    this.remain = Number(remain ?? 0)
    this.visibility = visibility
    this.exColleagueTalkTabStatus = ex_colleague_talk_tab_status
  }

  private takeAnew(reply: CompanyCircleFeedsReply, guide?: FeedItem) {
    runInAction(() => {
      this.takeFirstPage(reply)
      if (guide) this.insertGossip(guide)
      const hasMore = this.remain > 0
      this.loaderStatus = this.list.length > 0 || hasMore ? 'success' : 'empty'
      this.loadMoreStatus = hasMore ? 'success' : 'empty'
    })
  }

  private takeNextPage(reply: CompanyCircleFeedsReply) {
    runInAction(() => {
      this.list = [...this.list, ...this.place(reply, false)]
      this.page += 1
      this.remain = Number(reply.remain ?? 0)
      this.loadMoreStatus = this.remain > 0 ? 'success' : 'empty'
    })
  }

  private place({ data: feeds, request_id }: CompanyCircleFeedsReply, isFirst: boolean) {
    if (isFirst) this.intake = new FeedIntake()
    return this.prepareItems({ feeds, request_id }, this.intake)
  }

  private fail(status: 'loaderStatus' | 'loadMoreStatus', error: unknown) {
    runInAction(() => Object.assign(this, { [status]: 'error', loaderErrorMsg: err_to_msg(error, '加载失败') }))
  }
}

/** What the member has written stands below the cards at the top. */
function aboveFirstPost(list: readonly FeedItem[], own: readonly FeedItem[]) {
  const at = Math.max(0, list.findIndex(isGossip))
  return [...list.slice(0, at), ...own, ...list.slice(at)]
}

/** A card at the top shows some posts by itself: they do not come again below it. */
function withoutShownInCards(feeds: readonly FeedItem[] = []) {
  const shown = feeds.filter(isCard).flatMap(card => (card as { gossips?: FeedItem[] }).gossips ?? [])
  return shown.length > 0 ? feeds.filter(({ id }) => !shown.some(post => isSameId(post.id, id))) : [...feeds]
}
