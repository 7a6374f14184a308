import { action, makeObservable, observable } from 'mobx'
import type { LoadStatus } from '@/core/list/LoadStatus'

/** Holds the place of a list that has nothing to load: it is empty as soon as it has been asked. */
export class SimpleListStore {
  loaderStatus: LoadStatus = 'loading'

  constructor() {
    makeObservable(this, { loaderStatus: observable, init: action })
  }

  readonly init = async () => {
    this.loaderStatus = 'empty'
  }

  readonly refreshList = () => this.init()
}
