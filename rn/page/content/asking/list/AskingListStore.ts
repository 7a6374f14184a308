/*
 * Loads questions page by page and keeps, beside the feeds of its base class, the counts and the
 * position that arrive with them. The owner sets the path, the tab and any extra fields before
 * loading, since each request reads them at that moment. A first page replaces the counts and the
 * position as a whole.
 */
import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { number } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { ApiFeedListStore } from '@/page/content/feed/list/ApiFeedListStore'
import type { FeedPageParams } from '@/page/content/feed/list/FeedListStore'
import { askWithFeedNews } from '@/page/post/actions/askWithFeedNews'
import { type FeedEnvelope, feedEnvelope } from '@/page/record/feed/FeedEnvelope'
import { jobCard } from '@/page/record/feed/PostBlock'

const counts = record({ all_ask_count: number, jd_ask_count: number, jd: jobCard })

interface AskingEnvelope extends FeedEnvelope, Shaped<typeof counts> {}

/** The questions about a company, or about one of its positions. */
export class AskingListStore extends ApiFeedListStore {
  /** Names the list in records. */
  page_tab = ''
  current_tab: number | string = ''
  /** The position, and how many of all questions are about it. */
  jdInfo: AskingEnvelope['jd'] = undefined
  all_ask_count = 0
  jd_ask_count = 0
  protected override readonly emptyText = '内容为空'

  constructor() {
    super()
    // jdInfo is observed by reference: replacing the record is noticed, changing a field within it
    // is not.
    makeObservable(this, {
      page_tab: observable,
      current_tab: observable,
      jdInfo: observableRef,
      all_ask_count: observable,
      jd_ask_count: observable,
    })
  }

  readonly setPageTab = (tab: string) => runInAction(() => (this.page_tab = tab))
  readonly setCurrentTab = (tab: number | string) => runInAction(() => (this.current_tab = tab))
  readonly setJdInfo = (jd: AskingEnvelope['jd']) => runInAction(() => (this.jdInfo = jd))

  /** What the list asks for goes before the fields of its page. */
  override onRefreshData(params: FeedPageParams): Promise<AskingEnvelope> {
    // Page 0 or a missing page starts from the top with 0; later pages continue from the before_id
    // that the store holds.
    const before_id = Number(params.page) > 0 ? this.before_id : 0
    // Later spreads win. With current_tab 1 and extras of tab_id 2 and page_version 1, the request
    // carries tab_id 2 but still page_version 8.
    const query = { before_id, tab_id: this.current_tab, ...this.request_extra, ...params, page_version: 8 }
    return askWithFeedNews(async () => {
      const envelope = readAs(feedEnvelope)(await kel_get(this.api, query))
      // The counts are read from the envelope that was already read, so feedEnvelope has to leave
      // them in its result.
      return { ...envelope, ...readAs(counts)(envelope) }
    })
  }

  /**
   * Fields missing from the reply fall back to 0 or undefined, so nothing of a former first page
   * remains.
   */
  protected override onFirstPage({ all_ask_count = 0, jd_ask_count = 0, jd }: AskingEnvelope) {
    this.all_ask_count = all_ask_count
    this.jd_ask_count = jd_ask_count
    this.jdInfo = jd
  }
}
