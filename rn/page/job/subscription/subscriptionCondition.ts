/*
 * Translates between the condition the server stores, mostly codes and joined text, and the form,
 * which holds labels and lists. formOf reads a condition and conditionOf writes one, so a change
 * to the format on one side needs its counterpart on the other. defaultCondition builds a
 * condition, not a form, from the hunting preference, so a first subscription takes the same way
 * through formOf as a stored one.
 */
import { uniq } from 'es-toolkit'
import { moreOptionsQueryParamsMap, moreOptionsQueryParamsMapReverse } from '@/page/job/filter/moreOptions'
import {
  anySalary,
  getSalaryRangeLabel,
  isAnySalary,
  type SalaryRange,
  salaryRangeText,
} from '@/page/job/filter/salaryRanges'
import type { ExpectedPlace, HuntingPreference } from '@/page/job/HuntingPreference'
import type { ChosenIndustry } from '@/page/job/industry/industriesChosen'
import type { SubscriptionCondition } from '@/page/job/subscription/subscriptionRequests'

/** The names of the levels. The last one is what the member calls the position. */
export interface PositionType {
  0: string
  1: string
  2: string
}

export interface CompanyChoice {
  label: string
  /** Numbers of companies, joined by a comma. */
  value: string
}

/** A condition as the form shows it. */
export interface SubscriptionForm {
  positions: readonly PositionType[]
  /** The class of each position that was found under another name. */
  searchMap: Record<string, string>
  salary: { text: string; range: SalaryRange; buttonValue: string }
  work_time: readonly string[]
  degree: readonly string[]
  /**
   * Undefined means no restriction, here and for active.
   */
  publisher?: string
  active?: string
  companies: readonly CompanyChoice[]
  /** The names that are shown, and what was chosen. */
  industries: { data: readonly string[]; sourceData: readonly ChosenIndustry[] }
  cities: readonly ExpectedPlace[]
}

/**
 * An entry with this name is neither shown as a tag nor sent.
 */
const anyIndustry = '不限行业'
/**
 * The code for no restriction on the publisher; a missing code is read the same way.
 */
const anybody = 3
const anyTime = -1

/**
 * Empty pieces are dropped, so a missing or empty text gives an empty list and not a list with one
 * empty piece.
 */
const partsOf = (text = '', separator = ',') => text.split(separator).filter(Boolean)
const whole = /^-?\d+$/

/** The numbers stand at the end: a company's name may hold a comma itself, or be a number. */
function companyOf(text: string): CompanyChoice {
  const parts = partsOf(text)
  // Counts the pieces up to the last one that is not a whole number. "Pine, Oak & Co,17" has it at
  // index 1, so two pieces form the label and 17 is the value. In "360,17" there is none and
  // findLastIndex gives -1; Math.max still keeps one piece, so 360 is the label.
  const names = Math.max(1, parts.findLastIndex(part => !whole.test(part)) + 1)
  return { label: parts.slice(0, names).join(','), value: parts.slice(names).join(',') }
}

/**
 * A code without a label is left out, because flatMap flattens the empty list away.
 */
const labelsOf = (kind: 'work_time' | 'degree', codes?: string) =>
  partsOf(codes).flatMap(code => moreOptionsQueryParamsMapReverse[kind][Number(code)] ?? [])

/**
 * The range is in thousands. The text can be given by the caller, as formOf does to write "3k~7k"
 * with a small k.
 */
export const salaryOf = (range: SalaryRange, text = salaryRangeText(range, 'K')): SubscriptionForm['salary'] => ({
  text,
  range,
  buttonValue: getSalaryRangeLabel(...range),
})

/** What the picker of industries answers. */
export const industriesOf = (sourceData: readonly ChosenIndustry[]): SubscriptionForm['industries'] => ({
  data: uniq(sourceData.flatMap(({ name, parent_name }) => (name === anyIndustry ? [] : parent_name || name || []))),
  sourceData,
})

