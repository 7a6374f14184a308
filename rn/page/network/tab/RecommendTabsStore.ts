/*
 * Holds which tab is chosen and builds a people list for a tab the first time it is read. Lists
 * stay in a map, and what listen returns is gathered until close calls it.
 */
import { makeObservable, observable } from 'mobx'
import type { NetworkRecommendTabKey } from '@/page/network/networkTabs'
import { exploreSource } from '@/page/network/people/exploreSource'
import { PeopleListStore } from '@/page/network/people/PeopleListStore'
import type { PeopleQuery } from '@/page/network/people/PeopleSource'
import { recommendSource } from '@/page/network/people/recommendSource'

/** The tabs of recommended people. Each keeps its list while another is shown. */
export class RecommendTabsStore {
  private readonly lists = new Map<NetworkRecommendTabKey, PeopleListStore>()
  private readonly stops: (() => void)[] = []

  constructor(
    public tab: NetworkRecommendTabKey,
    private readonly getQuery: () => PeopleQuery,
  ) {
    makeObservable(this, { tab: observable })
  }

  /** The people of the chosen tab. */
  get list() {
    // Only tab is observable, but an observer that reads list reads tab here too, and so follows a
    // change of tab.
    const { tab } = this
    let list = this.lists.get(tab)
    if (!list) {
      const source = tab === 'recommend' ? recommendSource : exploreSource(tab)
      list = new PeopleListStore(source, this.getQuery)
      this.lists.set(tab, list)
      this.stops.push(list.listen())
    }
    return list
  }

  /**
   * Emptying the array with splice makes a second close harmless.
   */
  readonly close = () => {
    for (const stop of this.stops.splice(0)) stop()
  }
}
