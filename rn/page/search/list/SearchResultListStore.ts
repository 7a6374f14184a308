import { clone, isEmptyObject, isEqual } from 'es-toolkit'
import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import { broadcastOf, hearAll } from '@/core/events/broadcastOf'
import type { AuthInfo } from '@/core/page/AuthInfo'
import { record } from '@/core/record/record'
import { number } from '@/core/record/values'
import { changeRecord } from '@/core/store/sharedRecord'
import { ping_by_key } from '@/core/tracking/ping'
import { uniqueId } from '@/core/util/uniqueId'
import { getVariables, type RemoteVariables, type VariableDefaults } from '@/core/variables/getVariables'
import { FeedListStore, type FeedPageParams } from '@/page/content/feed/list/FeedListStore'
import { FeedListActionFirstLoad } from '@/page/content/feed/list/feedListActions'
import { hearGossipRemoved } from '@/page/content/gossip/gossipRemoved'
import type { FeedEnvelope } from '@/page/record/feed/FeedEnvelope'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { askWithResultNews, followRows } from '@/page/search/list/followResults'
import { isPost, type SearchResultEntry } from '@/page/search/list/SearchResultEntry'
import { processApiListByPtype } from '@/page/search/request/processResults'
import { startRequestPing } from '@/page/search/request/requestPing'
import { fetchByPtype, getReqParamsByPtype } from '@/page/search/request/requestsByPtype'
import type {
  MemberPictureData,
  ResultType,
  SearchResultEnvelope,
  SearchResultItem,
} from '@/page/search/request/searchRecords'

type Fields = Readonly<Record<string, unknown>>

/** A page of results as lists of stores take it. */
interface ResultPage extends FeedEnvelope, Omit<SearchResultEnvelope, 'feeds' | 'remain' | 'request_id'> {}

interface Options {
  ptype: ResultType
  /** The results stand within another page. */
  isComponent?: boolean
  auth_info?: Partial<AuthInfo>
}

/** The host wants lists of anonymous posts loaded anew, or one of their ads gone. */
const gossipsRenewed = broadcastOf({ tag: 'gossip_pull_refresh' })
const gossipAdUnwilled = broadcastOf({ tag: 'gossip_feed_ad_unwill', data: record({ index: number }, 'index') })

/** The results of one type, and all that their requests carry. Another word, tag or filter begins with an empty list. */
export class SearchResultListStore extends FeedListStore<SearchResultEntry, ResultPage> {
  readonly ptype: ResultType
  readonly isComponent: boolean
  readonly auth_info: Partial<AuthInfo>
  searchText = ''
  /** Of the word. */
  sid = ''
  sid_ts = 0
  /** Parts of every request: those of the header, what they begin with, of the tag, for the records. */
  request_query: object = {}
  init_query: object = {}
  request_tags: Fields = {}
  request_pings: Fields = {}
  /** Sent without being described. */
  fixed_request_query: Fields = {}
  request_path = ''
  /** The filters begin anew with it. */
  headerKey = ''
  showEmptyMore = true
  abData: Partial<RemoteVariables> = {}
  private askedVariables = {}

  /** What a page tells beside its rows. */
  marked = new Map<string, string>()
  related_query_rec: readonly string[] = []
  search_tags: SearchResultEnvelope['search_tags'] = []
  /** Its place; -1 for none. */
  activeTag = -1
  firstItem: SearchResultEnvelope['firstItem'] = undefined
  satisfaction_key: string | undefined = undefined

  tagHeight = 0
  initModalShow = false
  initModalData: Partial<MemberPictureData> = {}

  constructor({ ptype, isComponent = false, auth_info = {} }: Options) {
    super()
    this.ptype = ptype
    this.isComponent = isComponent
    this.auth_info = auth_info
    makeObservable(this, {
      searchText: observable,
      sid: observable,
      request_query: observableRef,
      request_tags: observableRef,
      headerKey: observable,
      showEmptyMore: observable,
      abData: observableRef,
      marked: observableRef,
      related_query_rec: observableRef,
      search_tags: observableRef,
      activeTag: observable,
      firstItem: observableRef,
      satisfaction_key: observable,
      tagHeight: observable,
      initModalShow: observable,
      initModalData: observableRef,
    })
  }

