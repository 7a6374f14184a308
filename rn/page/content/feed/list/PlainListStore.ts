import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import { ListRequests } from '@/core/list/ListRequests'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { err_to_msg } from '@/core/request/RequestError'

/** A short list that comes whole. */
export class PlainListStore<Row> {
  list: readonly Row[] = []
  page = 0
  loaderStatus: LoadStatus = 'loading'
  loaderErrorMsg = ''
  private readonly requests = new ListRequests()

  constructor(private readonly getListApi: () => Promise<{ data?: readonly Row[] }>) {
    makeObservable(this, { list: observableRef, loaderStatus: observable, loaderErrorMsg: observable })
  }

  readonly initData = async () => {
    runInAction(() => (this.loaderStatus = 'loading'))
    try {
      const reply = await this.requests.first(this.getListApi)
      if (reply) runInAction(() => this.take(reply.data))
    } catch (error) {
      runInAction(() => {
        this.loaderStatus = 'error'
        this.loaderErrorMsg = err_to_msg(error, '加载失败')
      })
    }
  }

  private take(list?: readonly Row[]) {
    if (!Array.isArray(list)) throw new TypeError('The reply has no list')
    this.loaderStatus = list.length > 0 ? 'success' : 'empty'
    if (list.length > 0) this.list = list
  }
}
