/*
 * Sends the requests for campus jobs and shapes what goes out and what comes back. Replies are
 * unwrapped first and then read into records, so callers do not meet the server's envelopes. The
 * two build functions send nothing; they only make payloads, in which lists travel as JSON texts.
 */
import { toJson } from '@/core/host/Json'
import { readAs, record } from '@/core/record/record'
import { asItCame } from '@/core/record/values'
import { kel_get, kel_post } from '@/core/request/kel_get'
import { adaptCampusPositionGroups } from '@/page/job/campus/campusDirections'
import {
  adaptCampusJob,
  type CampusPreference,
  type CampusProfile,
  type OptionValue,
  unwrapCampusListData,
  unwrapData,
} from '@/page/job/campus/campusRecords'

const base = 'job/v3/campus_recruit/'
/** The student hears of its failure on other pages too. */
const sent = { outlivesPage: true }

/**
 * The four parts stay `unknown` here and have to go through an adapter before their fields can be
 * used.
 */
const bootstrap = record({
  preference: asItCame<unknown>(),
  intent: asItCame<unknown>(),
  profile: asItCame<unknown>(),
  options: asItCame<unknown>(),
})

export const fetchCampusBootstrap = () => kel_post(`${base}bootstrap`).then(unwrapData).then(readAs(bootstrap))

export const fetchCampusPositionCategories = () => kel_get(`${base}position_categories`).then(adaptCampusPositionGroups)

export const saveCampusProfile = (payload: object) => kel_post(`${base}profile/save`, payload, undefined, sent)

export const fetchCampusJobs = (payload: object) => kel_post(`${base}jobs`, payload).then(unwrapCampusListData)

export async function fetchCampusJobDetail(jid: string) {
  const payload = unwrapData(await kel_post(`${base}job/detail`, { jid }))
  // The job may lie under `job` or be the payload itself.
  return adaptCampusJob(payload.job ?? payload)
}

export const saveCampusJob = (jid: string) => kel_post(`${base}job/save`, { jid }, undefined, sent)
export const unsaveCampusJob = (jid: string) => kel_post(`${base}job/unsave`, { jid }, undefined, sent)

interface JobsQuery {
  mode: string
  page?: number
  count?: number
  search?: { keyword?: string }
  preference?: Partial<CampusPreference>
  positionFilters?: readonly string[]
  /** Words are looked for everywhere, whatever the student wishes. */
  keywordOnly?: boolean
}

export function buildJobsPayload({ mode, page = 0, count = 20, search, preference, ...query }: JobsQuery) {
  // A keyword of blanks trims to an empty text and is then left out of the payload altogether.
  const keyword = search?.keyword?.trim()
  const asked = { mode, page, count, ...(keyword ? { keyword } : undefined) }
  // Returns before wishes and filters are looked at, so neither can narrow such a search.
  if (query.keywordOnly) return asked

  const { cities, industries, positions } = preference ?? {}
  const { positionFilters = [] } = query
  // Chosen filters replace the wished positions and are not added to them: ['翻译'] over ['技术研发']
  // sends only '["翻译"]'.
  return {
    ...asked,
    ...wish('preference_cities', cities),
    ...wish('preference_industries', industries),
    ...wish('preference_positions', positionFilters.length > 0 ? positionFilters : positions),
  }
}

/**
 * An empty list gives undefined, which spreads to nothing, so its name is missing from the
 * payload.
 */
const wish = (name: string, values: readonly OptionValue[] = []) =>
  values.length > 0 ? { [name]: toJson(values) } : undefined

/** What is saved: what the student looks for, who the student is, or both. */
export const saveTypes = { intent: 1, profile: 2, both: 3 } as const

interface Saved {
  type: (typeof saveTypes)[keyof typeof saveTypes]
  preference: CampusPreference
  profile: Partial<CampusProfile>
}

/**
 * The type decides which halves are sent: 1 the three lists, 2 the four profile fields, 3 both.
 * Unlike in `buildJobsPayload`, an empty list is sent here as well, as a list with nothing in it.
 */
export function buildProfileSavePayload({ type, preference, profile }: Saved) {
  const { cities, industries, positions } = preference
  const { graduate_year, degree, school = '', major = '' } = profile
  return {
    type,
    ...(type !== saveTypes.profile && {
      preference_cities: toJson(cities),
      preference_industries: toJson(industries),
      preference_positions: toJson(positions),
    }),
    ...(type !== saveTypes.intent && { graduate_year, degree, school, major }),
  }
}
