/*
 * Lets a member pick a company, department, position or school from suggestions, and gives the
 * choice to a callback. Each show function either hands the request to the host's own page or
 * starts to listen for a broadcast and then opens our page; schools have only the second way. The
 * answer is matched to its request by sug_type, and one request per type can wait at a time, kept
 * in a map that lasts for the run. A choice calls the callback once with a null error, while
 * closing without a choice ends the waiting silently.
 */
import { hearBroadcasts } from '@/core/events/hearBroadcasts'
import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import type { Suggestion } from '@/core/host/methods/PickerMethods'
import { openRNPage } from '@/core/navigation/openSchema'
import { currentPage } from '@/core/page/currentPage'
import type { RouteRecord } from '@/core/page/RouteRecord'
import { forRun } from '@/core/storage/runMemory'
import { ping } from '@/core/tracking/ping'

// A member writes a name, and the server suggests those that it knows. The page of suggestions answers by a broadcast.

export const ProfileSuggestionType = {
  Unknown: '',
  Position: 'position',
  Company: 'company',
  School: 'school',
  Department: 'department',
  Government: 'government',
} as const

/**
 * The union of the texts above, including the empty text of Unknown.
 */
export type SuggestionType = (typeof ProfileSuggestionType)[keyof typeof ProfileSuggestionType]

/** The same for the host's own pages. */
export const ProfileSuggestionTypeId = {
  Unknown: 0,
  Position: 7,
  Company: 8,
  School: 10,
  Department: 11,
  Government: 100,
} as const

/**
 * Goes from the text to its key and from the key to the number: 'school' gives School, which gives
 * 10. An unknown text or undefined gives 0, the same as Unknown. Both tables must therefore keep
 * the same keys.
 */
export const getSuggestionTypeId = (type?: string) => {
  const kind = Object.entries(ProfileSuggestionType).find(([, known]) => known === type)?.[0]
  return kind ? ProfileSuggestionTypeId[kind as keyof typeof ProfileSuggestionTypeId] : 0
}

/** What `ProfileSugPage` and `SchoolSugPage` send: the choice, or that they closed without one. */
export const suggestionChosen = 'ProfileSearchSugChoose'
export const suggestionsClosed = 'ProfileSearchSugClose'

/**
 * Only sug_type is relied on for matching. The other fields are unknown until a show function
 * converts or casts them.
 */
interface Chosen extends Readonly<Record<string, unknown>> {
  sug_type?: string
}

/**
 * The error is null by type: on our own pages a member who closes without choosing causes no call
 * at all, so callers must not wait for one.
 */
type Answer<Result> = (error: null, result: Result) => void

interface Login {
  u?: string
  access_token?: string
}

interface Options {
  /** The host's own page instead of ours. */
  useNativeSug?: boolean
  /**
   * The route that tracking reports for the request. Without it, the page that is current when the
   * broadcast arrives is used.
   */
  context?: { req?: Partial<RouteRecord> }
  /** Of a member who is still registering. */
  tmp_auth_info?: Login | null
  closeButtonX?: boolean
}

type HostAnswer = (error: unknown, choice?: Suggestion) => void

/**
 * No login adds no fields, while an empty one adds both as empty texts. So showSchoolSug sends
 * empty credentials by default, and none when it is given null.
 */
const credentialsOf = (login?: Login | null) =>
  login ? { tmp_u: login.u ?? '', tmp_access_token: login.access_token ?? '' } : {}

interface Waiting {
  type: string
  event_name: string
  req?: Partial<RouteRecord>
  fields: (type?: string) => object
}

/** How to end the waiting, by the kind of page. */
const waits = forRun(() => new Map<string, () => void>())

/** Waits for the one answer of a page of this kind. Who asked before is still there only if his page never opened. */
function awaitChoice({ type, event_name, req, fields }: Waiting, take: (chosen: Chosen) => void) {
  // Ends an earlier waiting of the same type first. Otherwise both listeners would take the next
  // answer, and the old callback would run with a choice made for the new request.
  waits().get(type)?.()
  const stopHearing = hearBroadcasts(({ action, data }) => {
    if (action !== suggestionChosen && action !== suggestionsClosed) return
    const chosen: Chosen = data ?? {}
    const route = req ?? currentPage.req
    // Tracking comes before the type is compared, so a listener also reports answers meant for
    // another type. A route without a component is not reported.
    if (route.component) {
      ping({
        event_name,
        req: route,
        action,
        ...fields(chosen.sug_type),
        data: toJson(chosen),
        area: 'suggestion_util',
      })
    }
    if (chosen.sug_type !== type) return
    // The waiting must end before take runs. If take opened another page of this type, a later
    // stop would delete the new entry from the map, and the next request could no longer end that
    // waiting.
    stop()
    if (action === suggestionChosen) take(chosen)
  })
  const stop = () => {
    stopHearing()
    waits().delete(type)
  }
  waits().set(type, stop)
}

