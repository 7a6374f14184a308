/*
 * Runs the guide that shows a new member people to ask until enough progress opens the network.
 * start loads the people, the texts and the member; after that, taps and requests from other pages
 * meet in onAdd, which removes the person, raises progress_rate and unlocks at the threshold. The
 * set of counted ids keeps anybody from counting twice, and is_in_cur_page tells the guide's own
 * requests from those of other pages. All endings run through end, which works once.
 */
import { computed, makeObservable, observable, observableRef, runInAction } from 'mobx'
import { AppConfig } from '@/core/config/AppConfig'
import { isPage, type PageSide } from '@/core/events/pageSwitch'
import { besideRecord } from '@/core/list/besideRecord'
import { getMyInfoPromise } from '@/core/member/getMyInfoPromise'
import type { UserV3 } from '@/core/member/UserV3'
import { showDialog } from '@/core/message/showDialog'
import type { PageContextValue } from '@/core/page/PageContext'
import { ping } from '@/core/tracking/ping'
import { getVariables } from '@/core/variables/getVariables'
import {
  type AppliedDialogData,
  add_guide_progress_rate,
  add_guide_show_count,
  fetchAppliedDialogData,
  type GuideGroup,
  type GuideInfo,
  get_guide_remmend_users,
  getGuideInfo,
} from '@/page/network/guide/guideApi'
import { perAdd, unlockedFrom } from '@/page/network/guide/guideSteps'
import { CardAction } from '@/page/network/track/CardAction'
import { cardTrack } from '@/page/network/track/cardTrack'
import { tryAddFriend } from '@/page/network/tryAddFriend'
import { type ContactCardData, isPerson } from '@/page/record/person/ContactCardData'

const from = 'network_tab_guide'
const network = { type: 'rn', page: 'network' }
/** The people asked for, and their title where the server gives none. */
const kinds = { colleagues: '可能认识的同事', schoolmates: '可能认识的校友', newuser: '可能认识的人' }

/** Requests tell of a person by either id. */
const namesOf = ({ id, ktid }: ContactCardData) => [id, ktid].filter(name => name !== undefined).map(String)

interface Options {
  guide_info: GuideInfo
  context: PageContextValue
  /** Leaves the guide for the network. */
  goMain: () => void
}

/** Seven new friends open the network to a new member. */
export class GuideStore {
  /** Nothing while the people load. */
  content?: readonly GuideGroup[] = undefined
  progress_rate: number
  addSuccessCnt = 0
  appliedDialogData?: AppliedDialogData = undefined
  isAppliedShown = false
  network_tab_guide_top_tips_text_1 = '再加@位好友，解锁人脉网络'
  network_tab_guide_test_01 = ''
  user_info: UserV3 = {}
  /** The guide is the page on screen. */
  private is_in_cur_page = true
  /**
   * Set by the first ending, so that goMain is not called again and no late dialog appears.
   */
  private isOver = false
  /**
   * Ids of the people asked, as strings, so that 5 and '5' are one. For somebody in the lists both
   * ids are held.
   */
  private readonly counted = new Set<string>()

  constructor(private readonly options: Options) {
    this.progress_rate = options.guide_info.progress_rate ?? 70
    // The observableRef fields are followed by reference only: a change has to assign a new
    // object, as onAdd does with content. Fields not named here, such as addSuccessCnt, change
    // without a render.
    makeObservable(this, {
      content: observableRef,
      progress_rate: observable,
      appliedDialogData: observableRef,
      isAppliedShown: observable,
      network_tab_guide_top_tips_text_1: observable,
      network_tab_guide_test_01: observable,
      user_info: observableRef,
      isUnlocked: computed,
    })
  }

  get isUnlocked() {
    return this.progress_rate >= unlockedFrom
  }

  /** Titles stand between them in the list. */
  readonly placeOf = (person: ContactCardData) => this.content?.flatMap(({ users = [] }) => users).indexOf(person)

