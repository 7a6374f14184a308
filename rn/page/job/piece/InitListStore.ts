import { action, makeObservable, observableRef } from 'mobx'

/** A list that its owner hands over whole. */
export class InitListStore<Item> {
  list: readonly Item[] = []

  constructor() {
    makeObservable(this, { list: observableRef, init: action })
  }

  readonly init = (list?: readonly Item[] | null) => {
    this.list = list ?? []
  }
}
