import { pick } from 'es-toolkit'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { number, text } from '@/core/record/values'

/** All that a talent search can be about, as the page with the results knows it. */
const filterKeys = [
  'areas',
  'cities',
  'companys',
  'degrees',
  'degrees_min',
  'degrees_max',
  'is_211',
  'is_985',
  'is_top_500',
  'positions',
  'professions',
  'provinces',
  'query',
  'schools',
  'search_query',
  'sortby',
  'worktimes',
  'worktimes_min',
  'worktimes_max',
  'gender',
  'min_age',
  'max_age',
  'expected_min_salary',
  'expected_max_salary',
  'ht_provinces',
  'ht_cities',
] as const

export type TalentFilter = { [Key in (typeof filterKeys)[number]]?: unknown }

/** The filters of a search, and no other fields. */
export function filterOf(search: TalentFilter) {
  const { query, search_query } = search
  return { ...pick(search, [...filterKeys]), query: String(query || search_query || '') }
}

export const searchPosition = record(
  {
    ejid: text,
    position: text,
    company: text,
    /** Several are separated by commas. */
    city: text,
    area: text,
    province: text,
    /** A code from 0 to 4. */
    degree: number,
    worktime: text,
    salary: text,
  },
  'ejid',
)
/** A position of the recruiter's, by which talents can be searched for. */
export interface SearchPosition extends Shaped<typeof searchPosition> {}

/** The position's least degree and each higher one; the last code takes all. */
const degreesFrom: Record<number, string | undefined> = { 1: '1,2,3', 2: '2,3', 3: '3', 4: '0,1,2,3' }

/** They are searched for by their province, which has the same name. */
const municipalities = ['北京', '天津', '上海', '重庆']

/** Some servers list 深圳 as a province too. */
const isProvince = (city: string, province?: string) =>
  municipalities.includes(city) || (city === '深圳' && province !== '广东')

/** Who fits a position. */
export const filterOfPosition = ({
  city,
  province,
  area,
  position,
  degree,
  worktime,
}: SearchPosition): TalentFilter => ({
  cities: city
    ?.split(',')
    .filter(city => !isProvince(city, province))
    .join(','),
  provinces: province,
  areas: area,
  positions: position,
  degrees: degreesFrom[degree ?? 0] ?? degree,
  worktimes: worktime,
})
