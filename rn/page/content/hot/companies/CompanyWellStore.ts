import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import { mostPages } from '@/core/list/getFilledPage'
import { ListRequests } from '@/core/list/ListRequests'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { err_to_msg, type RequestError } from '@/core/request/RequestError'
import {
  type CompanyWellPage,
  type CompanyWellTab,
  getCompanyWellBanner,
  getCompanyWellList,
  getCompanyWellTabs,
  type RankedCompany,
} from '@/page/content/hot/hotApi'

/** A company without a page of its own is known by its name. */
export const companyKey = ({ webcid, c_name }: RankedCompany) => webcid || c_name || ''

/** Companies in several ranks, one of which is shown. */
export class CompanyWellStore {
  /** Of the ranks' names. */
  pageLoaderStatus: LoadStatus = 'loading'
  loaderErrorMsg = ''
  tabs: readonly CompanyWellTab[] = []
  activeTabIndex = 0
  banner?: { img?: string; target?: string } = undefined
  list: readonly RankedCompany[] = []
  /** "loading" as long as more companies follow, "empty" when all of them are here. */
  loaderStatus: LoadStatus = 'loading'
  page = 0
  /** The rank may change while one reads: the server goes on with the one that it has begun. */
  ver?: number | string = 0
  private readonly requests = new ListRequests()
  private openings = 0

  constructor() {
    makeObservable(this, {
      pageLoaderStatus: observable,
      loaderErrorMsg: observable,
      tabs: observableRef,
      activeTabIndex: observable,
      banner: observableRef,
      list: observableRef,
      loaderStatus: observable,
    })
  }

  get listKeys() {
    return new Set(this.list.map(companyKey))
  }

  get moreLoading() {
    return this.requests.isAskingNext
  }

  private readonly put = (fields: object) => runInAction(() => Object.assign(this, fields))

  /** Another list begins: what was asked for the one before does not count. */
  private startList(fields: object) {
    this.requests.drop()
    this.put({ list: [], loaderStatus: 'loading', page: 0, ...fields })
  }

  readonly init = async (tabName?: string) => {
    const opening = ++this.openings
    const isLatest = () => opening === this.openings
    this.put({ pageLoaderStatus: 'loading' })
    try {
      const [tabs] = await Promise.all([getCompanyWellTabs(), this.getBanner()])
      if (!isLatest()) return
      if (!tabs) throw new Error()
      const named = tabs.findIndex(({ name }) => name === tabName)
      this.startList({ ver: 0, tabs, activeTabIndex: Math.max(0, named) })
      await this.getList()
      if (isLatest()) this.put({ pageLoaderStatus: tabs.length > 0 ? 'success' : 'empty' })
    } catch {
      if (isLatest()) this.put({ pageLoaderStatus: 'error', loaderErrorMsg: '加载失败' })
    }
  }

  readonly changeTab = (index: number) => {
    if (index === this.activeTabIndex) return
    this.startList({ ver: undefined, activeTabIndex: index })
    return this.getList()
  }

  /** The next page, or once more the one that has failed. */
  readonly getList = async () => {
    const tab = this.tabs[this.activeTabIndex]
    if (!tab) this.put({ loaderStatus: 'empty' })
    if (!tab || this.loaderStatus === 'empty') return
    this.put({ loaderStatus: 'loading' })
    const ask = () => getCompanyWellList({ id: tab.id, page: this.page, size: 30, ver: this.ver })
    try {
      // A page without new companies moves no end: nothing there would ask for the next. Those that have moved down come again.
      for (let asked = 0; asked < mostPages && this.loaderStatus === 'loading'; asked++) {
        const { length } = this.list
        const answer = await this.requests.next(ask, page => this.takePage(page))
        if (!answer || this.list.length > length) return
      }
      this.put({ loaderStatus: 'empty' })
    } catch (error) {
      const isRefused = (error as Partial<RequestError>).err_body !== undefined
      const loaderErrorMsg = err_to_msg(error, isRefused ? '获取数据失败' : '加载失败')
      this.put({ loaderStatus: 'error', loaderErrorMsg })
    }
  }

  private takePage({ ver, ranking = [], more }: CompanyWellPage) {
    const known = this.listKeys
    const fresh = ranking.filter(company => !known.has(companyKey(company)) && known.add(companyKey(company)))
    const list = [...this.list, ...fresh]
    this.put({ ver, list, page: this.page + 1, loaderStatus: more ? 'loading' : 'empty' })
  }

  /** A tab without its banner is as good. */
  readonly getBanner = async () => {
    try {
      const { banner_image: img, banner_url: target } = await getCompanyWellBanner()
      this.put({ banner: { img, target } })
    } catch {}
  }
}
