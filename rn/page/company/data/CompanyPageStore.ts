/*
 * Keeps the data of one company's page and loads it from several sources. init runs the loads the
 * page opens with side by side and marks the end of them all; products follow from the company's
 * own reply, while recommended companies are requested separately. Each load goes through load,
 * which catches its failure, and fields are written through set, in an action. listen keeps the
 * loaded records in step with follows and reviews made elsewhere, until the function it returns is
 * called.
 */
import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import { AppConfig } from '@/core/config/AppConfig'
import { loadMaterialJson } from '@/core/config/loadMaterialJson'
import { askWithNews } from '@/core/events/askWithNews'
import { hearAll } from '@/core/events/broadcastOf'
import { companyReviewed } from '@/core/events/companyReviewed'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { readAs } from '@/core/record/record'
import type { Shape } from '@/core/record/Shape'
import { kel_get } from '@/core/request/kel_get'
import { isSameId } from '@/core/util/isSameId'
import { parseJsonData } from '@/core/util/records'
import type { CompanyCardRecord } from '@/page/company/CompanyCardRecord'
import { askBillboard } from '@/page/company/data/askBillboard'
import { beltMaterial, type CompanyBelt } from '@/page/company/data/CompanyBelt'
import {
  type CompanyBillboard,
  type CompanyManager,
  type CompanyProduct,
  type CorpAccount,
  companyInfoReply,
  corpAccountReply,
  productReply,
  recommendedReply,
  skinReply,
} from '@/page/company/data/companyPageRecords'
import { type CompanyTab, defaultTabs, formatTab } from '@/page/company/data/companyTabs'
import { type CompanySkin, defaultSkinStyle, skinStyle } from '@/page/company/data/defaultSkinStyle'
import { followCompanies } from '@/page/network/followCompany'

interface Company {
  webcid?: string
}

/**
 * The reason for a refusal may arrive under any of three names; isAgreed looks for them in turn.
 */
interface Reply {
  result?: string
  message?: string
  msg?: string
  error_msg?: string
}

/** One company, for its home and for the page of its space. Each load tells its own failure, and leaves what was there. */
export class CompanyPageStore {
  /** What the page opens with is here, or has failed. */
  inited = false
  currentTab = ''
  /** Nothing before the answer, and an empty record where the server knows no such company. */
  companyData?: CompanyCardRecord = undefined
  billboardData: CompanyBillboard = {}
  beltData: readonly CompanyBelt[] = []
  recommedCompanys: readonly CompanyCardRecord[] = []
  managerData: readonly CompanyManager[] = []
  product_data: readonly CompanyProduct[] = []
  corp_account?: CorpAccount = undefined
  /** Which look the introduction has. */
  page_version?: 'v3' | 'v4' = undefined
  tabs: readonly CompanyTab[] = defaultTabs
  /**
   * Stands until a configured skin arrives, so the page can always draw with a complete style.
   */
  skinData: CompanySkin = { isSkinVersion: false, skin_style_code: defaultSkinStyle }

  constructor() {
    // References notice only that a value is replaced, not a change inside it. Whoever changes a
    // part of one has to build a new object, as updateBillboardData does.
    makeObservable(this, {
      inited: observable,
      currentTab: observable,
      companyData: observableRef,
      billboardData: observableRef,
      beltData: observableRef,
      recommedCompanys: observableRef,
      managerData: observableRef,
      product_data: observableRef,
      corp_account: observableRef,
      page_version: observable,
      tabs: observableRef,
      skinData: observableRef,
    })
  }

  async init({ webcid }: Company) {
    // A repeated init counts as unfinished again until its own loads have ended.
    this.set({ inited: false })
    // Waits for every load whatever becomes of it. With Promise.all, one rejection that got past
    // load would leave inited false for good.
    await Promise.allSettled([
      this.getCompanyData({ webcid }),
      this.getSkinData({ webcid }),
      this.getBillboardData({ webcid }),
      this.getBeltMes({ material_id: 835 }),
      this.getCorpAccount({ webcid }),
    ])
    // By now the products have been dealt with too, if they were wanted, since getCompanyData
    // waits for them.
    this.set({ inited: true })
  }

  /** Follows what the member does to the company on other pages. Answers how to stop. */
  listen({ webcid }: Company) {
    return hearAll(
      followCompanies<CompanyCardRecord>()(change => change(this.companies)),
      companyReviewed.hear(rated => {
        // A review of another company is ignored. For this one only can_review changes, as the
        // update is merged into the billboard.
        if (isSameId(rated.webcid, webcid)) this.updateBillboardData({ can_review: false })
      }),
    )
  }

  private get companies() {
    // Put together at the moment of a change, so records that were loaded after listen began are
    // included. The company itself is left out while it is unknown.
    return [...(this.companyData ? [this.companyData] : []), ...this.recommedCompanys]
  }

