import { isEqual, pick } from 'es-toolkit'
import type { MapOf } from 'immutable'
import type { Store } from 'redux'
import { readRoute } from '@/core/config/routeFields'
import { Sending } from '@/core/form/Sending'
import { askHostAll, inTime } from '@/core/host/askHost'
import { KeltoNative } from '@/core/host/KeltoNative'
import { getMyInfoPromise } from '@/core/member/getMyInfoPromise'
import type { PageContextValue } from '@/core/page/PageContext'
import { saveData } from '@/core/storage/hostStorage'
import { createReducer } from '@/core/store/createReducer'
import { changedFields } from '@/page/profile/card/changedFields'
import { pageNumbers } from '@/page/profile/register/complete/checkInfoFilled'
import { infosOf, type NewcomerInfo, newcomerInfo } from '@/page/profile/register/complete/newcomerInfo'
import { newcomerRoute } from '@/page/profile/register/complete/newcomerRoute'

const initial = {
  status: 'loading',
  userInfo: {} as NewcomerInfo,
  /** As it was loaded. */
  oldUserInfo: undefined as NewcomerInfo | undefined,
  exp: {},
  tags: [] as readonly string[],
}

type State = typeof initial

export interface NewcomerSlice {
  register_profile_complete_page: MapOf<State>
}

export const register_profile_complete_page = createReducer(initial, {
  RegisterProfileCompletePage_info_loaded: (state, { payload }: { payload: Partial<State> }) =>
    state.merge(payload) as typeof state,
  RegisterProfileCompletePage_update_info: (state, { payload }: { payload: NewcomerInfo }) =>
    state.update('userInfo', info => ({ ...info, ...payload })),
})

/** Letters come in quick succession. */
const saveDelay = 1000

/** What a newcomer fills in: where it comes from, how it changes, and that it stays. Its functions stay the same. */
export class NewcomerEditor {
  readonly route
  readonly pageNumber
  readonly sending
  /** By what requests are signed. Before there is a login the host signs none. */
  readonly credentials
  private saving?: ReturnType<typeof setTimeout>
  /** News of the host's record since it was asked for. */
  private heard: NewcomerInfo = {}

  constructor(
    readonly page: PageContextValue,
    private readonly store: Store<NewcomerSlice>,
  ) {
    const route = readRoute(page.req, newcomerRoute)
    this.pageNumber = Object.values(pageNumbers).find(known => known === route.pageNumber) ?? pageNumbers.BasicInfo
    this.route = { ...route, pageNumber: this.pageNumber }
    this.sending = new Sending(page.react_id)
    const { uid, register_token } = this.route
    this.credentials = register_token ? { u: String(uid ?? ''), access_token: register_token } : page.auth_info
  }

  /** Without a token there is a login, and the host has the record. */
  get isRemote() {
    return !this.route.register_token
  }
  private get state() {
    return this.store.getState().register_profile_complete_page
  }
  get info() {
    return this.state.get('userInfo')
  }
  get isChanged() {
    return !isEqual(infosOf(this.info), infosOf(this.state.get('oldUserInfo') ?? {}))
  }

  readonly load = () => (this.isRemote ? this.loadRemoteData() : this.loadLocalData())

  async loadLocalData(showLoading = true) {
    if (showLoading) this.dispatch('info_loaded', { status: 'loading' })
    const answer = await inTime(askHostAll(KeltoNative.getData, this.cacheKey))
    const [error, record] = answer ?? ['timeout']
    const isNothing = String((error as Error | undefined)?.message ?? error).includes('EmptyData')
    if (error && !isNothing) return this.dispatch('info_loaded', { status: 'error' })
    this.take(newcomerInfo(record) ?? {})
  }

  async loadRemoteData(showLoading = true) {
    if (showLoading) this.dispatch('info_loaded', { status: 'loading' })
    this.heard = {}
    const user = newcomerInfo(await getMyInfoPromise('RegisterProfileComplete'))
    if (user) this.take({ ...user, ...this.heard })
    else this.dispatch('info_loaded', { status: 'error' })
  }

  /** The host's record is another one now: one that was asked for earlier does not undo it. */
  readonly follow = (news: NewcomerInfo) => {
    this.heard = { ...this.heard, ...news }
    const loaded = this.state.get('oldUserInfo')
    if (loaded) this.take({ ...loaded, ...news })
  }

  /** What was entered here since the last load stays. */
  private take(loaded: NewcomerInfo) {
    const before = this.state.get('oldUserInfo')
    const own = before && pick(this.info, changedFields(this.info, before))
    this.dispatch('info_loaded', { status: 'finished', userInfo: { ...loaded, ...own }, oldUserInfo: loaded })
  }

  /** While it is sent the record takes no change: the page would close with one that nobody has. */
  readonly updateInfo = (fields: NewcomerInfo) => {
    if (!this.sending.getState().isSending) this.change(fields)
  }

  /** What the host tells is so already, whatever is on its way. */
  readonly change = (fields: NewcomerInfo) => {
    this.dispatch('update_info', fields)
    if (!this.isRemote) this.saving ??= setTimeout(this.saveToCache, saveDelay)
  }

  /** Whoever comes back to the sign-up finds it again. */
  readonly saveToCache = () => {
    clearTimeout(this.saving)
    this.saving = undefined
    saveData(this.cacheKey, this.info)
  }

  readonly close = () => {
    if (this.saving) this.saveToCache()
  }

  /** It names the newcomer: the next one on this phone is somebody else. */
  private get cacheKey() {
    return `register_profile_${this.route.uid ?? this.page.auth_info.u}`
  }

  private dispatch(action: string, payload: object) {
    this.store.dispatch({ type: `RegisterProfileCompletePage_${action}`, payload } as never)
  }
}
