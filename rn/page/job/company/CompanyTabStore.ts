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
  list: readonly HiringCompany[] = []
  /** How many companies the tab has in all. */
  total = 0
  /** 1 for rankings. */
  pageAB = 0
  loaderStatus: LoadStatus = 'loading'
  loadMoreStatus: LoadStatus = 'success'
  loaderErrorMsg = ''

  readonly pages = new StorePages<CompanyPage>(this, {
    ask: async page => [await this.getCompanyJobList(page), page + 1] as const,
    take: ({ list = [], total = 0, tabs = [], pageAB }, isFirst) => {
      this.list = isFirst ? list : [...this.list, ...list]
      this.total = total
      if (pageAB !== undefined) Object.assign(this, { tabs, pageAB })
    },
    keyOf: ({ webcid }) => String(webcid),
    follow: followHiring,
  })

  constructor() {
    makeObservable(this, {
      tabs: observableRef,
      tab_index: observable,
      list: observableRef,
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

  /** Loads the tabs with the first companies. Answers how to end what it began. */
  readonly init = () => {
    this.pages.load()
    return hearAll(
      followHiring(change => change(this.list)),
      this.pages.close,
    )
  }

  /** Shows the companies of another tab. */
  readonly changeList = (tab_index: number) => {
    runInAction(() => Object.assign(this, { tab_index, list: [] }))
    return this.pages.startOver()
  }

  private async getCompanyJobList(page: number): Promise<CompanyPage> {
    if (page > 0 || this.tabs.length > 0) {
      const ask = LIST_SERVICE_MAP[this.pageAB] ?? getListService
      return ask({ page, tab_id: this.tab?.tab_id }).then(readAs(companyPage))
    }
    const pageAB = await getAbConfig()
    const ask = INIT_SERIVICE_MAP[pageAB] ?? initService
    return { ...(await ask().then(readAs(companyPage))), pageAB }
  }
}