  /**
   * People and texts load side by side and nothing waits for them, so a view must bear any order
   * of arrival.
   */
  readonly start = async () => {
    this.tell('network_tab_guide_page_show')
    this.tell('network_tab_guide_menu_content_show')
    // A count that fails must not hold up the guide.
    add_guide_show_count().catch(() => {})
    this.load()
    this.getNetworkAB()
    const user = await getMyInfoPromise('NetworkTabGuidePage')
    if (user) runInAction(() => (this.user_info = user))
  }

  /** With the member's own record changes whom they may know. */
  readonly reload = async () => {
    this.load()
    // A failed request counts as 0, so the larger rate, the one held here, stays. With 90 here and
    // 80 from the server it also remains 90.
    const { progress_rate = 0 } = await getGuideInfo().catch((): GuideInfo => ({}))
    // The server may not know of the latest friends yet.
    runInAction(() => (this.progress_rate = Math.max(this.progress_rate, progress_rate)))
  }

  private load() {
    // An empty result goes back to undefined, the loading state, while a filled list stays on
    // screen during the reload. Before the first result the chain gives undefined and nothing is
    // changed.
    const isEmpty = this.content?.every(({ users = [] }) => users.length === 0)
    if (isEmpty) runInAction(() => (this.content = undefined))
    this.getPeople()
  }

  private readonly getPeople = besideRecord(
    () => this.findPeople(),
    content => (this.content = content),
  )

  private async findPeople() {
    const { guide_info, context } = this.options
    // The groups keep the order of kinds whichever answer comes first, so somebody found twice
    // stays with the earlier kind. A title in the answer replaces the one given here.
    const groups = await Promise.all(
      Object.entries(kinds).map(async ([kind, title]) => ({
        title,
        ...(await get_guide_remmend_users(kind, guide_info.user_type, context)),
      })),
    )
    // Taken after the answers are in, so that people asked in the meantime are left out too. It is
    // a copy, because being listed must not count as being asked.
    const known = new Set(this.counted)
    // Somebody may be a colleague and a schoolmate.
    const isFirst = (person: ContactCardData) => {
      // One shared id is enough to be known, and the other is then noted as well: after a card
      // with id 5, a card with id 5 and ktid 9 is dropped, and 9 is known from then on.
      const names = namesOf(person)
      const isKnown = names.some(name => known.has(name))
      for (const name of names) known.add(name)
      return !isKnown
    }
    // A group that arrives empty is left out; one that only the filter empties stays, with no
    // users.
    return groups.flatMap(({ users = [], ...group }) =>
      users.length > 0 ? [{ ...group, users: users.filter(isFirst) }] : [],
    )
  }

  private async getNetworkAB() {
    const variables = await getVariables({ network_tab_guide_top_tips_text_1: null, network_tab_guide_test_01: null })
    const { network_tab_guide_top_tips_text_1: tip, network_tab_guide_test_01: test } = variables
    // A falsy answer leaves the initial value, so the tip keeps its default text.
    runInAction(() => {
      if (tip) this.network_tab_guide_top_tips_text_1 = String(tip)
      if (test) this.network_tab_guide_test_01 = String(test)
    })
  }

  /** Counts at once, whatever becomes of the request. */
  readonly onItemClick = ({ id }: ContactCardData) => {
    // onAdd goes first, so the records in addFriend carry the new progress, and the dialog 100 ms
    // later sees the raised count and an unlock caused by this very tap.
    if (id === undefined) return
    this.onAdd(id)
    this.addFriend(id)
    setTimeout(() => this.showAppliedDialog(id), 100)
  }

  private addFriend(id: number | string) {
    const { auth_info } = this.options.context
    const action = CardAction.addFriendClick
    this.tell('network_common_add_friend_card', { frm: from, uid2: auth_info.u, action })
    cardTrack({ ...this.getPingParams(), from, contact_uid: id, action })
    this.tell('network_tab_guide_page_add_friend', { mode: 'in', u2: id })
    // Whoever is refused has been told.
    tryAddFriend('', auth_info, AppConfig, auth_info.u, id, from, { ignore_toast: true }).catch(() => {})
  }

