import { action, makeObservable, observable, observableRef, runInAction } from 'mobx'
import { mostPages } from '@/core/list/getFilledPage'
import { ListRequests } from '@/core/list/ListRequests'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { err_to_msg } from '@/core/request/RequestError'
import { GossipListStore } from '@/page/content/anonymous/list/GossipListStore'
import type { RemovedEntry } from '@/page/content/anonymous/list/isTargetOf'
import type { FeedEnvelope } from '@/page/record/feed/FeedEnvelope'
import { FeedIntake } from '@/page/record/feed/FeedIntake'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import type { RemovedPosts } from '@/page/record/feed/removedPosts'
import type { Gossip } from '@/page/record/gossip/Gossip'
import type { GossipChange } from '@/page/record/gossip/GossipChange'

/** One page of a column: posts of both kinds, ads, and cards that say by `card_type` what they are. */
export interface ColumnPage {
  list?: readonly FeedItem[]
  /** More entries follow. */
  remain?: boolean | number
  /** Of the first page: stands above the posts. */
  topicPanel?: object
  /** Of the first page. */
  audit_status?: number
  request_id?: string
}

export type AskColumn = (query: { page: number }) => Promise<ColumnPage>

export const emptyText = '空空如也，快来发布首条内容~'

/** The posts of one column of a circle. Its owner knows where they come from, and may have the first page already. */
export class TopicTabFeedListStore extends GossipListStore {
  /** Without fields there is none. */
  topicPanel: object = {}
  /** Of the circle's topics. */
  auditStatus = 0
  private readonly requests = new ListRequests()
  private ask: AskColumn = async () => ({})

  constructor(private readonly hasCardFor?: (item: FeedItem) => unknown) {
    super()
    makeObservable(this, { topicPanel: observableRef, auditStatus: observable })
    // A first load refuses while another is on its way.
    this.loaderStatus = 'success'
  }

  protected override askPage = async (page: number): Promise<FeedEnvelope> => asEnvelope(await this.ask({ page }))

  protected override draws(item: FeedItem) {
    return this.hasCardFor ? Boolean(this.hasCardFor(item)) : true
  }

  /** Loads the first page. What is shown stays until it is here, and when that fails. */
  readonly fetchListData = async (ask: AskColumn = this.ask) => {
    this.ask = ask
    if (this.loaderStatus === 'loading') return
    this.set({ loaderStatus: 'loading' })
    try {
      await this.requests.first(() => ask({ page: 0 }), this.takeAnew)
    } catch (error) {
      this.fail('loaderStatus', error)
    }
  }

  /** The posts come in another order from now on: no other page of the old one is taken. */
  readonly reorder = (ask: AskColumn) => {
    this.requests.drop()
    this.set({ remain: 0, loaderStatus: 'success', loadMoreStatus: 'success' })
    return this.fetchListData(ask)
  }

  override readonly loadMoreData = async (ask: AskColumn = this.ask) => {
    if (this.loadMoreStatus === 'loading') return
    try {
      for (let asked = 0; asked < mostPages && this.remain > 0; asked++) {
        const before = this.list.length
        this.set({ loadMoreStatus: 'loading' })
        const page = await this.requests.next(() => ask({ page: this.page + 1 }), this.takeNextPage)
        if (!page || this.list.length > before) return
      }
    } catch (error) {
      this.fail('loadMoreStatus', error)
    }
  }

  /** Takes the first page that came with the circle. */
  readonly initData = (page: ColumnPage = {}) => this.show(page)

  /** Shows exactly this, whatever is on its way. */
  readonly reset = action((saved: ColumnPage & { page?: number }) => {
    this.requests.drop()
    this.intake = new FeedIntake()
    this.show(saved)
    this.set({ page: saved.page ?? 0, auditStatus: saved.audit_status ?? 0 })
  })

  /** Other posts will come: none that is on its way belongs here. */
  readonly clear = () => {
    this.requests.drop()
    this.intake = new FeedIntake()
    this.set({ list: [], page: 0, remain: 0, loaderStatus: 'success', loadMoreStatus: 'success' })
  }

