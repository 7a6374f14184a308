import { makeObservable, observableRef, runInAction } from 'mobx'

/** The tags that the member has chosen, in that order. */
export class TagItemStore {
  tags: readonly string[] = []

  constructor() {
    makeObservable(this, { tags: observableRef })
  }

  readonly set = (tags: readonly string[]) => runInAction(() => (this.tags = tags))

  readonly toggle = (tag: string) =>
    this.set(this.tags.includes(tag) ? this.tags.filter(known => known !== tag) : [...this.tags, tag])
}
