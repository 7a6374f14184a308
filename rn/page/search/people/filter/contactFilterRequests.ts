import type { FetchOptions } from '@/components/picker/FetchOptions'
import { AppConfig } from '@/core/config/AppConfig'
import { readAs, record } from '@/core/record/record'
import { listOf, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { kt_get } from '@/core/request/kt_get'
import {
  DEFAULT_COMPANY_OPTIONS,
  DEFAULT_POSITION_OPTIONS,
  DEFAULT_SCHOOL_OPTIONS,
} from '@/page/search/people/filter/contactOptions'
import { searchPaths } from '@/page/search/request/searchPaths'

const names = record({ data: listOf(record({ name: text }, 'name')) })

/** The names that fit a keyword. Some well-known ones stand there without one. */
const namesFrom =
  (path: string, known: Awaited<ReturnType<FetchOptions>>[0]['list']): FetchOptions =>
  async (_page, { keyword }) => {
    if (!keyword) return [{ list: known, remain: false }, 0]
    const { data = [] } = await kel_get(path, { keyword }, AppConfig.node).then(readAs(names))
    return [{ list: data.map(({ name }) => ({ value: name, label: name })), remain: false }, 0]
  }

export const fetchCompanies = namesFrom('sdk/jobs/get_company_sugs', DEFAULT_COMPANY_OPTIONS)
export const fetchSchools = namesFrom('sdk/jobs/get_school_sugs', DEFAULT_SCHOOL_OPTIONS)
export const fetchPositions = namesFrom('sdk/jobs/get_position_sugs', DEFAULT_POSITION_OPTIONS)

interface Asking {
  version?: string
  u?: string
}

/** Two levels of names: provinces with their cities, industries with their branches. */
const levels = listOf(record({ name: text, items: listOf(record({ name: text }, 'name')) }, 'name'))
const contactFilter = record({ data: record({ locals: levels, profession: levels }) })
export type FilterLevels = Awaited<ReturnType<typeof fetchLocationsAndProfessions>>

export async function fetchLocationsAndProfessions({ version, u }: Asking) {
  const { host, path } = searchPaths.contactFilter
  const { data } = readAs(contactFilter)(await kt_get(path, { version, u }, host))
  return { locations: data?.locals ?? [], professions: data?.profession ?? [] }
}

/** For callers who name it: the whole answer, and an empty one after a failure. */
export const fetchFilterData = () =>
  kel_get(searchPaths.contactFilter.path, null, searchPaths.contactFilter.host).catch(() => ({}))

/** What companies are narrowed by. */
export const getContactFilter = <Fields>(fields: object = {}) =>
  kt_get<Fields>(searchPaths.companyFilter.path, { ...fields }, searchPaths.companyFilter.host)
