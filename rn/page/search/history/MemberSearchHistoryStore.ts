/*
 * Holds the list of people in MobX for pages that load it on its own. Loading replaces the whole
 * list, and removing takes the person out at once and then loads again.
 */
import { action, makeObservable, observableRef, runInAction } from 'mobx'
import { ListRequests } from '@/core/list/ListRequests'
import type { ContactCardData } from '@/page/record/person/ContactCardData'
import { getMemberSearchHistory } from '@/page/search/history/getMemberSearchHistory'
import { withoutPerson } from '@/page/search/history/withoutPerson'

/** Whoever the member has looked at from a search, for a page that does not load them with its home. */
export class MemberSearchHistoryStore {
  member_search_history: readonly ContactCardData[] = []
  private readonly requests = new ListRequests()

  constructor() {
    // Only the reference is observed, so the list must be replaced, never changed in place.
    makeObservable(this, { member_search_history: observableRef, deleteMemberSearchHistory: action })
  }

  readonly getMemberSearchHistory = () =>
    this.requests.first(getMemberSearchHistory, ({ history_card_list = [] }) =>
      runInAction(() => (this.member_search_history = history_card_list)),
    )

  readonly deleteMemberSearchHistory = (id: number | string = 0) => {
    this.member_search_history = withoutPerson(this.member_search_history, id)
    return this.getMemberSearchHistory()
  }

  /**
   * Field initialisers run in order, so this has to stay below getMemberSearchHistory.
   */
  readonly loadData = this.getMemberSearchHistory
}
