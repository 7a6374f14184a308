import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import { hearAll } from '@/core/events/broadcastOf'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { StorePages } from '@/core/list/StorePages'
import { readAs } from '@/core/record/record'
import { getListService, initService } from '@/page/job/company/companyServices'
import { getAbConfig, INIT_SERIVICE_MAP, LIST_SERVICE_MAP } from '@/page/job/company/companyTabs'
import {
  type CompanyPage,
  type CompanyTab,
  companyPage,
  followHiring,
  type HiringCompany,
} from '@/page/job/company/HiringCompany'

/** Companies that are hiring, by tabs that the server names. */
export class CompanyTabStore {
  tabs: readonly CompanyTab[] = []
  tab_index = 0
  /** The last one that is here, from 0. */
  page = 0
  list: readonly HiringCompany[] = []
  /** How many companies follow. */
  remain = 0
  /** How many companies the tab has in all. */
  total = 0
  /** 1 for rankings. */
  pageAB = 0
  loaderStatus: LoadStatus = 'loading'
  loadMoreStatus: LoadStatus = 'success'
  loaderErrorMsg = ''

  readonly pages = new StorePages<CompanyPage>(this, {
    ask: async page => [{ ...(await this.ask(page)), page }, page + 1] as const,
    take: ({ list = [], page = 0, remain = 0, total = 0, tabs = [], pageAB }, isFirst) => {
      this.list = isFirst ? list : [...this.list, ...list]
      Object.assign(this, { page, remain, total })
      if (pageAB !== undefined) Object.assign(this, { tabs, pageAB })
    },
    keyOf: ({ webcid }) => String(webcid),
    follow: followHiring,
  })

  constructor() {
    makeObservable(this, {
      tabs: observableRef,
      tab_index: observable,
      page: observable,
      list: observableRef,
      remain: observable,
      total: observable,
      pageAB: observable,
      loaderStatus: observable,
      loadMoreStatus: observable,
      loaderErrorMsg: observable,
    })
  }

  get tab() {
    return this.tabs[this.tab_index]
  }

  get loader_status() {
    return this.loaderStatus
  }

  /** Loads the tabs with the first companies. Answers how to end what it began. */
  readonly init = () => {
    this.pages.load()
    return hearAll(
      followHiring(change => change(this.list)),
      this.pages.close,
    )
  }

  /** Makes room for the companies of another tab. */
  readonly changeList = () => runInAction(() => (this.list = []))

  /** Loads a page of a tab, the first one anew. Rejects when that fails, which the end of the list tells too. */
  readonly getCompanyJobList = async ({ page = 0, tab_index = 0 }) => {
    const isNext = page > 0 && tab_index === this.tab_index
    runInAction(() => (this.tab_index = tab_index))
    await (isNext ? this.pages.loadMore() : this.pages.load())
    if (this.loaderStatus === 'error' || this.loadMoreStatus === 'error') throw new Error(this.loaderErrorMsg)
  }

  private async ask(page: number): Promise<CompanyPage> {
    if (page > 0 || this.tabs.length > 0) {
      const ask = LIST_SERVICE_MAP[this.pageAB] ?? getListService
      return ask({ page, tab_id: this.tab?.tab_id }).then(readAs(companyPage))
    }
    const pageAB = await getAbConfig()
    const ask = INIT_SERIVICE_MAP[pageAB] ?? initService
    return { ...(await ask().then(readAs(companyPage))), pageAB }
  }
}
