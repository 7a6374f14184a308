/*
 * Builds one store for each side tab of the hot list, all at once when the object is made. The
 * fields are observed by reference: putting another store in a field is noticed here, while
 * changes inside a store are for that store to announce.
 */
import { makeObservable, observableRef } from 'mobx'
import { AiProductRankStore } from '@/page/content/hot/ai/AiProductRankStore'
import { CompanyWellStore } from '@/page/content/hot/companies/CompanyWellStore'
import { WorthGoListStore } from '@/page/content/hot/companies/WorthGoListStore'
import { CreatorRankStore } from '@/page/content/hot/creators/CreatorRankStore'

/** What the tabs hold beside the main one. It begins anew whenever the hot list is refreshed. */
export class TabStores {
  aiProductRankStore = new AiProductRankStore()
  creatorStore = new CreatorRankStore()
  companyWellStore = new CompanyWellStore()
  worthGoListStore = new WorthGoListStore('hot_tab')
  zal2025Store = new WorthGoListStore('zal_2025')

  constructor() {
    makeObservable(this, {
      aiProductRankStore: observableRef,
      creatorStore: observableRef,
      companyWellStore: observableRef,
      worthGoListStore: observableRef,
      zal2025Store: observableRef,
    })
  }

  /**
   * Another name for the same store, not a copy. It reads an observed field, so observers follow
   * it too.
   */
  get companyListStore() {
    return this.companyWellStore
  }
}
