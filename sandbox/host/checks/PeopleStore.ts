import { makeObservable, observable, observableRef } from 'mobx'
import { hearAll } from '@/core/events/broadcastOf'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { StorePages } from '@/core/list/StorePages'
import { followPeople, getPeople, type Person } from './people'

/** A list in pages that a store holds, for screens that do more with it than to show it. */
export class PeopleStore {
  people: readonly Person[] = []
  loaderStatus: LoadStatus = 'loading'
  loadMoreStatus: LoadStatus = 'success'
  loaderErrorMsg = ''
  readonly pages = new StorePages(this, {
    ask: getPeople,
    take: ({ list = [] }, isFirst) => {
      this.people = isFirst ? list : [...this.people, ...list]
    },
    keyOf: ({ id }) => id,
    follow: followPeople,
  })

  constructor() {
    makeObservable(this, {
      people: observableRef,
      loaderStatus: observable,
      loadMoreStatus: observable,
      loaderErrorMsg: observable,
    })
  }

  /** Answers how to end what it began. */
  readonly open = () => {
    this.pages.load()
    return hearAll(
      followPeople(change => change(this.people)),
      this.pages.close,
    )
  }
}
