import { action, makeObservable, observable, observableRef, runInAction } from 'mobx'
import { ListRequests } from '@/core/list/ListRequests'
import { ping_by_key } from '@/core/tracking/ping'
import { uniqueId } from '@/core/util/uniqueId'
import { getVariables } from '@/core/variables/getVariables'
import type { Suggestion } from '@/page/search/request/homeRecords'
import {
  fetchJobSuggestions,
  fetchSug,
  fetchSuggestions,
  processSugsByPtype,
} from '@/page/search/suggest/suggestionRequests'

type Ask = (store: SuggestionStore) => Promise<readonly Suggestion[] | undefined>

/** People and jobs have requests of their own. */
const askByType: Ask = async ({ searchValue: query, ptype, is_job_sugs_new }) => {
  if (ptype === 'contact') return processSugsByPtype(ptype, (await fetchSug(query)) ?? {}).data
  if (ptype !== 'job') return fetchSuggestions({ query, ptype })
  const options = { is_job_sugs_new }
  return processSugsByPtype(ptype, await fetchJobSuggestions({ query, ...options }), options).suggestions
}

/** What the server suggests for a text. Each suggestion is recorded once for a store, however often the text changes. */
export class SuggestionStore {
  searchValue = ''
  /** Of the request that has brought the suggestions. */
  sid = ''
  /** Go into every record. */
  action_query: object = {}
  loading_status: '' | 'loading' | 'error' = ''
  get_suggestions: readonly Suggestion[] = []
  /** The server knows nothing that could be meant. */
  is_empty = false
  is_job_sugs_new = false
  /** What has been recorded. */
  readonly viewableSugs: string[] = []
  private readonly requests = new ListRequests()

  constructor(
    readonly ptype: string,
    private readonly ask = askByType,
  ) {
    makeObservable(this, {
      searchValue: observable,
      loading_status: observable,
      get_suggestions: observableRef,
      is_empty: observable,
      setActionQuery: action,
      textChanged: action,
      loadData: action,
    })
  }

  /** Some members get jobs from the newer request. */
  readonly start = async () => {
    if (this.ptype !== 'job') return
    const { rn_small_search_sugs_job } = await getVariables({ rn_small_search_sugs_job: '0' })
    this.is_job_sugs_new = String(rn_small_search_sugs_job) === '1'
    if (this.is_job_sugs_new) await this.loadData()
  }

  setActionQuery(fields: object) {
    this.action_query = fields
  }

  textChanged(text: string) {
    this.searchValue = text
  }

  /** Until the answer is here, the last suggestions stay. */
  readonly loadData = async () => {
    const take = (changes: Partial<Pick<this, 'loading_status' | 'get_suggestions' | 'is_empty' | 'sid'>>) =>
      runInAction(() => void Object.assign(this, changes))
    if (!this.searchValue.trim()) {
      this.requests.drop()
      return take({ loading_status: '', get_suggestions: [], is_empty: false })
    }
    if (this.get_suggestions.length === 0) this.loading_status = 'loading'
    try {
      await this.requests.first(
        async () => (await this.ask(this)) ?? [],
        found => take({ loading_status: '', get_suggestions: found, is_empty: found.length === 0, sid: uniqueId() }),
      )
    } catch {
      take({ loading_status: 'error', get_suggestions: [], is_empty: false })
    }
  }

  /** Rows have come into view. */
  show(rows: readonly { item: Suggestion; index: number | null }[]) {
    for (const { item, index } of rows) {
      const key = `${item.text ?? ''}${item.type ?? ''}`
      if (this.viewableSugs.includes(key)) continue
      this.viewableSugs.push(key)
      this.tell('show', item, index ?? 0)
    }
  }

  tell(type: 'show' | 'click', { tag }: Suggestion, index: number) {
    const { ptype, sid, searchValue: query } = this
    const fields = { sug_type: tag, type, position: index + 1, ptype, sid, query, show_text: query }
    ping_by_key('search_sug_cell', { ...fields, ...this.action_query })
  }
}
