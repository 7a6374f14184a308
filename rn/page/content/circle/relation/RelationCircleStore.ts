import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { err_to_msg, type RequestError } from '@/core/request/RequestError'
import { GossipListStore } from '@/page/content/anonymous/list/GossipListStore'
import { getFeedsApi } from '@/page/content/circle/api/companyCircleApi'
import { isGossip } from '@/page/content/circle/circleEntryKinds'
import type { CompanyCircleFeedsReply } from '@/page/record/circle/CompanyCircleFeedsReply'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { type AsFeedPage, asFeedPage } from '@/page/record/gossip/GossipPage'

interface Opened {
  relationCircleName?: string
  relationCircleWebcid?: number | string
}

const asked = { tab_order: 'gossips', show_header: 1, page_config: 'tab_page', tab_id: 'default' }

/** The anonymous posts of a company's circle that another page names. */
export class RelationCircleStore extends GossipListStore<AsFeedPage<CompanyCircleFeedsReply>> {
  relationCircleInfo: { name?: string; webcid?: number | string } = {}
  /** "error" once the first load has failed: the page then shows nothing else. */
  pageStatus: LoadStatus = 'success'
  pageErrorMsg = ''
  pageErrorCode = 0
  protected override readonly mayHaveNone = true

  constructor() {
    super()
    makeObservable(this, {
      relationCircleInfo: observableRef,
      pageStatus: observable,
      pageErrorMsg: observable,
      pageErrorCode: observable,
    })
  }

  /** The same as `loadMoreData`, as callers of this list know it. */
  get loadMore() {
    return this.loadMoreData
  }

  readonly setRelationCircleInfo = (info: RelationCircleStore['relationCircleInfo']) =>
    runInAction(() => (this.relationCircleInfo = info))

  readonly initPage = ({ relationCircleName: name, relationCircleWebcid: webcid = '' }: Opened) => {
    this.setRelationCircleInfo({ name, webcid })
    return this.initList(webcid)
  }

  readonly initList = async (webcid: number | string) => {
    this.setRelationCircleInfo({ ...this.relationCircleInfo, webcid })
    runInAction(() => Object.assign(this, { loaderStatus: 'loading', loadMoreStatus: 'loading' }))
    try {
      const reply = await this.askFirst('')
      const hasNone = reply && !reply.data?.length && !reply.remain
      if (hasNone) runInAction(() => (this.loaderStatus = 'empty'))
      return reply
    } catch (error) {
      const pageErrorCode = Number((error as RequestError).err_code)
      // The page has a state of its own for a failure, and the list never comes.
      runInAction(() =>
        Object.assign(this, {
          loaderStatus: 'loading',
          pageStatus: 'error',
          pageErrorMsg: err_to_msg(error),
          pageErrorCode,
        }),
      )
    }
  }

  /** Whether a reply says anything of a circle. */
  readonly checkVerify = ({ circle_judge, circle_status, tab_config }: CompanyCircleFeedsReply) =>
    Boolean(circle_judge || circle_status || tab_config)

  protected override draws(item: FeedItem) {
    return isGossip(item)
  }

  protected override async askPage(page: number) {
    const reply = await getFeedsApi({ ...asked, page, webcid: this.relationCircleInfo.webcid })
    // In the place of a circle that is closed to the member the server may answer with another one.
    const isCircle = this.checkVerify(reply) && !reply.webcid_invalid
    if (page === 0 && !isCircle) throw { message: '数据返回错误' }
    // A page of cards alone is followed by the next: the list would have no end that could be reached.
    return { ...asFeedPage(reply), feeds: reply.data?.filter(isGossip) }
  }
}