/** Opens our page of suggestions. With `allowSave` a text that is none of them may stay. */
function openSuggestions(
  type: SuggestionType,
  query: object,
  { context, tmp_auth_info }: Options,
  allowSave: boolean | undefined,
  take: (chosen: Chosen) => void,
) {
  // Listening starts before the page opens, so no answer can come too early.
  const waiting = { type, event_name: 'profile_sug_page_listen', req: context?.req }
  awaitChoice({ ...waiting, fields: sug_type => ({ sug_type }) }, take)
  // A missing allowSave counts as true; only an explicit false forbids a text of the member's own.
  const params = { sug_type: type, ...query, allowSave: allowSave ?? true, ...credentialsOf(tmp_auth_info) }
  openRNPage(currentPage, 'ProfileSugPage', params)
}

/**
 * Copies the text in data to title, or an empty text when there is none, and keeps the other
 * fields.
 */
const titled = (chosen: Chosen) => ({ ...chosen, title: String(chosen.data ?? '') })

export type CompanyChoice = Chosen & { title: string; cid: number | string }

export function showCompanySug(
  react_id: string,
  init_keyword: string,
  forGovernment: boolean,
  hostFlag: boolean,
  from: string,
  callback: Answer<CompanyChoice>,
  options: Options = {},
  allowSave?: boolean,
) {
  // The host's page answers the callback directly, without a broadcast, and allowSave does not
  // reach it. If the host lacks the method, nothing opens and the callback is not called.
  if (options.useNativeSug) {
    const kind = forGovernment ? ProfileSuggestionTypeId.Government : ProfileSuggestionTypeId.Company
    KeltoNative.showCompanySug?.(react_id, init_keyword, kind, hostFlag, from, callback as HostAnswer)
    return
  }
  const type = forGovernment ? ProfileSuggestionType.Government : ProfileSuggestionType.Company
  openSuggestions(type, { init_keyword, from }, options, allowSave, chosen => {
    // Uses || and not ??, so a cid of 0 or '' also gives way to the id: cid 0 with id 42 becomes
    // 42. With neither, the result is 0.
    const cid = (chosen.cid || chosen.id || 0) as number | string
    callback(null, { ...titled(chosen), cid })
  })
}

export function showDepartmentSug(
  react_id: string,
  init_keyword: string,
  schoolId: number | string | undefined,
  schoolName: string | undefined,
  from: string,
  callback: Answer<Chosen & { title: string }>,
  options: Options = {},
  allowSave = true,
) {
  // Brings the id to a whole number: '12' becomes 12, while undefined or a text without leading
  // digits becomes 0. A missing name becomes an empty text.
  const school = { schoolId: Number.parseInt(String(schoolId), 10) || 0, schoolName: schoolName || '' }
  if (options.useNativeSug) {
    const { schoolId, schoolName } = school
    const answer = callback as HostAnswer
    KeltoNative.showTitleSug?.(react_id, init_keyword, 11, schoolId, schoolName, false, from, answer)
    return
  }
  const query = { init_keyword, from, ...school, closeButtonX: options.closeButtonX }
  openSuggestions(ProfileSuggestionType.Department, query, options, allowSave, chosen => callback(null, titled(chosen)))
}

export function showTitleSug(
  react_id: string,
  init_keyword: string,
  from: string,
  callback: Answer<Chosen & { title: string }>,
  options: Options = {},
  allowSave?: boolean,
) {
  if (options.useNativeSug) {
    KeltoNative.showTitleSug?.(react_id, init_keyword, 7, 0, null, false, from, callback as HostAnswer)
    return
  }
  openSuggestions(ProfileSuggestionType.Position, { init_keyword, from }, options, allowSave, chosen =>
    callback(null, titled(chosen)),
  )
}

export interface SchoolChoice {
  title?: string
  sid?: number | string
  /** Of a school that the member has submitted, and that is under review; else -1. */
  school_entry_censor_id: number | string
}

/**
 * The title comes from the field text here, not from data as for the other kinds. The first
 * parameter is not used, as there is no way to the host's page.
 */
export function showSchoolSug(
  _react_id: string,
  init_keyword: string,
  from: string,
  callback: Answer<SchoolChoice>,
  tmp_auth_info: Login | null = {},
  context: { req?: Partial<RouteRecord> } = {},
  allowSave = true,
  closeButtonX = true,
) {
  const waiting = { type: ProfileSuggestionType.School, event_name: 'profile_school_sug_listen', req: context.req }
  awaitChoice({ ...waiting, fields: () => ({}) }, ({ text, sid, school_entry_censor_id }) =>
    callback(null, { title: text, sid, school_entry_censor_id: school_entry_censor_id ?? -1 } as SchoolChoice),
  )
  const query = { init_keyword, from, allowSave, closeButtonX, ...credentialsOf(tmp_auth_info) }
  openRNPage(currentPage, 'SchoolSugPage', query)
}
