import { isEqual, omit, pickBy } from 'es-toolkit'
import type { MapOf } from 'immutable'
import type { Store } from 'redux'
import { Sending } from '@/core/form/Sending'
import { getMyInfoPromise } from '@/core/member/getMyInfoPromise'
import { getProfessionOrMajorIdsArray } from '@/core/member/professionPath'
import type { UserV3 } from '@/core/member/UserV3'
import type { PageContextValue } from '@/core/page/PageContext'
import type { BusinessCard } from '@/page/person/card/complete_business_card'
import { passListOf, unmarkReplaced } from '@/page/profile/card/cardChecks'
import { changedFields } from '@/page/profile/card/changedFields'
import { readCard } from '@/page/profile/card/readCard'
import { checkFields } from '@/page/profile/edit/badInput'
import { saveCardFields } from '@/page/profile/edit/field/saveCardFields'

interface CardState {
  status: string
  userInfo: BusinessCard
  oldUserInfo: BusinessCard
  selfSuspectInfo: { sus_realname?: string }
  abtest?: object
}

export interface CardSlice {
  complete_business_card: MapOf<{ [Field in keyof CardState]: CardState[Field] }>
}

/** Only pages write them: the server has words of its own for what they say. */
const own = /^(__|refill_|card_exp_|selected_exp_id|work_exp$|education$|update_rule$)/

/** One card that is being edited: what stands in the page's store, and how it changes. Its functions stay the same. */
export class CardEditor {
  readonly sending: Sending
  /** What the member was asked about where he wrote it, or at an earlier save. */
  private passed: string[] = []
  /** News of the member's record since it was asked for. */
  private heard: UserV3 = {}

  constructor(
    readonly page: PageContextValue,
    private readonly store: Store<CardSlice>,
  ) {
    this.sending = new Sending(page.react_id)
  }

  private read<Field extends keyof CardState>(field: Field) {
    return this.store.getState().complete_business_card.get(field) as CardState[Field]
  }
  /** As it stands in the form, and as it was loaded or saved last. */
  get card() {
    return this.read('userInfo')
  }
  get loaded() {
    return this.read('oldUserInfo')
  }
  get suspects() {
    return this.read('selfSuspectInfo')
  }

  /** While it saves, the form takes no change: the page would close with one that was never sent. */
  readonly updateInfo = (fields: BusinessCard) => {
    if (!this.sending.getState().isSending) this.dispatch('info_update', fields)
  }
  readonly updateSuspects = (fields: CardState['selfSuspectInfo']) => this.dispatch('self_suspect_info_update', fields)

  readonly load = async () => {
    this.dispatch('info_loaded', { status: 'loading' })
    this.heard = {}
    const user = await getMyInfoPromise('CardEditor')
    if (user) this.take({ ...user, ...this.heard })
    this.dispatch('info_loaded', { status: user ? 'finished' : 'error' })
  }

  /** The member's record is another one now: one that was asked for earlier does not undo it. */
  readonly follow = (news: UserV3) => {
    this.heard = { ...this.heard, ...news }
    this.take(news)
  }

  /** The member's record is newer than the card. What he has changed here stays. */
  private take(user: UserV3) {
    const news = readCard(user) ?? {}
    const others = omit(news, changedFields(this.card, this.loaded))
    const marks = unmarkReplaced(news, this.loaded)
    this.dispatch('old_info_update', news)
    this.dispatch('info_update', { ...others, ...marks })
  }

  /** Marks the values that the server would refuse by now, and answers what it says of each. */
  async markRefused(types: readonly string[]) {
    const { flags, judgements } = await checkFields(this.card, types, this.page.auth_info.u)
    this.dispatch('info_update', flags)
    return judgements
  }

  get changes(): BusinessCard {
    const { card, loaded } = this
    return pickBy(card, (value, field) => !own.test(field) && !isEqual(value ?? '', loaded[field] ?? ''))
  }

  /** Whether the member has changed anything. What was guessed is nothing to lose. */
  get isChanged() {
    const { __guessed = {} } = this.card as { __guessed?: BusinessCard }
    return Object.entries(this.changes).some(([field, value]) => value !== Reflect.get(__guessed, field))
  }

  /** Saves what has changed, and answers the server's word. Without one the member has taken a doubtful value back. */
  async save(source: string, needCheckList?: readonly string[]) {
    const { profession2, major2, ...fields } = this.changes
    this.passed = passListOf(this.card, this.loaded, this.passed)
    const res = await saveCardFields(
      {
        ...fields,
        ...(profession2 !== undefined && { profession2: getProfessionOrMajorIdsArray(profession2) as never }),
        ...(major2 !== undefined && { major2: getProfessionOrMajorIdsArray(major2) as never }),
      },
      source,
      this.page,
      { passed: this.passed, needCheckList },
    )
    if (res) {
      this.dispatch('info_update', unmarkReplaced(this.card, this.loaded))
      this.dispatch('old_info_replace')
    }
    return res
  }

  private dispatch(action: string, payload?: object) {
    this.store.dispatch({ type: `CompleteBusinessCard_${action}`, payload } as never)
  }
}
