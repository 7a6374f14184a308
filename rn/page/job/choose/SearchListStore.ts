import { debounce } from 'es-toolkit'
import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import { ListRequests } from '@/core/list/ListRequests'
import { searchPositions } from '@/page/job/choose/positionTypes'

/** What is typed, and the tags that the server makes of it. */
export class SearchListStore {
  keyword = ''
  found: readonly string[] = []
  private readonly requests = new ListRequests()

  constructor() {
    makeObservable(this, { keyword: observable, found: observableRef })
  }

  readonly type = (text: string) => {
    runInAction(() => {
      this.keyword = text
      this.found = []
    })
    this.requests.drop()
    this.search()
  }

  /** The word itself can be added in any case. */
  private readonly search = debounce(() => {
    const keyword = this.keyword.trim()
    if (!keyword) return
    const take = (found: string[]) => runInAction(() => (this.found = found))
    this.requests.first(() => searchPositions({ keyword }), take).catch(() => {})
  }, 300)
}
