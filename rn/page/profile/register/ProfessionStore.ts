/*
 * Holds one career entry for each identity and the identity now chosen. Answers from the
 * suggestion pages enter through `take`, which passes each to the save method of its field; a new
 * company or position then also asks the server for a guess, written only if it still fits when it
 * arrives. `init` brings in the motions and merges stored entries beneath what was entered
 * meanwhile, while `keep` writes later changes back under the same key.
 */
import { mapValues } from 'es-toolkit'
import { makeObservable, observable, observableRef, reaction, runInAction } from 'mobx'
import { KTStorage } from '@/core/bridge/KTStorage'
import type { Entry } from '@/core/member/professionPath'
import type { PageContextValue } from '@/core/page/PageContext'
import { readAs, record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { flag, id, number, text } from '@/core/record/values'
import { isSameId } from '@/core/util/isSameId'
import { getPositionLv3Api, getProfessionApi } from '@/page/profile/edit/guesses'
import { type CareerEntry, careerEntry } from '@/page/profile/register/CareerEntry'
import type { IdentityMotion } from '@/page/profile/register/IdentityMotion'
import { type Identity, identities } from '@/page/profile/register/stepTexts'

/** What a page of suggestions, or the host's wheels, have answered. */
const answer = record({ sug_type: text, id, data: text, checkFieldPass: flag })

interface Chosen extends Omit<Shaped<typeof answer>, 'sug_type'> {}

type Page = Pick<PageContextValue, 'auth_info'>
type Motions = Readonly<Record<Identity, IdentityMotion>>

/**
 * A value that is not in the list gives undefined, so an unknown stored identity counts as none.
 */
const identity: Shape<Identity> = value => identities.find(known => known === value)

const cached = record({
  identity,
  registerData: record({ working: careerEntry, resigned: careerEntry, student: careerEntry }),
})

/**
 * One key for each member, so that two accounts on one device do not mix.
 */
const cacheKey = (uid: number | string) => `profession_${uid}`

/** What the career step asks for, for each identity by itself. Each page has its own. */
export class ProfessionStore {
  identity: Identity = 'working'
  /** The last check found something missing: the forms mark it. */
  isValidationFailed = false
  /**
   * Observed by reference: only a new object is noticed, so entries have to be copied and never
   * changed in place.
   */
  registerData: Readonly<Record<Identity, CareerEntry>> = { working: {}, resigned: {}, student: {} }
  private models?: Motions
  /**
   * Tells `init` that the stored identity comes too late.
   */
  private hasChosenIdentity = false

  constructor() {
    makeObservable(this, { identity: observable, isValidationFailed: observable, registerData: observableRef })
  }

  get entry() {
    return this.registerData[this.identity]
  }

  /** What was entered here before comes back, except where the member was faster. */
  readonly init = async (models: Motions, uid: number | string) => {
    this.models = models
    // The form appears at once instead of waiting for storage. It is shown again below, because
    // the stored data may bring another identity or more open rows.
    this.show(200, true)
    const { identity, registerData } = readAs(cached)(await KTStorage.getCacheData(cacheKey(uid)))
    if (!identity && !registerData) return
    runInAction(() => {
      if (identity && !this.hasChosenIdentity) this.identity = identity
      // The present entry is spread last and wins field by field: stored { school: 'A', degree: 1
      // } under present { school: 'B' } gives { school: 'B', degree: 1 }.
      this.registerData = mapValues(this.registerData, (entry, identity) => ({ ...registerData?.[identity], ...entry }))
    })
    this.show(200, true)
  }

  /** Keeps each change on the device. Answers how to stop. */
  readonly keep = (uid: number | string) =>
    reaction(
      () => ({ registerData: this.registerData, identity: this.identity }),
      state => KTStorage.setCacheData(cacheKey(uid), state),
    )

  /**
   * `reset` goes first, as it opens or closes the rows to suit the entry before the form comes in.
   * Until `init` has set the models, nothing moves.
   */
  private show(...timing: Parameters<IdentityMotion['startAnime']>) {
    this.models?.[this.identity].reset(this.entry).startAnime(...timing)
  }

  readonly changeIdentity = (identity: Identity) => {
    runInAction(() => {
      this.hasChosenIdentity = true
      this.identity = identity
      this.isValidationFailed = false
    })
    // After the action, so that the motion of the new identity is the one that starts.
    this.show()
  }

  readonly changeValidation = (isFailed: boolean) => runInAction(() => (this.isValidationFailed = isFailed))

  /**
   * Without a second argument the change goes to the identity chosen at the time of the call. A
   * guess has to pass its own, since the choice may have moved on. A field given as undefined is
   * cleared.
   */
  private change(fields: CareerEntry, identity = this.identity) {
    runInAction(() => {
      this.registerData = { ...this.registerData, [identity]: { ...this.registerData[identity], ...fields } }
    })
  }

  /**
   * Taking the field out before adding it keeps the list free of doubles: ['company'] with a pass
   * for 'position' becomes ['company', 'position'], and without one stays ['company'].
   */
  readonly setSuspectPassList = (pass: boolean, field: string) => {
    const others = (this.entry.suspect_pass_list ?? []).filter(known => known !== field)
    this.change({ suspect_pass_list: pass ? [...others, field] : others })
  }

  /**
   * An answer with another `sug_type`, or with none, changes nothing.
   */
  readonly take = (answered: unknown, page: Page) => {
    const { sug_type, ...chosen } = readAs(answer)(answered)
    const { data } = chosen
    if (sug_type === 'company') void this.saveCompany(chosen, page)
    else if (sug_type === 'position') void this.savePosition(chosen, page)
    else if (sug_type === 'school') this.saveSchool(data)
    else if (sug_type === 'department') this.saveDepartment(data)
    else if (sug_type === 'degree') this.saveDegree(number(data))
    else if (sug_type === 'start_date') this.saveStartDate(data)
    else if (sug_type === 'end_date') this.saveEndDate(data)
  }

  // What a guess brings belongs to the identity for which it was asked, and to the name that still stands there. What the
  // member has chosen himself stays.

  readonly saveCompany = async ({ id, data, checkFieldPass = false }: Chosen, page: Page) => {
    // Taken before the change and before any wait: `entry` stays the old entry, and `identity` the
    // one for which the guess is asked.
    const { entry, identity } = this
    // Choosing the same company again keeps its profession. An answer without an id goes on even
    // if the name is the same.
    if (id && isSameId(id, entry.cid)) return
    this.setSuspectPassList(Boolean(checkFieldPass), 'company')
    this.change({ cid: id, company: data })
    if (!data) return
    // Looks at the old entry: the profession row unfolds for the first company only, as it is
    // already open for later ones.
    if (!entry.company) this.models?.[identity].startOpenProfession(200)

    // A failed guess is no failure of the form; the company is already saved and the profession
    // stays as it was.
    const guess = await getProfessionApi(page, data).catch(() => undefined)
    if (!guess || !this.mayGuess(identity, 'profession', ({ company }) => company === data)) return
    const { pf_lv1_code, pf_lv2_code, pf_lv1_name = '', pf_lv2_name } = guess
    // '01' and '0103' give '01,0103'; a missing second code leaves '01' without a comma.
    const professionId = [pf_lv1_code, pf_lv2_code].filter(Boolean).join(',')
    this.change({ professionId, profession: pf_lv2_name ? `${pf_lv1_name}等多个行业` : pf_lv1_name }, identity)
  }

  readonly savePosition = async ({ id, data, checkFieldPass = false }: Chosen, page: Page) => {
    const { entry, identity } = this
    if (id && isSameId(id, entry.positionId)) return
    this.setSuspectPassList(Boolean(checkFieldPass), 'position')
    this.change({ positionId: id, position: data })
    if (!data) return
    if (!entry.position) this.models?.[identity].startOpenPositionType(200)

    const guess = await getPositionLv3Api(page, data).catch(() => undefined)
    if (!guess || !this.mayGuess(identity, 'positionType', ({ position }) => position === data)) return
    // A guess without `level3` clears both fields, so the type guessed for an earlier position
    // does not linger.
    this.change({ lv3_name: guess.level3?.name, lv3_code: guess.level3?.code }, identity)
  }

  /**
   * Both conditions are read at the time of the answer: the name must still be the one asked
   * about, and the member must not have chosen this field himself.
   */
  private mayGuess(identity: Identity, field: string, isStill: (entry: CareerEntry) => boolean) {
    const entry = this.registerData[identity]
    return isStill(entry) && !entry.ownChoices?.includes(field)
  }

  /**
   * Marks the field as the member's own in the same change that fills it, so no guess can come
   * between. The set keeps each name once.
   */
  private choose(field: string, fields: CareerEntry) {
    this.change({ ...fields, ownChoices: [...new Set([...(this.entry.ownChoices ?? []), field])] })
  }

  /**
   * Entries without a code are left out of the id, and the last entry gives the name shown. An
   * empty path gives an empty id and no name.
   */
  readonly saveProfession = (path: readonly Entry[]) =>
    this.choose('profession', {
      professionId: path.flatMap(({ code }) => code || []).join(','),
      profession: path.at(-1)?.name,
    })

  readonly savePositionType = ({ code, name }: { code: string; name: string }) =>
    this.choose('positionType', { lv3_code: code, lv3_name: name })

  readonly saveFirstTime = (first_work_time: string) => this.change({ first_work_time })
  readonly saveSchool = (school?: string) => this.change({ school })
  readonly saveDepartment = (department?: string) => this.change({ department })
  readonly saveDegree = (degree?: number) => this.change({ degree })
  readonly saveStartDate = (start_date?: string) => this.change({ start_date })
  readonly saveEndDate = (end_date?: string) => this.change({ end_date })
}
