import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { StorePages } from '@/core/list/StorePages'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { listOf, number, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import type { CompanyCardRecord } from '@/page/company/CompanyCardRecord'
import { companyList, keyOfCompany } from '@/page/company/space/companyList'
import { type CompanyFollow, companyFollowChanged, followCompany } from '@/page/network/followCompany'

const category = record({ code: text, name: text }, 'code')

interface CompanyCategory extends Shaped<typeof category> {}

const companyPage = record({ types: listOf(category), data: companyList, remain: number })

/** Companies with a space, by category. */
export class HotCompanyStore {
  types: readonly CompanyCategory[] = []
  /** The chosen category. Until the first answer there is none. */
  code = ''
  feeds: readonly CompanyCardRecord[] = []
  /** Which companies the member has come to follow, or no longer, since the page is open. */
  concernStatus: Readonly<Record<string, number>> = {}
  loaderStatus: LoadStatus = 'loading'
  loadMoreStatus: LoadStatus = 'success'
  loaderErrorMsg = ''
  readonly pages = new StorePages(this, {
    ask: (page: number) => this.getData(page),
    take: ({ types = [], list = [] }, isFirst) => {
      if (types.length > 0) this.types = types
      this.code ||= this.types[0]?.code ?? ''
      this.feeds = isFirst ? list : [...this.feeds, ...list]
      return undefined
    },
    keyOf: keyOfCompany,
  })

  constructor() {
    makeObservable(this, {
      types: observableRef,
      code: observable,
      feeds: observableRef,
      concernStatus: observableRef,
      loaderStatus: observable,
      loadMoreStatus: observable,
      loaderErrorMsg: observable,
    })
  }

  readonly initData = this.pages.load

  private async getData(page: number) {
    // The path is ours until the server's own is known.
    const asked = { page, code: this.code || undefined }
    const { data: list, ...reply } = await kel_get('cooperation/hot_company_list', asked).then(readAs(companyPage))
    return [{ ...reply, list }, page + 1] as const
  }

  readonly listen = () => companyFollowChanged.hear(this.setConcern)

  /** Shows the companies of another category. Those of the former must not stand under it. */
  readonly changeCode = (code: string) => {
    if (code === this.code) return
    runInAction(() => Object.assign(this, { code, feeds: [] }))
    return this.pages.load()
  }

  /** `status` is the state that the member sees. What the server refuses changes nothing. */
  readonly clickConcernCompany = ({ webcid, status }: Pick<CompanyFollow, 'webcid'> & { status: unknown }) =>
    followCompany({ webcid, status: status ? 0 : 1, source_type: 2 }).catch(() => undefined)

  readonly isFollowed = ({ webcid, concern_status }: CompanyCardRecord) =>
    Boolean(this.concernStatus[String(webcid)] ?? concern_status)

  private readonly setConcern = ({ webcid, status = 0 }: CompanyFollow) =>
    runInAction(() => (this.concernStatus = { ...this.concernStatus, [webcid]: status }))
}