  /** Follows other pages. Answers how to end what it began. */
  readonly open = () =>
    hearAll(
      this.listen(),
      followRows(apply => apply(this.rows)),
      hearGossipRemoved(({ gid, id }) => this.removeGossip({ id: gid ?? id })),
      gossipsRenewed.hear(() => this.reload('by_user')),
      gossipAdUnwilled.hear(({ index }) => this.removeFeed(index)),
      () => this.pages.close(),
    )

  /** All that are no posts. */
  get rows() {
    const rows = this.feeds.flatMap(({ data }) => (isPost(data) ? [] : data))
    return this.firstItem ? [this.firstItem, ...rows] : rows
  }

  /** The same search once more. Without a word there is none. */
  readonly reload = (reason: string | number = 0) => (this.searchText ? this.getData(reason) : undefined)

  /** Another word begins another search. The same one is searched for again only after a failure. */
  searchTextChanged(text: string) {
    if (text === this.searchText) return this.loading_status === 'error' ? this.getData() : undefined
    runInAction(() => {
      this.searchText = text
      this.sid = uniqueId()
      this.headerKey = `header-${Date.now()}`
      this.setRequestExtra({ query: text, sid: this.sid })
      this.clearTags()
      this.setRequestQuery(this.init_query)
    })
    return this.getData()
  }

  /** Loads from the first page on. What is shown stays until that is here. */
  override getData(reason: string | number = 0) {
    return super.getData(reason === 0 ? FeedListActionFirstLoad : String(reason))
  }

  /** The first load waits for a word. */
  override initDataIfNeed() {
    return undefined
  }

  override async onRefreshData({ page = 0, ...given }: FeedPageParams): Promise<ResultPage> {
    const { ptype, isComponent, sid, searchText: query, feeds, request_path, fixed_request_query } = this
    const isFirst = page === 0
    const tell = startRequestPing({
      ...{ sid, query, ptype, page_no: page },
      page_type: isComponent ? 'network' : 'big_search',
    })
    this.ping_duration('begin')
    const params = {
      ...{ ...given, page },
      ...this.request_extra,
      ...this.request_query,
      ...this.request_tags,
      ...this.request_pings,
      is_rn_comp: isComponent,
    }
    const { frm: fr } = (await getReqParamsByPtype(ptype, params)) ?? {}

    const envelope = await askWithResultNews(async () => {
      const reply = await fetchByPtype(ptype, { ...params, ...fixed_request_query, request_path })
      const data = 'data' in reply ? reply.data : undefined
      tell({ fr, total: Array.isArray(data) ? data.length : 0 })
      return processApiListByPtype(ptype, reply, isFirst ? [] : feeds, isFirst) ?? nothingFound
    })
    const found = placeScore(envelope.feeds)
    if (found.length === 0) this.ping_empty({ sid, query, ptype, fr })
    this.ping_duration('end')
    return { ...envelope, feeds: found as unknown as FeedItem[], remain: Number(envelope.remain), page }
  }

  override js2MobxFeeds(feeds: readonly object[] = []) {
    return (feeds as readonly SearchResultItem[]).flatMap(data =>
      isPost(data) ? super.js2MobxFeeds([data as FeedItem]) : { data, itemKey: `${data.comp_card_type}_${data.id}` },
    )
  }

  override setFeedEnvelop(page: ResultPage) {
    super.setFeedEnvelop(page)
    const { marked, related_query_rec = [], firstItem, satisfaction_key, search_tags = this.search_tags } = page
    Object.assign(this, { marked: new Map(marked), related_query_rec, firstItem, satisfaction_key, search_tags })
    // Once, however often the list loads.
    if (page.init_modal && !this.initModalData.img) {
      Object.assign(this, { initModalData: page.init_modal, initModalShow: true })
    }
  }

  override appendFeedEnvelop(page: ResultPage) {
    // The rows that are shown already need not hear of the texts of others.
    for (const [text, shown] of page.marked) this.marked.set(text, shown)
    super.appendFeedEnvelop(page)
  }

  setRequestQuery(request_query: object = {}) {
    this.empty({ request_query })
  }

