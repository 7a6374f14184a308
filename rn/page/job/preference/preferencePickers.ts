/*
 * Opens the host's pickers for a place, a salary or a position and writes the answer into the
 * preference. The two wheel pickers need a table from `constData`; if it is missing they ask for
 * it once and start again with what was loaded. The wheels answer with indexes, which are turned
 * back into names with the same columns that were shown. An answer that cannot be used leaves the
 * preference untouched and `updateStateData` uncalled.
 */
import { showWheels } from '@/components/picker/hostPicker'
import { showTitleSug } from '@/components/picker/suggestionPickers'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import type { HuntingPreference } from '@/page/job/HuntingPreference'
import type { JobConstants } from '@/page/job/huntingPreferenceApi'
import type { GetZhaopinConstData, UpdateStateData } from '@/page/job/preference/PreferenceState'
import { addPlace } from '@/page/job/preference/places'

// Each changes the record that it is given, and then hands it to `updateStateData`.

interface Asking {
  react_id: string
  /**
   * Changed in place, so whoever holds this object sees the new values even before
   * `updateStateData` is called.
   */
  jobWantedSettings: HuntingPreference
  updateStateData: UpdateStateData
}

interface AskingTables extends Asking {
  constData?: JobConstants
  getZhaopinConstData: GetZhaopinConstData
}

type Table = NonNullable<JobConstants['salary']>

/**
 * A row `{ value: '10k', childs: [{ value: '11k' }] }` gives `data0: ['10k']` and `data1: { '10k':
 * ['11k'] }`. A row without `childs` gets an empty second column, so nothing can be chosen under
 * it.
 */
const columnsOf = (table: Table) => ({
  data0: table.map(({ value }) => value),
  data1: Object.fromEntries(table.map(({ value, childs = [] }) => [value, childs.map(child => child.value)])),
})

/** What stands at places such as "0-2". */
function chosenIn({ data0, data1 }: ReturnType<typeof columnsOf>, choice: string) {
  // With the salaries of 10k being 11k, 13k and 15k, "0-2" leads to "10k" and "15k". An empty
  // choice would read as "0-0", because `Number('')` is 0, so callers must rule it out first.
  const [first = '', second = ''] = choice.split('-')
  const left = data0[Number(first)]
  const right = left && data1[left]?.[Number(second)]
  return left && right ? ([left, right] as const) : undefined
}

/** A reply without the table is not asked for again. */
const once = { getZhaopinConstData() {} }

/** A place anywhere in the country. */
export function showLocationSugFn(asking: AskingTables) {
  const { react_id, jobWantedSettings, updateStateData, constData, getZhaopinConstData } = asking
  const table = constData?.location
  // `once` has to be spread last: it replaces the real loader, so a reply that still lacks the
  // table ends the second pass instead of asking forever.
  if (!table?.length) return getZhaopinConstData(loaded => showLocationSugFn({ ...asking, ...loaded, ...once }))
  const columns = columnsOf(table)
  showWheels(react_id, { mode: 'selector', title: '选择地区', ...columns }, choice => {
    // An empty choice ends quietly, whereas indexes that match nothing in the table are reported
    // to the member.
    if (!choice) return
    const place = chosenIn(columns, choice)
    if (!place) return toast_error_handler('选择地区失败，请重试')
    const [province, city] = place
    // With these, 广东.全部 is added after 广东.深圳, while 北京.全部 still takes the place of 北京.朝阳.
    const how = { atEnd: true, onlyInMunicipalities: true }
    jobWantedSettings.address_info = addPlace(jobWantedSettings.address_info ?? [], { province, city }, how)
    updateStateData({ jobWantedSettings })
  })
}

/**
 * Rounds down to the labels of the table: 12,500 becomes "12k". A salary of 0 counts as missing
 * and gives `usual`.
 */
const thousands = (salary: number | undefined, usual: string) => (salary ? `${Math.floor(salary / 1000)}k` : usual)
/**
 * The inverse for labels such as "15k", which becomes "15000" and then 15,000.
 */
const amount = (text: string) => Number.parseInt(text.replace('k', '000'), 10)

/** What the member expects to earn. */
export function showSalarySug(asking: AskingTables) {
  const { react_id, jobWantedSettings, updateStateData, constData, getZhaopinConstData } = asking
  const table = constData?.salary
  if (!table?.length) return getZhaopinConstData(loaded => showSalarySug({ ...asking, ...loaded, ...once }))
  const columns = columnsOf(table)
  const { salary_min, salary_max } = jobWantedSettings.salary_info ?? {}
  const low = thousands(salary_min, '10k')
  // The second index is looked up under the first label, since each lower bound has its own list
  // of upper bounds. A lower bound that is not in the table gives -1 for both.
  const places = [columns.data0.indexOf(low), columns.data1[low]?.indexOf(thousands(salary_max, '15k')) ?? -1]
  // Either bound missing from the table means no preset at all. For 12,500 and 15,000, with 12k as
  // second row and 15k first under it, this is "1-0".
  const value = places.includes(-1) ? undefined : places.join('-')
  showWheels(react_id, { mode: 'selector', title: '期望薪资', value, ...columns }, choice => {
    const range = choice ? chosenIn(columns, choice) : undefined
    if (!range) return
    const [low, high] = range
    jobWantedSettings.salary_info = { salary_name: range.join('-'), salary_min: amount(low), salary_max: amount(high) }
    updateStateData({ jobWantedSettings })
  })
}

/** A position in words that the server suggests. */
export function showTitleSugFn({ react_id, jobWantedSettings, updateStateData }: Asking) {
  showTitleSug(react_id, '', 'SetHunting', (_error, chosen) => {
    const { title = '', major_level } = (chosen ?? {}) as { title?: string; major_level?: string }
    const { position_info = [], position_info2 = [] } = jobWantedSettings
    // An error, an answer without a title and a position already in the list all end here without
    // an update.
    if (!title || position_info.includes(title)) return
    // Both lists get the same name at the end, since the details in `position_info2` are found by
    // name.
    jobWantedSettings.position_info = [...position_info, title]
    jobWantedSettings.position_info2 = [...position_info2, { name: title, major_level }]
    updateStateData({ jobWantedSettings })
  })
}
