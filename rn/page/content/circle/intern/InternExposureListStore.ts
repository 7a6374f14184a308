import { makeObservable, observableRef, runInAction } from 'mobx'
import { mostPages } from '@/core/list/getFilledPage'
import { ListRequests } from '@/core/list/ListRequests'
import { err_to_msg } from '@/core/request/RequestError'
import { isSameId } from '@/core/util/isSameId'
import { GossipListStore } from '@/page/content/anonymous/list/GossipListStore'
import {
  getInternExposePosts,
  getInternRecruitPosts,
  getMyInternExposePosts,
} from '@/page/content/circle/api/internApi'
import { FeedIntake } from '@/page/record/feed/FeedIntake'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { asFeedPage } from '@/page/record/gossip/GossipPage'

const usualQuery = {
  uid: '',
  /** The company that interns want to come to. */
  targetCircleCid: '',
  pageSize: 10,
  /** "expose" for their posts, "mine" for the member's own; all else is companies that look for interns. */
  listType: 'expose',
  sortMode: '0',
}

type Query = typeof usualQuery
type CardPage = Awaited<ReturnType<typeof getMyInternExposePosts>>

/** Posts by which interns and big companies find each other. */
export class InternExposureListStore extends GossipListStore {
  query: Query = usualQuery
  private readonly requests = new ListRequests()

  constructor() {
    super()
    makeObservable(this, { query: observableRef })
  }

  readonly setQuery = (change: Partial<Query>) => runInAction(() => (this.query = { ...this.query, ...change }))

  readonly fetchList = (page: number): Promise<CardPage> => {
    const { uid: u, pageSize: count, listType, sortMode: sort_mode, targetCircleCid: target_circle_cid } = this.query
    if (listType === 'expose') return getInternExposePosts({ u, page, count, sort_mode, target_circle_cid })
    return listType === 'mine' ? getMyInternExposePosts({ u, page, count }) : getInternRecruitPosts({ u, page, count })
  }

  /** The server sends nothing but posts here. */
  protected override draws() {
    return true
  }

  protected override async askPage(page: number) {
    const { cards: data, has_more } = await this.fetchList(page)
    return asFeedPage({ data, remain: Number(Boolean(has_more)) })
  }

  readonly initData = async () => {
    this.requests.drop()
    runInAction(() => Object.assign(this, { loaderStatus: 'loading', loadMoreStatus: 'loading' }))
    try {
      await this.requests.first(
        () => this.fetchList(0),
        reply => this.takeCards(reply, 0),
      )
      // Nobody scrolls to the end of a list without rows.
      for (let asked = 0; asked < mostPages && this.list.length === 0 && this.loadMoreStatus === 'success'; asked++)
        await this.loadMoreData()
    } catch (error) {
      const loaderErrorMsg = err_to_msg(error, '加载失败')
      const none = { list: [], page: 0, remain: 0, loaderStatus: 'empty', loadMoreStatus: 'empty' }
      const failed = { loaderStatus: 'error', loadMoreStatus: 'success', loaderErrorMsg }
      runInAction(() => Object.assign(this, this.isOwn ? none : failed))
    }
  }

  readonly refreshData = this.initData

  override readonly loadMoreData = async () => {
    if (!this.remain || this.loadMoreStatus === 'loading') return
    runInAction(() => (this.loadMoreStatus = 'loading'))
    const page = this.page + 1
    try {
      await this.requests.next(
        () => this.fetchList(page),
        reply => this.takeCards(reply, page),
      )
    } catch (error) {
      const failed = { loadMoreStatus: 'error', loaderErrorMsg: err_to_msg(error, '加载失败') }
      runInAction(() => Object.assign(this, this.isOwn ? { remain: 0, loadMoreStatus: 'empty' } : failed))
    }
  }

  readonly changeSort = async (sortMode: string) => {
    if (isSameId(sortMode, this.query.sortMode)) return
    this.setQuery({ sortMode })
    runInAction(() => Object.assign(this, { list: [], page: 0, remain: 0 }))
    await this.initData()
  }

  /** Who has no such posts yet need not learn that they could not be looked up. */
  private get isOwn() {
    return this.query.listType === 'mine'
  }

  private takeCards({ cards = [], has_more }: CardPage, page: number) {
    if (page === 0) this.intake = new FeedIntake()
    const rows = this.prepareItems({ feeds: cards as FeedItem[] }, this.intake)
    const remain = has_more ? 1 : 0
    runInAction(() => {
      this.list = page === 0 ? rows : [...this.list, ...rows]
      Object.assign(this, { page, remain, loadMoreStatus: remain ? 'success' : 'empty' })
      if (page === 0) this.loaderStatus = rows.length > 0 || remain ? 'success' : 'empty'
    })
  }
}
