import type { MapOf } from 'immutable'
import type { Store } from 'redux'
import { readRoute } from '@/core/config/routeFields'
import { Sending } from '@/core/form/Sending'
import { toJson } from '@/core/host/Json'
import { isNewExp } from '@/core/member/experiences'
import type { PageContextValue } from '@/core/page/PageContext'
import { flag } from '@/core/record/values'
import { addTrace } from '@/core/tracking/addTrace'
import { ping_profile } from '@/core/tracking/ping'
import { uniqueId } from '@/core/util/uniqueId'
import { appendParams } from '@/core/util/urls'
import type { ExpKind } from '@/page/person/postUpdateBg'
import type { TagOption } from '@/page/profile/edit/check/changeSets'
import type { Experience } from '@/page/profile/edit/editor/Experience'
import { type EditorKind, editorKinds } from '@/page/profile/edit/editor/editorKinds'
import { type EditorRoute, editorRoute } from '@/page/profile/edit/editor/editorRoute'
import type { LostExperience } from '@/page/profile/edit/editor/findLost'
import type { EditorState } from '@/page/profile/edit/store/experienceReducer'
import { froms } from '@/page/profile/edit/store/froms'

export type EditedState = EditorState<Experience> & {
  /** Missing values are marked: the member has tried to save. */
  needCheckFull?: boolean
}

/** One opened editor: what stands in its store, and what lasts as long as its page. Its functions stay the same. */
export class ExperienceEditor {
  readonly settings: EditorKind
  readonly route: EditorRoute
  readonly sending: Sending
  /** The fields that the server is to judge, as the form names them. */
  needCheckList?: readonly string[]
  /** Fields whose suspect value the member has confirmed. */
  readonly save_suspect_pass_list: string[] = []
  /** How many sensitive texts were refused. */
  showSensitiveWarningCount = 0
  /** 1 once the member knows that the change goes to review. */
  pass_sus = 0
  hasClose = false
  /** A new experience that was sent, and of which nobody knows whether it is stored. */
  lost?: LostExperience
  isLoadingSamples = false
  /** The member has pressed the button in the title bar, and not the one below the form. */
  ifTopSave?: boolean
  /** Names the experience to who writes its description, while it has no id. */
  readonly draft_id = uniqueId()
  private readonly curTraceParams: object

  constructor(
    readonly kind: ExpKind,
    readonly page: PageContextValue,
    private readonly formName?: string,
  ) {
    this.settings = editorKinds[kind]
    this.route = readRoute(page.req, editorRoute)
    this.sending = new Sending(page.react_id)
    this.curTraceParams = addTrace('', page.req)
  }

  get state() {
    const { store } = this.page as { store: Store<Record<string, MapOf<Record<string, unknown>>>> }
    return store.getState()[this.settings.store]?.toObject() as EditedState
  }

  readonly isSet = (key: string) => Boolean(flag((this.route as Record<string, unknown>)[key]))

  /** The editor was opened for an experience that the server has. */
  get isOfStored() {
    return !isNewExp({ id: this.route.id })
  }
  /** Before it has come, the form is not what is stored. */
  get isReady() {
    return !this.isOfStored || this.state.status === 'finished'
  }

  get isInGuideFlow() {
    return this.isSet('guideFlow') || this.isSet('guideflag') || this.isInFullScreenGuideFlow
  }
  get isInFullScreenGuideFlow() {
    return this.route.scene === 'guide'
  }

  /** What the records and the form call new. What is sent as new is only what has no id. */
  readonly isNewExp = () => {
    const { exp } = this.state
    const isScene = froms.renderSceneGuideFrom.includes(this.route.from ?? '') && this.route.sign === 'v1'
    // Until it has come, the route says whether it is stored.
    const isNew = isNewExp({ id: exp.id ?? this.route.id })
    // Not every guide says so of its jobs, and none of studies.
    return isScene ? Boolean(exp.isSceneNew ?? isNew) : isNew
  }

  readonly change = (fields: Partial<EditedState>) => this.dispatch('init', fields)
  /** The same for what the member chooses. */
  readonly choose = (fields: Partial<EditedState>) => this.fill('init', fields)
  /** With `replaces` inner records are taken as they are; else they are merged. */
  readonly updateInfo = (exp: Experience, replaces = false) => this.fill(replaces ? 'replace' : 'updateInfo', { exp })
  readonly updateTags = (tags: readonly TagOption[]) => this.fill('updateTags', tags)
  readonly setNeedCheckFull = (needCheckFull: boolean) => this.change({ needCheckFull })
  readonly initNeedCheckList = (types: readonly string[]) => {
    this.needCheckList = types
  }
  readonly getNeedCheckList = () => {
    const { usuallyChecked, isAsked } = this.settings
    return (this.needCheckList ?? usuallyChecked).filter(type => isAsked?.[type]?.(this.isSet, this.state.exp) ?? true)
  }
  readonly getSelectedTags = () => this.state.tags.flatMap(({ name, checked }) => (checked ? name : []))

  /** While it saves, the form takes no change: the page would close with one that was never sent. */
  private fill(action: string, payload: unknown) {
    if (!this.sending.getState().isSending) this.dispatch(action, payload)
  }

  private dispatch(action: string, payload: unknown) {
    this.page.store?.dispatch({ type: `${this.settings.store}_${action}`, payload } as never)
  }

  /** A record about the page, or one with a name of its own. */
  readonly ping = (
    event: string | object = this.settings.pageEvent,
    fields: { ping_type?: string; [field: string]: unknown } = {},
  ) => {
    const { req } = this.page
    const changes = this.settings.getChangeSet(this.state) || { modify: undefined, empty: undefined }
    // The records of studies have texts.
    const pack = (value: unknown) => (this.kind === 'education' ? toJson(value) : value)
    const common = {
      isNewExp: this.isNewExp(),
      ComName: this.formName,
      modifyExp: pack(changes.modify),
      emptyItems: pack(changes.empty),
      ...this.curTraceParams,
    }
    if (typeof event === 'object') {
      const guide_variable = this.route.variable
      const need_check_list = this.getNeedCheckList()
      const record = { ...common, need_check_list, ...event, guide_variable }
      return ping_profile({ event_name: this.settings.pageEvent, req, noStringify: true, ...record })
    }
    const { query, ...beside } = req
    const { from, scene, push_id, guideCnt } = this.route
    const extra = {
      ...common,
      page_url: appendParams('vornkelto://rct', { ...query, ...beside }),
      from,
      scene,
      push_id,
      guideCnt,
      ...fields,
    }
    // Those of studies have their fields in both places.
    const outside = this.kind === 'education' ? fields : { ping_type: fields.ping_type }
    ping_profile({ ...outside, event_name: event, req, noStringify: true, extra })
  }

  /** A button's or a question's record: `track('stay_popup.all.show')`. */
  readonly track = (event: string, fields?: object) => this.ping(`${this.settings.buttons}.${event}`, { ...fields })
  readonly trackSave = (result: string, fromTop?: boolean, fields?: object) =>
    this.track(`${fromTop ? 'top' : 'bottom'}_save.click`, { result, ...fields })
}
