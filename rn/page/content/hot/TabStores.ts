import { makeObservable } from 'mobx'

/** What the tabs hold beside the main one. It begins anew whenever the hot list is refreshed. */
export class TabStores {
  constructor() {
    makeObservable(this, {})
  }
}
