import { computed, makeObservable, observable, observableRef, runInAction } from 'mobx'
import { ListRequests } from '@/core/list/ListRequests'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { err_to_msg } from '@/core/request/RequestError'
import { uniqueId } from '@/core/util/uniqueId'
import type { ContactCardData } from '@/page/record/person/ContactCardData'
import { addHistory } from '@/page/search/history/addHistory'
import type { SearchHomeData } from '@/page/search/request/homeRecords'
import { searchPaths } from '@/page/search/request/searchPaths'
import { sendRequest } from '@/page/search/request/searchRequest'

/** The answer that a home is made of. */
export interface HomeReply {
  data?: SearchHomeData
  member_search_history?: readonly ContactCardData[]
}

/** Names the search in its history. */
interface Place {
  frm_tab?: string
  ptype?: string
}

/** What the home of a search shows, and the words that the member has searched for. */
export class SearchHomeStore {
  data: SearchHomeData | undefined = undefined
  member_card_list: readonly ContactCardData[] = []
  loading_status: '' | 'loading' | 'error' = 'loading'
  errorMsg = ''
  /** Of the answer that is shown. */
  sid = ''
  /** Are being taken out: they come back if the server refuses. */
  private removing: readonly string[] = []
  private readonly requests = new ListRequests()

  constructor(
    private readonly ask: () => Promise<HomeReply>,
    private readonly place: Place = {},
  ) {
    makeObservable<this, 'removing'>(this, {
      data: observableRef,
      member_card_list: observableRef,
      loading_status: observable,
      removing: observableRef,
      history: computed,
    })
  }

  get history(): readonly string[] {
    const words = this.data?.histories?.data ?? []
    return words.filter(word => !this.removing.includes(word))
  }

  readonly loadData = async () => {
    runInAction(() => (this.loading_status = 'loading'))
    try {
      await this.requests.first(this.ask, ({ data = {}, member_search_history = [] }) =>
        runInAction(() => {
          Object.assign(this, { data, member_card_list: member_search_history, loading_status: '', sid: uniqueId() })
        }),
      )
    } catch (error) {
      this.errorMsg = err_to_msg(error, '加载失败')
      runInAction(() => (this.loading_status = 'error'))
    }
  }

  /** The page is in front, maybe again: the member is back from a search then, and all else stays where it is. */
  readonly loadHistory = async () => {
    if (!this.data) return this.loadData()
    const take = ({ data, member_search_history = [] }: HomeReply) => {
      this.setWords(() => data?.histories?.data ?? [])
      this.changeMemberHistory(member_search_history)
    }
    // What is shown is good enough without the news.
    await this.requests.first(this.ask, take).catch(() => {})
  }

  readonly changeMemberHistory = (people: readonly ContactCardData[]) => {
    runInAction(() => (this.member_card_list = people))
  }

  readonly addHistory = (query: string, ptype = this.place.ptype) => {
    const { frm_tab = '' } = this.place
    const added = addHistory({ query, ptype, frm_tab }).catch(() => {})
    if (this.data) this.setWords(words => [query, ...words.filter(word => word !== query)])
    // An answer that is still on its way may not know the word.
    else added.then(this.loadHistory)
  }

  /** All equal ones go. */
  readonly removeWord = async (query: string) => {
    this.setRemoving([...this.removing, query])
    try {
      await this.change('rem_history', { query })
      this.setWords(words => words.filter(word => word !== query))
    } catch (error) {
      toast_error_handler(error)
    }
    this.setRemoving(this.removing.filter(word => word !== query))
  }

  /** Words and people. */
  readonly clearHistory = async () => {
    await this.change('clear_history')
    this.setWords(() => [])
    this.changeMemberHistory([])
  }

  private async change(otype: string, fields?: { query: string }) {
    const { frm_tab } = this.place
    await sendRequest({ ...searchPaths.homepage, params: { otype, frm_tab, ...fields } })
    // What was asked for before knows nothing of it.
    this.requests.drop()
  }

  private setRemoving(words: readonly string[]) {
    runInAction(() => (this.removing = words))
  }

  private setWords(change: (words: readonly string[]) => readonly string[]) {
    const { data } = this
    if (!data) return
    const words = [...change(data.histories?.data ?? [])]
    runInAction(() => (this.data = { ...data, histories: { ...data.histories, data: words } }))
  }
}
