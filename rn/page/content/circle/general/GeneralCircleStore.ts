import dayjs from 'dayjs'
import { isEqual } from 'es-toolkit'
import { computed, makeObservable, observable, observableRef, runInAction } from 'mobx'
import { hostRefresh } from '@/core/events/hostRefresh'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { err_to_msg, type RequestError } from '@/core/request/RequestError'
import { getDate } from '@/core/storage/memberMarks'
import { logV2 } from '@/core/tracking/pingUrls'
import type { ColumnPage } from '@/page/content/anonymous/list/TopicTabFeedListStore'
import {
  type CircleColumn,
  type CircleColumns,
  type CircleFeedParams,
  type CircleFeeds,
  type CircleTop,
  type CircleTopic,
  getFeedsApi,
  getTopicListApi,
} from '@/page/content/circle/api/generalCircleApi'
import { circleTab } from '@/page/content/circle/circleEvents'
import { getCommunityIdentity } from '@/page/content/publish/getCommunityIdentity'

export interface CircleList extends ColumnPage, Pick<CircleFeeds, 'is_general_circle_glanced' | 'is_followed'> {
  pop_text?: string
}

const asList = ({ data: list = [], ...reply }: CircleFeeds = {}): CircleList => ({
  list,
  remain: Number(reply.remain ?? 0),
  is_general_circle_glanced: reply.is_general_circle_glanced,
  is_followed: reply.is_followed,
  request_id: reply.request_id,
  pop_text: reply.pop_text,
})

/** Banners that the member has closed are back the next day. */
async function askPage(params: CircleFeedParams): Promise<CircleFeeds> {
  const { general_circle_id, uid } = params
  const [reply, closed] = await Promise.all([getFeedsApi(params), getDate(`circle_banner_${general_circle_id}_${uid}`)])
  if (!closed || !dayjs().isSame(closed, 'day')) return reply
  return { ...reply, data: reply.data?.filter(item => (item as { card_type?: unknown }).card_type !== 'circle_banner') }
}

/** A circle without tabs has all of its posts in one. */
const onlyTab: readonly CircleColumn[] = [{ id: 'gossips', name: '全部', type: 'gossip' }]

/** A circle of an industry or a field, as its page knows it. The columns of the page hold its posts. */
export class GeneralCircleStore {
  loaderStatus: LoadStatus = 'loading'
  errorCode = 0
  errorMsg = ''
  circleTop: CircleTop = {}
  /** The circle, for records and for requests about it. */
  webcid: number | string = ''
  ecid: number | string = ''
  /** The member may do more here than look. */
  hasAuthority = true
  circlePublishHint = ''
  publishCheckboxInfo: object = {}
  gossipSourceTopics: readonly CircleTopic[] = []
  /** Under which name the member writes, where the deployment sets that. */
  cmtyIdentity: unknown = undefined
  /** The posts that came with the circle. */
  firstPage?: CircleList = undefined
  private columns: CircleColumns = {}
  private isLoading = false

  constructor() {
    makeObservable<GeneralCircleStore, 'columns'>(this, {
      loaderStatus: observable,
      errorCode: observable,
      errorMsg: observable,
      circleTop: observableRef,
      webcid: observable,
      ecid: observable,
      hasAuthority: observable,
      gossipSourceTopics: observableRef,
      columns: observableRef,
      tabConfig: computed,
    })
  }

  /** `isNewTab` is how many tabs have orders. */
  get tabConfig() {
    const { circle_tabs = [], tabs = [] } = this.columns
    const known = circle_tabs.length > 0 ? circle_tabs : tabs
    return { renderTabs: known.length > 0 ? known : onlyTab, isNewTab: circle_tabs.length }
  }

  /** The first load of the page. */
  readonly load = (params: CircleFeedParams) => {
    runInAction(() => Object.assign(this, { loaderStatus: 'loading', errorMsg: '' }))
    return this.loadPageData(params)?.catch((error: RequestError) => {
      runInAction(() => {
        this.errorCode = Number(error.err_code)
        this.errorMsg = err_to_msg(error)
        this.loaderStatus = 'error'
      })
      throw error
    })
  }

  /** A page of one column. */
  readonly getList = async (params: CircleFeedParams) => {
    const reply = await askPage(params)
    runInAction(() => this.takeStanding(reply))
    return asList(reply)
  }

  /** Loads the circle anew, in the host's tab. The host's sign of it ends with what went wrong. */
  readonly refreshCircleList = (params: CircleFeedParams) =>
    this.loadPageData(params)?.then(
      ({ general_list }) => {
        const circle_id = params.general_circle_id
        logV2('', 'gossip_circle_show', { circle_type: 2, circle_id, page_config: 'tab_page' })
        return asList(general_list)
      },
      error => {
        hostRefresh.complete(err_to_msg(error, '刷新失败'), circleTab)
        throw error
      },
    )

  /** The circle and a first page of its posts. Answers nothing while they are on their way already. */
  readonly loadPageData = (params: CircleFeedParams) => {
    if (this.isLoading) return undefined
    this.isLoading = true
    return askPage(params)
      .then(reply => {
        runInAction(() => this.take(reply, params))
        return { general_list: reply }
      })
      .finally(() => {
        this.isLoading = false
      })
  }

  private take(reply: CircleFeeds, { general_circle_id = '', ecid }: CircleFeedParams) {
    const { tab_config, circle_top, webcid, publish_hint, publish_checkbox_info } = reply
    this.takeStanding(reply)
    // The same columns told anew would draw all of them.
    if (tab_config && !isEqual(tab_config, this.columns)) this.columns = tab_config
    this.circleTop = circle_top ?? this.circleTop
    this.circlePublishHint = publish_hint ?? this.circlePublishHint
    this.publishCheckboxInfo = publish_checkbox_info ?? this.publishCheckboxInfo
    this.ecid = (ecid as string | undefined) || webcid || general_circle_id
    this.webcid = webcid || this.ecid
    if (this.loaderStatus === 'success') return
    this.firstPage = asList(reply)
    this.loaderStatus = 'success'
    this.prepareEditor()
  }

  /** Only some pages say it. */
  private takeStanding({ is_general_circle_glanced: glanced }: CircleFeeds) {
    if (glanced !== undefined) this.hasAuthority = glanced === 0
  }

  /** The editor does without what fails here. */
  private prepareEditor() {
    getTopicListApi(this.webcid).then(
      ({ data = [] }) => runInAction(() => (this.gossipSourceTopics = data)),
      () => {},
    )
    getCommunityIdentity().then(identity => {
      this.cmtyIdentity = identity
    })
  }
}
