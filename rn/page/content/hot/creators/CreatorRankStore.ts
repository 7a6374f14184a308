import { makeObservable, observable, observableRef } from 'mobx'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { StorePages } from '@/core/list/StorePages'
import { getCreatorRankApi, type RankedCreator } from '@/page/content/hot/hotApi'

/** Who writes best about AI. */
export class CreatorRankStore {
  /** The first three as they are drawn: the best stands between the others. */
  winner: readonly RankedCreator[] = []
  /** From the fourth on. */
  list: readonly RankedCreator[] = []
  loaderStatus: LoadStatus = 'loading'
  loadMoreStatus: LoadStatus = 'success'
  loaderErrorMsg = ''
  readonly getList = new StorePages(this, {
    ask: async () => [await getCreatorRankApi(), 1],
    take: ({ list = [] }) => {
      const [first, second, third, ...others] = list
      this.winner = [second, first, third].filter(creator => creator !== undefined)
      this.list = others
      // Nobody is an answer too.
      return true
    },
  }).load

  constructor() {
    makeObservable(this, {
      winner: observableRef,
      list: observableRef,
      loaderStatus: observable,
      loadMoreStatus: observable,
      loaderErrorMsg: observable,
    })
  }
}
