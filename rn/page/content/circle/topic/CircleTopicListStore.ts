import { action, makeObservable, observable, observableRef, runInAction } from 'mobx'
import { ListRequests } from '@/core/list/ListRequests'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { err_to_msg } from '@/core/request/RequestError'
import {
  type CircleTopicQuery,
  getCircleTopicList,
  type ListedTopic,
  type TopicPage,
  type TopicPanel,
} from '@/page/content/circle/api/circleTopicApi'

/** The topics of one circle. */
export class CircleTopicListStore {
  list: readonly ListedTopic[] = []
  page = 0
  /** More pages follow. */
  remain?: boolean | number = false
  panel: TopicPanel = {}
  /** 1: a topic that the member has made is still looked through. */
  auditStatus = 0
  loaderStatus: LoadStatus = 'loading'
  loadMoreStatus: LoadStatus = 'success'
  loaderErrorMsg = ''
  /** The circle. */
  webcid = ''
  private readonly requests = new ListRequests()

  constructor() {
    makeObservable(this, {
      list: observableRef,
      page: observable,
      remain: observable,
      panel: observableRef,
      auditStatus: observable,
      loaderStatus: observable,
      loadMoreStatus: observable,
      loaderErrorMsg: observable,
      webcid: observable,
    })
  }

  readonly getList = async (params: CircleTopicQuery) => {
    this.set({ webcid: String(params.webcid ?? ''), loaderStatus: 'loading' })
    try {
      await this.requests.first(
        () => getCircleTopicList(params),
        action(reply => {
          this.takeFirst(reply)
          this.endLoading()
        }),
      )
    } catch (error) {
      this.fail('loaderStatus', error)
    }
  }

  readonly loadMore = async (params: CircleTopicQuery) => {
    if (this.loadMoreStatus === 'loading') return
    this.set({ loadMoreStatus: 'loading' })
    try {
      await this.requests.next(
        () => getCircleTopicList(params),
        action(({ topics = {} }) => {
          const list = [...this.list, ...(topics.topic_list ?? [])]
          this.set({ list, remain: topics.remain, page: this.page + 1 })
          this.set({ loadMoreStatus: this.footer })
        }),
      )
    } catch (error) {
      this.fail('loadMoreStatus', error)
    }
  }

  /** Loads the first page anew. What is shown stays until it is here; a failure is the caller's. */
  readonly refreshList = async ({ webcid }: CircleTopicQuery) => {
    try {
      const reply = await this.requests.first(
        () => getCircleTopicList({ page: 0, webcid }),
        action(reply => {
          this.takeFirst(reply)
          if (this.loaderStatus === 'loading') this.endLoading()
          // A next page that was on its way is void.
          if (this.loadMoreStatus === 'loading') this.set({ loadMoreStatus: this.footer })
        }),
      )
      return { topics: reply?.topics }
    } catch (error) {
      // It has overtaken the first load, whose answer no longer counts: nothing else would end that.
      if (this.loaderStatus === 'loading') this.fail('loaderStatus', error)
      throw error
    }
  }

  readonly changeAuditStatus = (auditStatus: number) => this.set({ auditStatus })

  /** The circle was loaded anew while its topics were in front. Its reply has none. */
  seed(_reply: unknown, webcid: string) {
    const isShown = this.webcid === webcid && this.loaderStatus === 'success'
    if (isShown) this.refreshList({ webcid }).catch(() => {})
    else this.getList({ page: 0, webcid })
  }

  /** Another circle comes. */
  clear() {
    this.requests.drop()
    this.set({ list: [], page: 0, remain: false, panel: {}, auditStatus: 0, webcid: '' })
    this.set({ loaderStatus: 'loading', loadMoreStatus: 'success' })
  }

  private get footer(): LoadStatus {
    return this.remain ? 'success' : 'empty'
  }

  private endLoading() {
    const isEmpty = this.list.length === 0 && !this.remain
    this.set({ loaderStatus: isEmpty ? 'empty' : 'success', loadMoreStatus: isEmpty ? 'success' : this.footer })
  }

  private takeFirst({ topics = {}, topic_panel = {}, audit_status = 0 }: TopicPage) {
    const { topic_list = [], remain } = topics
    this.set({ list: topic_list, remain, page: 0, panel: topic_panel, auditStatus: audit_status })
  }

  private fail(status: 'loaderStatus' | 'loadMoreStatus', error: unknown) {
    this.set({ [status]: 'error', loaderErrorMsg: err_to_msg(error, '加载失败') })
  }

  private set(fields: Partial<CircleTopicListStore>) {
    runInAction(() => Object.assign(this, fields))
  }
}