  setRequestTags(request_tags: Fields = {}) {
    this.empty({ request_tags })
  }

  clearTags() {
    this.empty({ request_tags: {}, search_tags: [], activeTag: -1 })
  }

  get isNarrowed() {
    return !isEmptyObject(this.request_tags) || !isEqual(this.request_query, this.init_query)
  }

  /** Takes back what narrows the search. The filters begin anew. */
  widen() {
    this.empty({
      request_query: this.init_query,
      request_tags: {},
      activeTag: -1,
      headerKey: `header-${Date.now()}`,
    })
    return this.getData()
  }

  setTagHeight(tagHeight: number) {
    runInAction(() => (this.tagHeight = tagHeight))
  }

  setActiveTagByIndex(activeTag: number) {
    runInAction(() => (this.activeTag = activeTag))
  }

  setInitQuery(init_query: object = {}) {
    this.init_query = init_query
  }

  setRequestPath(path?: string) {
    if (path) this.request_path = path
  }

  setShowEmptyMore(isShown: boolean) {
    runInAction(() => (this.showEmptyMore = isShown))
  }

  setInitModalVisible(isVisible: boolean) {
    runInAction(() => (this.initModalShow = isVisible))
  }

  /** The rows were found for something else. None that is still on its way may join the next ones. */
  private empty(asked: object) {
    this.pages.close()
    runInAction(() => Object.assign(this, asked, { feeds: [], firstItem: undefined }))
  }

  readonly loadAbData = async () => {
    await this.getAbData({ search_show_tags: '0' })
    runInAction(() => (this.abData = { ...this.abData, search_show_tags: this.abData.search_show_tags === '1' }))
  }

  async getAbData(names: VariableDefaults = {}) {
    const asked = {}
    this.askedVariables = asked
    runInAction(() => (this.abData = {}))
    const variables = await getVariables(names)
    if (this.askedVariables === asked) runInAction(() => (this.abData = { ...this.abData, ...variables }))
  }

  removeGossip(post: { id?: number | string }) {
    this.onGossipDeleted(post)
  }

  removeFeed(index: number) {
    runInAction(() => (this.feeds = this.feeds.filter((_, place) => place !== index)))
  }

  $replaceGossip(index: number, entry: SearchResultEntry) {
    runInAction(() => (this.feeds = this.feeds.map((known, place) => (place === index ? entry : known))))
  }

  /** Changes a field of the first record that has the value. Its card alone is drawn again. */
  updateEntryData([key, value]: readonly [string, unknown], change?: readonly [path: string, value: unknown]) {
    const found = this.feeds.find(({ data }) => (data as Fields)[key] === value)?.data
    if (!found || !change) return
    const [path, next] = change
    const fields = withValue(found, path.split('.'), next)
    changeRecord(found, () => Object.assign(found, fields, { react_key: `${found.id}${Date.now()}` }))
  }

  ping_duration(status_name: string) {
    const now = Date.now()
    if (status_name === 'begin' || !this.sid_ts) this.sid_ts = now
    const { ptype, page: search_page, auth_info, searchText, sid } = this
    const search_duration = `${(now - this.sid_ts) / 1000}s`
    const timed = { ptype, search_page, u: auth_info.u, search_duration, searchText, status_name, sid }
    ping_by_key('rn_search_list_open_timer', timed)
  }

  ping_empty(asked: object) {
    ping_by_key('search_result_empty', asked)
  }
}

const nothingFound: SearchResultEnvelope = { feeds: [], remain: false, marked: new Map() }

/** The question how content one is never stands first, and has no lines around it. */
function placeScore(feeds: readonly SearchResultItem[]) {
  const place = feeds.findIndex(({ comp_card_type }) => comp_card_type === 'score')
  if (place === 0) return feeds.slice(1)
  const isBeside = (index: number) => place > 0 && (index === place || index === place - 1)
  return feeds.map((item, index) => (isBeside(index) ? { ...item, hide_flat_list_separator_line: true } : item))
}

const withValue = (record: object, [name = '', ...rest]: readonly string[], value: unknown): object =>
  Object.assign(clone(record), {
    [name]: rest.length > 0 ? withValue(Object((record as Fields)[name]), rest, value) : value,
  })