  /** The first two requests are followed by what they bring, unless the guide ends before that is known. */
  private async showAppliedDialog(id: number | string) {
    // Asked twice, because the guide may end while the data is being fetched.
    const hasEnded = () => this.isUnlocked || this.isOver
    // The tap is already counted here: from a fresh start the first gives 1, the second 2, and the
    // third gives 3 and stops. Requests made on other pages use up these turns too.
    if (this.addSuccessCnt >= 3 || this.network_tab_guide_test_01 !== 'b' || hasEnded()) return
    const found = await fetchAppliedDialogData(id, this.options.context).catch(() => undefined)
    if (!found?.company_infos?.length || hasEnded()) return
    // Both change in one action, so the dialog does not open with the data of the person before.
    runInAction(() => Object.assign(this, { appliedDialogData: found, isAppliedShown: true }))
    this.tell('network_tab_guide_applied_dialog_show')
  }

  readonly continueAdding = () => {
    this.is_in_cur_page = true
    runInAction(() => (this.isAppliedShown = false))
  }

  /** Each person counts once, however many pages tell of the request. Nobody is needed once the network is open. */
  private onAdd(id: number | string) {
    if (this.counted.has(String(id))) return
    const people = this.content?.flatMap(({ users = [] }) => users.filter(user => isPerson(user, id))) ?? []
    // Notes the given id and both ids of each matching card, so that a later message using the
    // other id is recognised.
    for (const name of [String(id), ...people.flatMap(namesOf)]) this.counted.add(name)
    // While there is no list, the person is noted but brings no progress.
    if (!this.content?.length) return
    const content = this.content.map(group => ({ ...group, users: group.users?.filter(user => !isPerson(user, id)) }))
    runInAction(() => (this.content = content))
    // After the unlock, cards still leave the list, but rate and count stand still.
    if (this.isUnlocked) return
    runInAction(() => (this.progress_rate += perAdd))
    add_guide_progress_rate(perAdd)
    this.addSuccessCnt += 1
    if (this.isUnlocked) this.unlock()
  }

  private unlock() {
    add_guide_progress_rate(100)
    // Away from the guide it ends at once; on it, a dialog congratulates first and its button ends
    // the guide.
    if (!this.is_in_cur_page) return this.end('add_out')
    const { name, realname } = this.user_info
    const title = `${name || realname || ''} 恭喜你！ \n 成功解锁人脉网络`
    showDialog(title, '', [{ text: '立即进入', onPress: this.enter }], true)
  }

  /**
   * An arrow field keeps its this when it is handed over as onPress.
   */
  readonly enter = () => this.end('add_in')

  private end(type: 'add_in' | 'add_out' | 'time') {
    if (this.isOver) return
    this.isOver = true
    this.tell('network_tab_guide_page_unlock', { type })
    this.options.goMain()
  }

  /** Somebody was asked on some page. The guide's own requests were counted at the tap. */
  readonly onRequestSent = (id: number | string) => {
    // A tap in the guide has already counted its person, so this takes only requests made while
    // another page is open.
    if (this.is_in_cur_page || this.counted.has(String(id))) return
    this.tell('network_tab_guide_page_add_friend', { mode: 'out', u2: id })
    this.onAdd(id)
  }

  readonly onPageSwitch = async (left: PageSide, entered: PageSide) => {
    // Coming to the network page sets the flag and leaving it clears it; a move between two other
    // pages changes nothing.
    const isBack = isPage(entered, network)
    if (isBack) this.is_in_cur_page = true
    else if (left.kt_page_name === network.page) this.is_in_cur_page = false
    // A return from contact_detail is not counted as a new showing.
    if (!isBack || left.kt_page_name === 'contact_detail') return
    const { show_guide } = await add_guide_show_count().catch((): GuideInfo => ({}))
    // Only an explicit 0 ends the guide; after a failed count show_guide is undefined and the
    // guide goes on.
    if (show_guide === 0) this.end('time')
  }

  /** What all records of the guide have in common. */
  private getPingParams() {
    const { guide_info, context } = this.options
    return { req: context.req, user_type: guide_info.user_type, progress_rate: this.progress_rate }
  }

  private tell(event_name: string, fields: object = {}) {
    // The fields come last, so an event can replace a common value.
    ping({ event_name, ...this.getPingParams(), ...fields })
  }
}
