/*
 * Reads the server's loosely shaped replies into the records that the campus pages work with. An
 * unwrap function first finds the payload, wherever the reply holds it; a reader made by `record`
 * then takes the known fields. The adapters on top fill gaps with defaults and settle fields that
 * come under more than one name, so later code can rely on one shape.
 */
import { isPlainObject, uniqBy } from 'es-toolkit'
import { readOption } from '@/components/picker/readOption'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { asItCame, filledText, flag, id, listOf, number, text } from '@/core/record/values'

const preference = record({ cities: listOf(id), industries: listOf(id), positions: listOf(id) })

export type OptionValue = string | number

/** What a student looks for, in the values of the server's options. */
export interface CampusPreference {
  cities: readonly OptionValue[]
  industries: readonly OptionValue[]
  positions: readonly OptionValue[]
}

export type PreferenceField = keyof CampusPreference

/**
 * The empty lists come first and yield to what was read, so callers can ask for `length` without a
 * check.
 */
export const adaptPreference = (value: unknown): CampusPreference => ({
  cities: [],
  industries: [],
  positions: [],
  ...preference(value),
})

const profile = record({
  graduate_year: number,
  // An empty text counts as 0, which `validateProfile` takes for a degree not yet chosen.
  degree: value => (value === '' ? 0 : number(value)),
  school: text,
  school_name: text,
  school_id: id,
  sid: id,
  major: text,
  major_name: text,
  major_id: id,
})

/** Who the student is. */
export interface CampusProfile {
  graduate_year?: number
  degree?: number
  school: string
  school_id: OptionValue
  major: string
  major_id: OptionValue
}

export function adaptProfile(value: unknown): CampusProfile {
  const given = readAs(profile)(value)
  // Two names may carry the same thing, and `||` lets an empty text give way too: school '' with
  // school_name 'A' becomes 'A'. A year of 0 becomes undefined, the same as none.
  const { graduate_year, school, school_name, school_id, sid, major, major_name, major_id } = given
  return {
    ...given,
    graduate_year: graduate_year || undefined,
    school: school || school_name || '',
    school_id: school_id || sid || '',
    major: major || major_name || '',
    major_id: major_id || '',
  }
}

export interface CampusOption {
  value: OptionValue
  label: string
}

/** By the field that they are for. */
export type CampusOptions = Partial<Record<PreferenceField | 'degree', readonly CampusOption[]>>

const optionFields = record({ value: id, label: text, name: text })

const option = (value: unknown) => {
  const given = typeof value === 'string' ? value : optionFields(value)
  if (given === undefined) return undefined
  const { value: own, label } = readOption(given)
  // Only an empty or missing value drops the option; 0 is kept. Without a label the value serves
  // as one, 3 being shown as '3'.
  return own === '' || own === undefined ? undefined : { value: own, label: label || String(own) }
}
/** Plain texts, or records that name a value and a text. */
export const optionsOf = listOf<CampusOption>(option)
const optionGroups = record({ default: optionsOf, extra: optionsOf })

/** Some come in two lists: those to begin with, and all others. */
const optionList = (value: unknown) => {
  const { default: first = [], extra = [] } = readAs(optionGroups)(value)
  // A plain list is taken as it is. Otherwise both lists are joined, and a value found in both
  // keeps its place in the first.
  return optionsOf(value) ?? uniqBy([...first, ...extra], ({ value }) => value)
}

export const adaptOptions: (value: unknown) => CampusOptions = readAs(
  record({ cities: optionList, industries: optionList, positions: optionList, degree: optionList }),
)

const campusJob = record(
  {
    jid: filledText,
    cid: id,
    title: text,
    /** Where one applies for it. */
    source_url: text,
    is_saved: value => Boolean(flag(value)),
    company_name: text,
    company_logo: text,
    industry: text,
    city: text,
    degree: text,
    graduate_text: text,
    salary_text: text,
    publish_text: text,
    description: text,
    requirements: text,
  },
  'jid',
)

export interface CampusJob extends Shaped<typeof campusJob> {}

export const adaptCampusJob = campusJob

/** Some replies hold their payload as `data`. */
export const unwrapData = (reply: unknown): Record<string, unknown> => {
  // `Object` turns null or undefined into an empty object, so a missing reply gives an empty
  // payload and no exception.
  const { data } = Object(reply)
  return isPlainObject(data) ? data : Object(reply)
}

const listFields = record({ page: number, total: number, remain: number, recid: text, jtk: text })
const listed = record({ data: asItCame<unknown>(), jobs: asItCame<unknown>(), list: asItCame<unknown>() })

/** The jobs of a page, wherever the reply has them, and what it says of them. */
export function unwrapCampusListData(reply: unknown) {
  // With the list directly in `data`, the page and totals stand beside it, so the whole reply is
  // kept. In { data: { jobs, page } } they lie inside, and the inner object is used.
  const payload = Array.isArray(Object(reply).data) ? reply : unwrapData(reply)
  const { data, jobs, list } = readAs(listed)(payload)
  // The first array wins, beginning with the payload itself for a reply that is a bare list. Where
  // there is none, `data` ends up empty.
  const found = [payload, data, jobs, list].find(Array.isArray)
  return { ...readAs(listFields)(payload), data: listOf(campusJob)(found) ?? [] }
}
