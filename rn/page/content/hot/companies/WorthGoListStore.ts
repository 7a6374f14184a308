import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import { ListRequests } from '@/core/list/ListRequests'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { err_to_msg } from '@/core/request/RequestError'
import { getBoardList, initBoard, type RankedCompany } from '@/page/content/hot/hotApi'

interface BoardPage {
  page?: number
  page_size?: number
  award_name?: string
}

interface BoardReply {
  data?: readonly RankedCompany[]
  remain?: number
  total?: number
}

/** Employers of the year, in a list for each award. */
export class WorthGoListStore {
  /** None until the first answer, nor while another award loads. */
  list?: readonly RankedCompany[] = undefined
  remain = 0
  total = 0
  loaderStatus: LoadStatus = 'loading'
  loaderErrorMsg = ''
  /** The awards. */
  tabsData: readonly string[] = []
  activeTabIndex = 0
  campaignPhase?: number | string = undefined
  /** The one asked for last. */
  page = 0
  private readonly requests = new ListRequests()

  /** Names the place where the board stands. */
  constructor(readonly useFrm: string) {
    makeObservable(this, {
      list: observableRef,
      remain: observable,
      total: observable,
      loaderStatus: observable,
      loaderErrorMsg: observable,
      tabsData: observableRef,
      activeTabIndex: observable,
      campaignPhase: observable,
      page: observable,
    })
  }

  private readonly put = (fields: Partial<WorthGoListStore>) => runInAction(() => Object.assign(this, fields))

  readonly initData = () => {
    const ask = () => initBoard({ page: 0, page_size: 15, page_type: 2, use_frm: this.useFrm })
    return this.load(0, ask, ({ campaign_phase, tabs_data = [], list_data }) => {
      this.put({ campaignPhase: campaign_phase, tabsData: tabs_data })
      this.takePage(list_data)
    })
  }

  readonly loadBoardList = ({ page = 0, page_size = 15, award_name = '' }: BoardPage = {}) => {
    const name = award_name || this.tabsData[this.activeTabIndex]
    const ask = () => getBoardList({ page, page_size, award_name: name, campaign_phase: this.campaignPhase })
    return this.load(page, ask, reply => this.takePage(reply, page > 0 ? this.list : []))
  }

  /** The end of the list was reached. A page that has failed waits for a tap. */
  readonly loadMore = () => {
    if (this.loaderStatus === 'success' && this.remain > 0) this.loadBoardList({ page: this.page + 1 })
  }

  /** Loads what has failed. The first request also brings the awards: with them, their lists can be asked for alone. */
  readonly retry = () =>
    this.list || this.tabsData.length > 0 ? this.loadBoardList({ page: this.page }) : this.initData()

  readonly changeTab = (index: number) => {
    this.put({ activeTabIndex: index, list: undefined })
    return this.loadBoardList({ award_name: this.tabsData[index] })
  }

  /** Only the latest question counts: the member may have chosen another award. */
  private async load<Reply>(page: number, ask: () => Promise<Reply>, take: (reply: Reply) => void) {
    this.put({ loaderStatus: 'loading', page })
    try {
      return await this.requests.first(ask, reply => {
        take(reply)
        this.put({ loaderStatus: 'success' })
      })
    } catch (error) {
      this.put({ loaderStatus: 'error', loaderErrorMsg: err_to_msg(error, '加载失败') })
    }
  }

  private takePage({ data = [], remain = 0, total = 0 }: BoardReply = {}, before: WorthGoListStore['list'] = []) {
    this.put({ list: [...before, ...data], remain, total })
  }
}
