import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import { ListRequests } from '@/core/list/ListRequests'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { err_to_msg } from '@/core/request/RequestError'
import { getCreatorRankApi, type RankedCreator } from '@/page/content/hot/hotApi'

/** Who writes best about AI. */
export class CreatorRankStore {
  /** The first three as they are drawn: the best stands between the others. */
  winner: readonly RankedCreator[] = []
  /** From the fourth on. */
  list: readonly RankedCreator[] = []
  loaderStatus: LoadStatus = 'loading'
  loaderErrorMsg = ''
  private readonly requests = new ListRequests()

  constructor() {
    makeObservable(this, {
      winner: observableRef,
      list: observableRef,
      loaderStatus: observable,
      loaderErrorMsg: observable,
    })
  }

  private readonly put = (fields: Partial<CreatorRankStore>) => runInAction(() => Object.assign(this, fields))

  readonly getList = async () => {
    this.put({ loaderStatus: 'loading' })
    try {
      await this.requests.first(getCreatorRankApi, ({ list = [] }) => {
        const [first, second, third, ...others] = list
        const winner = [second, first, third].filter(creator => creator !== undefined)
        this.put({ winner, list: others, loaderStatus: 'success' })
      })
    } catch (error) {
      this.put({ loaderStatus: 'error', loaderErrorMsg: err_to_msg(error, '加载失败') })
    }
  }
}
