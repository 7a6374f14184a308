import { makeObservable, observableRef, runInAction } from 'mobx'
import { StorePages } from '@/core/list/StorePages'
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
  private readonly cards = new StorePages(this, {
    ask: async page => {
      const { cards: list, has_more: remain } = await this.fetchList(page).catch((error): CardPage => {
        // Who has no such posts yet need not learn that they could not be looked up.
        if (this.query.listType === 'mine') return {}
        throw error
      })
      return [{ list, remain, page }, page + 1]
    },
    take: ({ list, remain, page }, isFirst) => {
      if (isFirst) this.intake = new FeedIntake()
      const rows = this.prepareItems({ feeds: list as FeedItem[] }, this.intake)
      this.list = isFirst ? rows : [...this.list, ...rows]
      this.page = page
      this.remain = remain ? 1 : 0
      // Posts may still follow where a page has none.
      return !isFirst || rows.length > 0 || this.remain > 0
    },
  })
  override readonly loadMoreData = this.cards.loadMore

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
    this.cards.close()
    runInAction(() => Object.assign(this, { loaderStatus: 'loading', loadMoreStatus: 'loading' }))
    await this.cards.askFirst().catch(() => runInAction(() => (this.loadMoreStatus = 'success')))
  }

  readonly refreshData = this.initData

  readonly changeSort = async (sortMode: string) => {
    if (isSameId(sortMode, this.query.sortMode)) return
    this.setQuery({ sortMode })
    this.cards.next = undefined
    runInAction(() => Object.assign(this, { list: [], page: 0, remain: 0 }))
    await this.initData()
  }
}