  override readonly close = () => this.requests.drop()

  /** The member has just published it: it stands above all posts, and below the cards at the top. Answers whether it is new. */
  readonly insertItem = (item: FeedItem) => {
    // A later page will bring it too.
    const [fresh] = this.intake.take({ feeds: [item] })
    if (!fresh) return false
    const at = Math.max(0, this.list.findIndex(isPost))
    this.set({ list: [...this.list.slice(0, at), fresh, ...this.list.slice(at)] })
    if (this.loaderStatus === 'empty') this.set({ loaderStatus: 'success' })
    return true
  }

  readonly changeAuditStatus = (auditStatus: number) => this.set({ auditStatus })

  readonly updateGossipData = (change: GossipChange) => this.updateGossipFeedAction(change)

  readonly updateItem = (item: Gossip) => this.updateList(item)

  override deleteFeed(post: RemovedPosts) {
    this.takeOut(() => super.deleteFeed(post))
  }

  override deleteGossip(target: RemovedEntry) {
    this.takeOut(() => super.deleteGossip(target))
  }

  protected override prepareItems(envelope: FeedEnvelope, intake: FeedIntake) {
    const { taken } = intake
    // Cards have no number: one of each kind is enough.
    const isFirstOfKind = (item: FeedItem) => {
      const kind = item.id === undefined && kindOf(item)
      return !kind || (!taken.has(String(kind)) && taken.add(String(kind)))
    }
    return super.prepareItems({ ...envelope, feeds: envelope.feeds?.filter(isFirstOfKind) }, intake)
  }

  private get hasPanel() {
    return Object.keys(this.topicPanel).length > 0
  }

  private readonly takeAnew = action((page: ColumnPage) => {
    this.intake = new FeedIntake()
    this.set({ topicPanel: page.topicPanel ?? {}, auditStatus: page.audit_status ?? 0 })
    this.show(page)
    // The screen is not full yet.
    if (this.hasPanel || this.list.length === 0) this.loadMoreData()
  })

  private readonly takeNextPage = (page: ColumnPage) => {
    const remain = Number(page.remain ?? 0)
    const fresh = this.prepareItems(asEnvelope(page), this.intake)
    this.set({
      ...{ remain, page: this.page + 1, loadMoreStatus: remain > 0 ? 'success' : 'empty' },
      ...(fresh.length > 0 && { list: [...this.list, ...fresh] }),
    })
  }

  private show(page: ColumnPage) {
    const remain = Number(page.remain ?? 0)
    const isEmpty = !page.list?.length && !this.hasPanel && remain <= 0
    this.set({
      ...{ list: this.prepareItems(asEnvelope(page), this.intake), page: 0, remain },
      ...{ loaderStatus: isEmpty ? 'empty' : 'success', loaderErrorMsg: isEmpty ? emptyText : '' },
      loadMoreStatus: remain > 0 ? 'success' : 'empty',
    })
  }

  private takeOut(remove: () => void) {
    const { length } = this.list
    remove()
    if (length > 0 && this.list.length === 0) this.set({ loaderStatus: 'empty', loaderErrorMsg: emptyText })
  }

  private fail(status: 'loaderStatus' | 'loadMoreStatus', error: unknown) {
    this.set({ [status]: 'error' as LoadStatus, loaderErrorMsg: err_to_msg(error, '加载失败') })
  }

  private set(fields: Partial<TopicTabFeedListStore>) {
    runInAction(() => Object.assign(this, fields))
  }
}

const asEnvelope = ({ list, remain, request_id }: ColumnPage): FeedEnvelope => ({
  feeds: list && [...list],
  remain: Number(remain ?? 0),
  request_id,
})

/** Nothing for ads: there may be several. */
const kindOf = ({ card_type, type }: FeedItem & { card_type?: unknown; type?: unknown }) =>
  card_type || (type !== 'ad_show' && type)

const isPost = ({ id, egid, style1, isFeed }: FeedItem & { isFeed?: unknown }) =>
  Boolean((id && egid) || isFeed || style1)
