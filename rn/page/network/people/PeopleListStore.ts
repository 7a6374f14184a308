import { debounce } from 'es-toolkit'
import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import { hearAll } from '@/core/events/broadcastOf'
import { besideRecord } from '@/core/list/besideRecord'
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
  /** The member's own record does not say what the list goes by. Unknown until the list is shown. */
  lacksInfo?: boolean = undefined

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
      lacksInfo: observable,
      loaderStatus: observable,
      loadMoreStatus: observable,
      loaderErrorMsg: observable,
    })
  }

  /** The list is in sight: it asks for people the first time, and once the member has told what it goes by. */
  readonly show = (lacksInfo = false) => {
    const isDue = this.lacksInfo === undefined || (this.lacksInfo && !lacksInfo)
    runInAction(() => (this.lacksInfo = lacksInfo))
    if (isDue) this.pages.load()
  }

  readonly listen = () =>
    hearAll(
      followContactRows(change => change(this.people)),
      this.pages.close,
      () => this.askActiveTimes.cancel(),
    )

  /** Takes somebody out whom the member does not know. Who refuses that says nothing. */
  readonly ignore = async (row: RecommendedContact) => {
    const uid2 = row.card.id
    const answer = await n_fetch<{ result?: string }>('contact/v5/ignore_recommend_friend', { query: { uid2 } }).catch(
      () => undefined,
    )
    if (answer?.result !== 'ok') return
    // The list may have been loaded anew meanwhile.
    const key = keyOfPerson(row)
    runInAction(() => (this.people = this.people.filter(person => keyOfPerson(person) !== key)))
    this.track('ignore', { uid2, u: currentPage.auth_info.u })
  }

  /** The member is back, and reads anew when the people were last here. Pages that come later bring it along. */
  readonly refreshActiveTimes = () => this.askActiveTimes(this.people)

  private readonly askActiveTimes = debounce((people: readonly RecommendedContact[]) => {
    if (this.getQuery().showsActiveTimes && people.length > 0) this.getActiveTimes(people)
  }, 500)

  private readonly getActiveTimes = besideRecord(
    async (people: readonly RecommendedContact[]) => {
      const uidsArr = people.flatMap(({ card: { ktid } }) => ktid ?? [])
      const times = await updateActiveTimesForUids({ uidsArr, time_limit: 3600 })
      return { people, tips: Object.assign({}, ...times) as Record<string, string> }
    },
    found => {
      for (const { card } of found?.people ?? []) {
        const login_tip = found?.tips[card.ktid ?? '']
        if (login_tip !== card.login_tip) changeRecord(card, () => Object.assign(card, { login_tip }))
      }
    },
  )

  private track(action: string, fields?: object) {
    ping('network_dist2_list', { action, tab: this.source.tab, ...fields })
  }

  private async ask(page: number) {
    const query = this.getQuery()
    const { ask, tracksScrolling, trackFailure } = this.source
    try {
      const answer = await ask(page, query)
      if (page === 0 && !trackFailure) this.trackFirst(answer, query)
      if (page === 1 && tracksScrolling) this.track('scroll')
      return answer
    } catch (error) {
      if (trackFailure) trackFailure(error)
      else this.track('error', { msg: err_to_msg(error) })
      throw error
    }
  }

  private trackFirst({ list }: PeoplePage, { req }: PeopleQuery) {
    const type = this.lacksInfo ? 'lack_infomation' : list.length > 0 ? 'normal' : 'no_data'
    this.track('tab_render', { type, req })
  }
}
