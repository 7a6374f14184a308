import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { readBranches } from '@/core/member/Branch'
import { getPositionCategories } from '@/page/job/choose/getPositionCategories'

/** Those who do not say what they do are offered one position of each kind. */
const mostWords = 30

/** The tags that are offered. */
export class HotListStore {
  words: readonly string[] = []
  loaderStatus: LoadStatus = 'loading'

  constructor() {
    makeObservable(this, { words: observableRef, loaderStatus: observable })
  }

  /** What lies close to a position. */
  readonly load = async (position?: string) => {
    runInAction(() => (this.loaderStatus = 'loading'))
    try {
      const groups = readBranches(await getPositionCategories(), 'data').flatMap(({ sub = [] }) => sub)
      const near = groups.find(({ sub = [] }) => sub.some(({ name }) => name === position))?.sub
      const offered = near ?? groups.flatMap(({ sub = [] }) => sub.slice(0, 1))
      runInAction(() => {
        this.words = [...new Set(offered.map(({ name }) => name))].slice(0, mostWords)
        this.loaderStatus = 'success'
      })
    } catch {
      runInAction(() => (this.loaderStatus = 'error'))
    }
  }
}
