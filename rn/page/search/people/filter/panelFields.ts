import { mapValues, pickBy, xorBy } from 'es-toolkit'
import type { Option } from '@/components/choice/RadioOptionGroup'
import type { FetchOptions } from '@/components/picker/FetchOptions'
import type { ContactFilter } from '@/page/search/people/filter/ContactFilter'
import { fetchCompanies, fetchPositions, fetchSchools } from '@/page/search/people/filter/contactFilterRequests'
import * as options from '@/page/search/people/filter/contactOptions'

export interface PanelField {
  title: string
  options: readonly Option[]
  isSingle?: boolean
  /** Any name may be chosen: these are only the best known ones. */
  fetcher?: FetchOptions
}

const one = (title: string, options: readonly Option[]): PanelField => ({ title, options, isSingle: true })
const some = (title: string, options: readonly Option[], fetcher?: FetchOptions): PanelField => ({
  title,
  options,
  fetcher,
})

const fields = {
  show_range: one('是否看过', options.SHOW_RANGE_OPTIONS),
  dist: one('好友关系', options.FRIEND_OPTIONS),
  combined_judge: one('职业认证', options.COMBINED_JUDGE_OPTIONS),
  poss: some('职位', options.DEFAULT_POSITION_OPTIONS, fetchPositions),
  cps: some('公司', options.DEFAULT_COMPANY_OPTIONS, fetchCompanies),
  excps: some('排除公司', options.DEFAULT_COMPANY_OPTIONS, fetchCompanies),
  schs: some('学校', options.DEFAULT_SCHOOL_OPTIONS, fetchSchools),
  degrees: some('学历', options.DEGREE_OPTIONS),
  new_work_time: some('工作经验', options.WORK_TIME_OPTIONS),
  salary: some('薪资', options.SALARY_OPTIONS),
  latest_begin_work_time: one('现公司在职时间', options.LATEAST_WORK_TIME_OPTIONS),
  hunt_state: one('求职状态', options.HUNT_STATE_OPTIONS),
  big_company: one('大公司经历', options.BIG_COMPANY_OPTIONS),
  active_rate: one('活跃度', options.ACTIVE_RATE_OPTIONS),
  reply_rate: one('回复率', options.REPLY_RATE_OPTIONS),
  same5: some('与我的关系', options.SAME_5_OPTIONS),
}

export type PanelFieldName = keyof typeof fields
export const panelFields: Readonly<Record<PanelFieldName, PanelField>> = fields
export const panelFieldNames = Object.keys(fields) as PanelFieldName[]

/** What is chosen in the panel. */
export type PanelChoice = Readonly<Record<PanelFieldName, readonly Option[]>>

/** A single choice always stands: that which restricts nothing. */
export const noPanelChoice: PanelChoice = mapValues(panelFields, ({ isSingle, options }) =>
  isSingle ? options.slice(0, 1) : [],
)

/** The panel's answer: texts for all fields, empty ones too. */
export const resultOf = (choice: PanelChoice) =>
  mapValues(choice, chosen => chosen.map(({ value }) => value).join(',')) as Record<PanelFieldName, string>

/** Two fields are tabs as well. They are chosen once, wherever that happens. */
const keyOf = (field: PanelFieldName) => (field === 'dist' || field === 'cps' ? field : `more.${field}`)

/** The field about which a tab decides, too. */
export const fieldOf = (key: string) => panelFieldNames.find(field => keyOf(field) === key)

/** What a filter has chosen of a field. */
export function chosenIn(filter: ContactFilter, field: PanelFieldName): readonly Option[] {
  const { options, fetcher } = panelFields[field]
  // Zero stands for any distance.
  const values = String(filter[keyOf(field)] || '')
    .split(',')
    .filter(Boolean)
  const known = (value: string) => options.find(option => option.value === value)
  const chosen = values.flatMap(value => known(value) ?? (fetcher ? { value, label: value } : []))
  return chosen.length > 0 ? chosen : noPanelChoice[field]
}

export const choiceIn = (filter: ContactFilter): PanelChoice =>
  mapValues(panelFields, (_, field) => chosenIn(filter, field as PanelFieldName))

/** The filter once fields were chosen anew. What restricts nothing is not in it. */
export function withFields(filter: ContactFilter, result: Partial<Record<PanelFieldName, string>>): ContactFilter {
  const chosen = Object.entries(result).map(([field, value]) => [keyOf(field as PanelFieldName), value])
  return pickBy({ ...filter, ...Object.fromEntries(chosen) }, value => value !== '')
}

/** Where several may be chosen, a second tap on an option takes it back. */
export const toggled = (chosen: readonly Option[], options: readonly Option[], value: Option['value']) =>
  xorBy(
    chosen,
    options.filter(option => option.value === value),
    option => option.value,
  )
