import type { Option } from '@/components/choice/RadioOptionGroup'
import type { FilterTab } from '@/components/picker/FilterTabsStore'
import type { ContactFilter } from '@/page/search/people/filter/ContactFilter'
import type { FilterLevels } from '@/page/search/people/filter/contactFilterRequests'
import {
  type ContactTab,
  DIST_OPTIONS,
  MEMBER_TABS,
  SORT_OPTIONS,
  TABS,
  TABS_AB,
  TABS_LEGACY,
} from '@/page/search/people/filter/contactOptions'
import { chosenIn, fieldOf, noPanelChoice, panelFieldNames } from '@/page/search/people/filter/panelFields'

const tables: Partial<Record<string, readonly ContactTab[]>> = { legacy: TABS_LEGACY, ab: TABS_AB }

export const tabsOf = (table = '', isMember = false) => tables[table] ?? (isMember ? MEMBER_TABS : TABS)

/** Tabs that are no fields of the panel, or offer other values than that. */
export const tabOptions: Partial<Record<string, readonly Option[]>> = { new_sortby: SORT_OPTIONS, dist: DIST_OPTIONS }

/** Where the server offers two levels, and under which name. */
export const levelTabs: Partial<Record<string, keyof FilterLevels>> = { locals: 'locations', profession: 'professions' }

/** 广东-深圳: what stands on both levels. */
export const levelsOf = (value: ContactFilter[string] = '') => {
  const [l1, ...l2] = String(value).split('-')
  return { l1, l2: l2.join('-') || undefined }
}

/** What a tab has chosen, by its names. */
function namesIn(filter: ContactFilter, key: string): readonly string[] {
  const field = fieldOf(key)
  if (field) {
    const chosen = chosenIn(filter, field)
    return chosen === noPanelChoice[field] ? [] : chosen.map(({ label }) => label)
  }
  const value = filter[key]
  if (!value) return []
  const options = tabOptions[key]
  const { l1 = '', l2 = l1 } = levelsOf(value)
  return [options?.find(option => option.value === value)?.label ?? l2]
}

/** The tabs as they are shown: with what is chosen there, as far as it is one thing, else how much. */
export function shownTabs(tabs: readonly ContactTab[], filter: ContactFilter): FilterTab[] {
  const keys = tabs.map(({ value }) => value)
  // The last one stands for all fields that have no tab.
  const others = panelFieldNames.filter(field => !keys.some(key => fieldOf(key) === field))
  const countOfOthers = others.filter(field => chosenIn(filter, field) !== noPanelChoice[field]).length
  return tabs.map(({ value, label }) => {
    const names = value === 'more' ? [] : namesIn(filter, value)
    const count = value === 'more' ? countOfOthers : names.length
    const [only] = names.length === 1 ? names : []
    return { value, active: count > 0, name: only ?? (count > 0 ? `${label}·${count}` : label) }
  })
}
