/*
 * Asks the server for a student's preference, its options and the recommended jobs, and saves the
 * preference. The fetchers read replies through records, while the save hands on its reply unread.
 * The builders send nothing themselves: they bring loose input into the form of a request, and the
 * caller passes their result to a fetcher.
 */
import { toJson } from '@/core/host/Json'
import { readAs } from '@/core/record/record'
import { kel_get, kel_post } from '@/core/request/kel_get'
import { adaptInternOptions, internJobPage, internPreferenceInfo } from '@/page/job/intern/internRecords'

export const DEFAULT_MODE = 'recommend'
/** All of them. */
export const DEFAULT_POSITION = '全部'
export const DEFAULT_PAGE = 0
export const DEFAULT_COUNT = 20

const base = 'job/v3/intern/'

export const fetchInternPreferenceInfo = () => kel_get(`${base}preference/info`).then(readAs(internPreferenceInfo))

export const fetchInternPreferenceOptions = () => kel_get(`${base}preference/options`).then(adaptInternOptions)

export const saveInternPreference = (payload: object) =>
  kel_post(`${base}preference/save`, payload, undefined, { outlivesPage: true })

export const fetchInternRecommendList = (params: object) =>
  kel_get(`${base}recommend_list`, params).then(readAs(internJobPage))

/** The texts of whatever is like a list, without the empty ones. */
export function normalizeStringList(value: unknown): string[] {
  // `Object(null)` and `Object(undefined)` are empty objects without a length, so both end as an
  // empty list and do not throw. A string has a length too: 'ab' becomes ['a', 'b'].
  const isListLike = typeof Object(value).length === 'number'
  return isListLike ? Array.from(value as ArrayLike<unknown>).flatMap(entry => (entry ? String(entry) : [])) : []
}

interface Wishes {
  interestCodes?: unknown
  cities?: unknown
  days?: unknown
  duration?: unknown
}

export function buildSaveInternPreferencePayload({ interestCodes, cities, days, duration }: Wishes) {
  // '3' is sent as 3. A missing value gives NaN and leaves `days` out, while null counts as 0 and
  // is sent.
  const dayCount = Number(days)
  return {
    interest_codes: toJson(normalizeStringList(interestCodes)),
    cities: toJson(normalizeStringList(cities)),
    ...(Number.isFinite(dayCount) && { days: dayCount }),
    ...(duration ? { duration } : undefined),
  }
}

interface ListQuery {
  mode?: string
  position?: string
  page?: unknown
  count?: unknown
}

/**
 * Goes by type and not by truth, so page 0 stays 0; a text such as '2' gives the fallback.
 */
const numberOr = (value: unknown, fallback: number) => (typeof value === 'number' ? value : fallback)

export const buildInternRecommendListParams = ({ mode, position, page, count }: ListQuery = {}) => ({
  mode: mode || DEFAULT_MODE,
  position: position || DEFAULT_POSITION,
  page: numberOr(page, DEFAULT_PAGE),
  count: numberOr(count, DEFAULT_COUNT),
})
