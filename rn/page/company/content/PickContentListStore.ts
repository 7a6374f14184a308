import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { listOf, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { ApiFeedListStore } from '@/page/content/feed/list/ApiFeedListStore'
import type { FeedPageParams } from '@/page/content/feed/list/FeedListStore'
import { FeedListActionTopTab } from '@/page/content/feed/list/feedListActions'
import { askWithFeedNews } from '@/page/post/actions/askWithFeedNews'
import { feedItem } from '@/page/record/feed/FeedItem'

const tab = record({ tab_id: text, name: text }, 'tab_id')
const tabsReply = record({ tabs: listOf(tab) })
const picked = record({ data: listOf(record({ items: listOf(feedItem) })) })

interface PickedTab extends Shaped<typeof tab> {}

/** What a company has picked of its content, in parts. Each of them is one page. */
export class PickContentListStore extends ApiFeedListStore {
  /** Names the list in its requests. */
  page_tab = ''
  current_tab = ''
  tab_list: readonly PickedTab[] = []
  protected override readonly emptyText = '内容为空'

  constructor() {
    super()
    makeObservable(this, { page_tab: observable, current_tab: observable, tab_list: observableRef })
    this.setApi('cooperation/get_pick_content')
  }

  readonly setPageTab = (tab: string) => runInAction(() => (this.page_tab = tab))
  readonly setCurrentTab = (tab: string) => runInAction(() => (this.current_tab = tab))
  readonly setTabList = (tabs: readonly PickedTab[]) => runInAction(() => (this.tab_list = tabs))

  /** Without an answer there are no parts, and the list has everything. */
  async getTabData(cid: unknown) {
    const { tabs = [] } = await kel_get('cooperation/pick_content_get_tab_list', { cid })
      .then(readAs(tabsReply))
      .catch(readAs(tabsReply))
    this.setTabList(tabs)
    this.setCurrentTab(tabs[0]?.tab_id ?? '')
  }

  /** Shows another part: what the former one had must not stand under it. */
  readonly choose = ({ tab_id }: PickedTab) => {
    if (tab_id === this.current_tab) return
    this.setCurrentTab(tab_id)
    this.setFeeds([])
    this.getData(FeedListActionTopTab)
  }

  override initDataIfNeed() {
    return this.loading_status === '' ? this.initData() : undefined
  }

  override async initData() {
    runInAction(() => (this.loading_status = 'loading'))
    if (this.tab_list.length === 0) await this.getTabData(this.request_extra.cid)
    await super.initData()
  }

  /** What the list asks for goes before the fields of its page. */
  override onRefreshData(params: FeedPageParams) {
    const before_id = Number(params.page) > 0 ? this.before_id : 0
    const asked = { before_id, content_type: this.current_tab || undefined, ...this.request_extra, ...params }
    return askWithFeedNews(async () => {
      const reply = await kel_get(this.api, { ...asked, page_version: 8, from: this.page_tab })
      const { data = [] } = readAs(picked)(reply)
      return { feeds: data[0]?.items ?? [] }
    })
  }
}