export function formOf(condition: SubscriptionCondition): SubscriptionForm {
  const { position_direction = [], salary_min, salary_max, headhunter_state, active, industry_info = [] } = condition
  const searchMap: Record<string, string> = {}
  const positions = position_direction.map(({ major_level = '', name }) => {
    const [first = '', second = '', third = ''] = major_level.split(',')
    // For "产品,研究,用户研究员" with the name 体验研究负责人, the form shows the name and searchMap remembers
    // 用户研究员. Without this entry conditionOf would send the name as the third level and the class
    // would be lost.
    if (third && third !== name) searchMap[name] = third
    return { 0: first, 1: second, 2: name }
  })
  // The server counts in single units and the form in thousands: 3000 and 7000 become 3 and 7. If
  // either end is missing or 0, the salary is read as any.
  const [low, high] = [(salary_min ?? 0) / 1000, (salary_max ?? 0) / 1000]
  const { headhunter_state: publishers, active: times } = moreOptionsQueryParamsMapReverse
  return {
    positions,
    searchMap,
    salary: low && high ? salaryOf([low, high], `${low}k~${high}k`) : salaryOf(anySalary),
    work_time: labelsOf('work_time', condition.work_time),
    degree: labelsOf('degree', condition.degree),
    publisher: headhunter_state === anybody ? undefined : publishers[headhunter_state ?? anybody],
    active: active === anyTime ? undefined : times[active ?? anyTime],
    companies: partsOf(condition.companies, '|').map(companyOf),
    industries: industriesOf(industry_info.map(({ code, desc }) => ({ code, name: desc }))),
    cities: partsOf(condition.city).map(place => {
      // "上海|浦东" gives province and city; a place without a bar gets an empty city.
      const [province, city = ''] = place.split('|')
      return { province: province ?? '', city }
    }),
  }
}

const codesOf = (kind: 'work_time' | 'degree', labels: readonly string[]) =>
  labels.map(label => Reflect.get(moreOptionsQueryParamsMap[kind], label)).join(',')

const cityTextOf = (places: readonly ExpectedPlace[]) =>
  places.map(({ province, city = '' }) => `${province}|${city}`).join(',')

/**
 * The inverse of formOf. Codes are looked up by the Chinese labels, so a label in the form must be
 * spelled exactly as in moreOptionsQueryParamsMap.
 */
export function conditionOf(form: SubscriptionForm): SubscriptionCondition {
  const { positions, searchMap, salary, publisher = '全部', active = '全部', companies, industries, cities } = form
  // The full range is sent as 0 and 0, which formOf reads as any salary again, and not as its two
  // limits.
  const [low, high] = isAnySalary(salary.range) ? [0, 0] : salary.range
  return {
    position_direction: positions.map(({ 0: first, 1: second, 2: name }) => ({
      major_level: [first, second, searchMap[name] ?? name].join(','),
      name,
    })),
    salary_min: low * 1000,
    salary_max: high * 1000,
    work_time: codesOf('work_time', form.work_time),
    degree: codesOf('degree', form.degree),
    headhunter_state: Reflect.get(moreOptionsQueryParamsMap.headhunter_state, publisher),
    active: Reflect.get(moreOptionsQueryParamsMap.active, active),
    companies: companies
      .map(({ label, value }) => `${label.replaceAll(',', '，').replaceAll('|', '｜')},${value}`)
      .join('|'),
    industry_info: industries.sourceData
      .filter(({ name }) => name !== anyIndustry)
      .flatMap(({ code, name, parent_code, parent_name }) => {
        // An industry with a parent is sent as that parent. One without any code is left out,
        // since the server could not tell which is meant.
        const chosen = parent_code || code
        return chosen ? [{ code: chosen, desc: parent_name || name }] : []
      }),
    city: cityTextOf(cities),
  }
}

/**
 * What to leave out of the preference; the member then begins with that field empty.
 */
interface Without {
  cities?: boolean
  positions?: boolean
}

/** Who has not subscribed yet begins with the preference. */
export function defaultCondition(preference: HuntingPreference, without: Without = {}): SubscriptionCondition {
  // Missing parts of the preference become empty lists or 0, which the form shows as no
  // restriction. The salary is passed on unscaled, so it has to be in the unit of the condition,
  // and formOf divides it by 1000.
  const { position_info2 = [], salary_info, address_info = [], p_m_info = [] } = preference
  return {
    position_direction: without.positions ? [] : position_info2,
    salary_min: salary_info?.salary_min ?? 0,
    salary_max: salary_info?.salary_max ?? 0,
    city: without.cities ? '' : cityTextOf(address_info),
    industry_info: p_m_info.flatMap(({ profession_code_v2: code, profession_name_v2: desc }) =>
      code ? [{ code, desc }] : [],
    ),
    work_time: '',
    degree: '',
    companies: '',
    headhunter_state: anybody,
    active: anyTime,
  }
}
