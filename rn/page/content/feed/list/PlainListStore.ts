/*
 * Fits a request that returns its whole list in one go to `StorePages`, which is given the store
 * itself and two callbacks, while the list and its statuses stay observable for the view.
 */
import { makeObservable, observable, observableRef } from 'mobx'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { StorePages } from '@/core/list/StorePages'

/** A short list that comes whole. */
export class PlainListStore<Row> {
  list: readonly Row[] = []
  page = 0
  loaderStatus: LoadStatus = 'loading'
  loadMoreStatus: LoadStatus = 'success'
  loaderErrorMsg = ''
  private readonly pages = new StorePages(this, {
    ask: async () => {
      const { data } = await this.getListApi()
      if (!Array.isArray(data)) throw new TypeError('The reply has no list')
      return [{ list: data as readonly Row[] }, 1]
    },
    take: ({ list }) => {
      // An empty reply leaves `list` as it is, so rows from an earlier load stay.
      if (list.length > 0) this.list = list
    },
  })
  readonly initData = this.pages.load

  constructor(private readonly getListApi: () => Promise<{ data?: readonly Row[] }>) {
    makeObservable(this, {
      list: observableRef,
      loaderStatus: observable,
      loadMoreStatus: observable,
      loaderErrorMsg: observable,
    })
  }
}
