import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import { hearAll } from '@/core/events/broadcastOf'
import { StorePages } from '@/core/list/StorePages'
import { isSameId } from '@/core/util/isSameId'
import { type ContentSubTab, getEnterpriseListApi, getFeedListApi } from '@/page/company/content/contentRequests'
import { FeedListBase } from '@/page/content/feed/list/FeedListBase'
import { hearGossipRemoved } from '@/page/content/gossip/gossipRemoved'
import { FeedIntake } from '@/page/record/feed/FeedIntake'
import type { FeedItem } from '@/page/record/feed/FeedItem'

type ContentOrder = 'hot' | 'time'

/** Posts about a company: what the community says of it, or what it says itself. */
export class CompanyContentListStore extends FeedListBase {
  tabs: readonly ContentSubTab[] = []
  currentTab: ContentSubTab['tab_id'] = undefined
  /** Until the member chooses one, that of the server. */
  sortBy?: ContentOrder = undefined
  private intake = new FeedIntake()

  readonly pages = new StorePages(this, {
    ask: async (page: number) => {
      const chosen = { sort_by: this.sortBy, tab_id: this.currentTab }
      const reply = await this.fetchListApi({ page, count: 10, ...chosen, ...this.baseParams })
      return [{ ...reply, list: reply.feeds }, page + 1] as const
    },
    take: ({ tabs = [], current_tab, ...envelope }, isFirst) => {
      const isOpening = this.loaderStatus === 'loading'
      if (isOpening) Object.assign(this, { tabs, currentTab: current_tab })
      if (isFirst) Object.assign(this, { list: [], intake: new FeedIntake() })
      const fresh = this.intake.take({ feeds: envelope.feeds, request_id: envelope.request_id })
      this.list = [...this.list, ...fresh]
      // Without a part to stand in, a list counts as empty. What has come is shown all the same.
      return isOpening ? tabs.length > 0 : isFirst || fresh.length > 0
    },
  })
  readonly init = this.pages.load
  readonly loadMore = this.pages.loadMore

  constructor(
    readonly listType: 'community' | 'enterprise',
    private readonly baseParams: { webcid: string },
  ) {
    super()
    makeObservable(this, { tabs: observableRef, currentTab: observable, sortBy: observable })
  }

  private get fetchListApi() {
    return this.listType === 'community' ? getFeedListApi : getEnterpriseListApi
  }

  /** Answers whether that is another one. */
  readonly onTabChange = ({ tab_id: currentTab }: ContentSubTab) => {
    if (isSameId(currentTab, this.currentTab)) return false
    this.startOver({ currentTab })
    return true
  }

  readonly onSortChange = (sortBy: ContentOrder) => this.startOver({ sortBy })

  protected override freshItems(feeds: FeedItem[]) {
    return this.intake.take({ feeds })
  }

  protected override listenBesides() {
    return hearAll(
      hearGossipRemoved(({ id, gid = id }) => this.deleteGossip({ id: gid })),
      this.pages.close,
    )
  }

  private startOver(chosen: Partial<Pick<CompanyContentListStore, 'currentTab' | 'sortBy'>>) {
    runInAction(() => Object.assign(this, { ...chosen, list: [] }))
    void this.pages.startOver()
  }
}
