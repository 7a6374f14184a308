import { debounce } from 'es-toolkit'
import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import { hearAll } from '@/core/events/broadcastOf'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { StorePages } from '@/core/list/StorePages'
import { currentPage } from '@/core/page/currentPage'
import { n_fetch } from '@/core/request/n_fetch'
import { err_to_msg } from '@/core/request/RequestError'
import { changeRecord } from '@/core/store/sharedRecord'
import { ping } from '@/core/tracking/ping'
import { updateActiveTimesForUids } from '@/page/network/data/updateActiveTimesForUids'
import { followContactRows } from '@/page/network/followContacts'
import type {
  PeoplePage,
  PeopleQuery,
  PeopleSource,
  RecommendedContact,
  RecommendedTag,
} from '@/page/network/people/PeopleSource'

export const keyOfPerson = ({ card: { ktid, id } }: RecommendedContact) => String(ktid ?? id)

/** A list of people that keeps its rows while another tab is shown. */
export class PeopleListStore {
  people: readonly RecommendedContact[] = []
  /** What else the member may look for. One alone says nothing. */
  rec_tags: readonly RecommendedTag[] = []
  /** The last page brought nobody. */
  endsEmpty = false
  loaderStatus: LoadStatus = 'loading'
  loadMoreStatus: LoadStatus = 'success'
  loaderErrorMsg = ''
  private isOpen = false

  readonly pages = new StorePages<PeoplePage>(this, {
    ask: async page => [await this.ask(page), page + 1],
    take: ({ list = [], rec_tags = [] }, isFirst) => {
      this.people = isFirst ? list : [...this.people, ...list]
      this.endsEmpty = list.length === 0
      if (rec_tags.length > 1) this.rec_tags = rec_tags
    },
    keyOf: keyOfPerson,
    follow: followContactRows,
  })

  constructor(
    readonly source: PeopleSource,
    readonly getQuery: () => PeopleQuery,
  ) {
    makeObservable(this, {
      people: observableRef,
      rec_tags: observableRef,
      endsEmpty: observable,
      loaderStatus: observable,
      loadMoreStatus: observable,
      loaderErrorMsg: observable,
    })
  }

  /** The tab is shown: the first time it asks for people. */
  readonly show = () => {
    if (this.isOpen) return
    this.isOpen = true
    this.pages.load()
  }

  readonly listen = () =>
    hearAll(
      followContactRows(change => change(this.people)),
      this.pages.close,
      () => this.refreshActiveTimes.cancel(),
    )

  /** Takes somebody out whom the member does not know. Who refuses that says nothing. */
  readonly ignore = async ({ id: uid2 }: RecommendedContact['card']) => {
    const answer = await n_fetch<{ result?: string }>('contact/v5/ignore_recommend_friend', { query: { uid2 } }).catch(
      () => undefined,
    )
    if (answer?.result !== 'ok') return
    runInAction(() => (this.people = this.people.filter(({ card }) => card.id !== uid2)))
    this.track('ignore', { uid2, u: currentPage.auth_info.u })
  }

  /** Says anew when the people were last here. */
  readonly refreshActiveTimes = debounce(async () => {
    if (!this.getQuery().showsActiveTimes || this.people.length === 0) return
    const people = this.people
    const uidsArr = people.flatMap(({ card: { ktid } }) => ktid ?? [])
    const times = await updateActiveTimesForUids({ uidsArr, time_limit: 3600 }).catch(() => undefined)
    if (!times) return
    const tips = Object.assign({}, ...times) as Record<string, string>
    for (const { card } of people) {
      const login_tip = tips[card.ktid ?? '']
      if (login_tip !== card.login_tip) changeRecord(card, () => Object.assign(card, { login_tip }))
    }
  }, 500)

  readonly track = (action: string, fields: object) =>
    ping('network_dist2_list', { action, tab: this.source.tab, ...fields })

  private async ask(page: number) {
    const query = this.getQuery()
    try {
      const answer = await this.source.ask(page, query)
      this.source.onPage?.(page, answer.list, query)
      return answer
    } catch (error) {
      this.track('error', { msg: err_to_msg(error) })
      throw error
    }
  }
}