  getCompanyData(company: Company) {
    return this.load(async () => {
      // Follow changes that arrive around the request are passed on as changes to its cinfo,
      // because the record is not in the store yet and listen could not reach it. What is left in
      // reply is what isAgreed needs.
      const {
        cinfo = {},
        claim_udata = [],
        tab_info_v4,
        tab_info_v3,
        show_products,
        ...reply
      } = await askWithNews(
        () => ask('cooperation/front-stage/get-company-info', company, companyInfoReply),
        news => followCompanies<CompanyCardRecord>()(change => news(({ cinfo }) => cinfo && change([cinfo]))),
      )
      // A refusal with a reason has already thrown here; one without a reason ends quietly and
      // leaves the former data.
      if (!isAgreed(reply)) return
      // Presence decides, not length: an empty list in tab_info_v4 still makes it v4.
      const page_version = tab_info_v4 ? 'v4' : 'v3'
      // Written in one action, so no observer sees the new company with the tabs of the old one.
      this.set({
        companyData: cinfo,
        managerData: claim_udata,
        tabs: formatTab(tab_info_v4 ?? tab_info_v3 ?? []),
        page_version,
      })
      // The v3 look loads products in any case, v4 only if the reply asks for them. This comes
      // after the set, so the company can be shown while they are on their way.
      if (show_products || page_version === 'v3') await this.getProductData(company)
    })
  }

  getBillboardData(company: Company = {}) {
    return this.load(async () => {
      const billboard = await askBillboard('cooperation/get_billboard_score', company)
      if (isAgreed(billboard)) this.updateBillboardData(billboard)
    })
  }

  getSkinData(company: Company) {
    return this.load(async () => {
      const { result, data } = await ask('cooperation/skin/get-cid-skin-config', company, skinReply)
      // Only an ok reply with status 1 and a model_config changes the look. Anything else leaves
      // the present one, without a message.
      if (result !== 'ok' || data?.config_status !== 1 || !data.model_config) return
      // A look that cannot be read is a look all the same.
      this.updateSkinData({ isSkinVersion: true, skin_style_code: readAs(skinStyle)(parseJsonData(data.model_config)) })
    })
  }

  getProductData(company: Company) {
    return this.load(async () => {
      const { result, product_list = [] } = await ask('cooperation/product/get-product-list', company, productReply)
      // Another result is passed over in silence, and the former products stay.
      if (result === 'ok') this.updateProductData(product_list)
    })
  }

  getCorpAccount(company: Company) {
    return this.load(async () => {
      const account = await ask('cooperation/basic/corp-account', company, corpAccountReply)
      if (account.result === 'ok') this.updateCorpAccount(account)
    })
  }

  getBeltMes({ material_id }: { material_id: number }) {
    return this.load(async () => {
      const { list = [] } = await loadMaterialJson(String(material_id), 'online').then(readAs(beltMaterial))
      this.setBeltData(list)
    })
  }

  /** Companies like this one. Nobody waits for them. */
  getRecmmendCompany(query: object) {
    // The promise is dropped on purpose, and a failure still reaches the handler inside load.
    void this.load(async () => {
      const { data, ...reply } = await ask(
        'bizjobs/getCompanyAttentionRecommendList',
        query,
        recommendedReply,
        AppConfig.node,
      )
      // isAgreed goes first, so a refusal tells its reason even when there is no data.
      if (isAgreed(reply) && data) this.updateRecommedCompany(data)
    })
  }

  /**
   * This and the updaters below are arrow fields, so they keep their this when handed on as
   * callbacks.
   */
  updateCurrentTab = (currentTab: string) => this.set({ currentTab })
  updateCompanyData = (companyData: CompanyCardRecord) => this.set({ companyData })
  setBeltData = (beltData: readonly CompanyBelt[]) => this.set({ beltData })
  updateRecommedCompany = (recommedCompanys: readonly CompanyCardRecord[]) => this.set({ recommedCompanys })
  updateManagerData = (managerData: readonly CompanyManager[]) => this.set({ managerData })
  setTabs = (tabs: readonly CompanyTab[]) => this.set({ tabs })
  updateProductData = (product_data: readonly CompanyProduct[]) => this.set({ product_data })
  updateCorpAccount = (corp_account: CorpAccount) => this.set({ corp_account })
  /**
   * Merges: { can_review: false } changes that one field and keeps the scores loaded before.
   */
  updateBillboardData = (change: CompanyBillboard) => this.set({ billboardData: { ...this.billboardData, ...change } })

  /**
   * Laid over the default style and not over the present one, so nothing of an earlier skin shines
   * through.
   */
  updateSkinData = ({ isSkinVersion, skin_style_code }: { isSkinVersion: boolean; skin_style_code: object }) =>
    this.set({ skinData: { isSkinVersion, skin_style_code: { ...defaultSkinStyle, ...skin_style_code } } })

  /**
   * Catches for one load at a time, which is why a failing skin does not stop the billboard.
   * Whatever is thrown inside, the plain texts from isAgreed included, ends in the toast handler.
   */
  private load(loading: () => Promise<void>) {
    return loading().catch(toast_error_handler)
  }

  /**
   * Most writes happen after an await, outside any action, so they need runInAction. It also joins
   * several fields into one update.
   */
  private set(fields: Partial<CompanyPageStore>) {
    runInAction(() => Object.assign(this, fields))
  }
}

/**
 * Reads each reply through its shape before a load sees it. Without a host, kel_get chooses its
 * own.
 */
const ask = <T>(path: string, params: object, shape: Shape<T>, host?: string) =>
  kel_get(path, { ...params }, host).then(readAs(shape))

/** What the server says in the place of an answer is for the member. */
function isAgreed({ result, message, msg, error_msg }: Reply) {
  if (result === 'ok') return true
  const reason = message ?? msg ?? error_msg
  // A plain text is thrown, not an Error, and load hands it to the toast handler. Without a reason
  // the caller gets false and has to stop by itself.
  if (reason) throw reason
  return false
}
