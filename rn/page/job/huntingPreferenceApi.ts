import { uniq, uniqBy } from 'es-toolkit'
import { AppConfig } from '@/core/config/AppConfig'
import { toJson } from '@/core/host/Json'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { listOf, mapOf, number, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { ktGet } from '@/core/request/ktRequest'
import { isRefused } from '@/core/request/RequestError'
import {
  type HuntingPreference,
  type HuntState,
  huntingPreference,
  industryKey,
  placeKey,
} from '@/page/job/HuntingPreference'
import { huntingChanged } from '@/page/job/jobBroadcasts'

/** The preference with each entry once. */
export function withoutRepeats(preference: HuntingPreference): HuntingPreference {
  const { p_m_info = [], position_info = [], position_info2 = [], address_info = [] } = preference
  return {
    ...preference,
    p_m_info: uniqBy(p_m_info, industryKey),
    position_info: uniq(position_info),
    position_info2: uniqBy(position_info2, ({ name }) => name),
    address_info: uniqBy(address_info, placeKey),
  }
}

/** What is stored. */
export const getHuntingPreference = (further: object = {}): Promise<HuntingPreference> =>
  kel_get('job/v3/preference/opportunity/info_v2', { incoherent_meta: 1, configurable: 1, ...further })
    .then(readAs(huntingPreference))
    .then(withoutRepeats)

/** What is sent: the state by its number alone. */
export interface SavedPreference extends Omit<HuntingPreference, 'hunt_state' | 'job_hunting_entrance_enhanced'> {
  hunt_state?: number
}

export const saveJobStatus = (query: object) =>
  kel_get('job/v3/preference/opportunity', query, undefined, { outlivesPage: true })

/** Stores the preference. `merge` keeps what the given fields do not name: else they are all that is left. */
export const storeHuntingPreference = (infos: SavedPreference, merge = false) =>
  saveJobStatus({ infos: toJson(infos), ...(merge && { merge_info: true }) })

/** The same, and tells every page that goes by it. The state of the search is told in words, as they show it. */
export async function saveHuntingPreference(infos: SavedPreference, hunt_state?: HuntState, merge = false) {
  try {
    await storeHuntingPreference(infos, merge)
  } catch (error) {
    // It may have arrived.
    if (!isRefused(error)) huntingChanged.send({})
    throw error
  }
  huntingChanged.send({ hunt_state })
}

/** Changes how open the member is for other work, and nothing else of the preference. */
export const saveHuntState = (state: HuntState) => saveHuntingPreference({ hunt_state: state.id }, state, true)

const option = record({ value: text, childs: listOf(record({ value: text }, 'value')) }, 'value')
const constants = record({ location: listOf(option), salary: listOf(option) })

/** Places and salaries to choose from, each with what follows it. */
export interface JobConstants extends Shaped<typeof constants> {}

export const getJobConstants = (): Promise<JobConstants> => kel_get('job/v3/zhaopin_const').then(readAs(constants))

/** The class of each expected position, by its name. */
export const getLevelThree = () =>
  kel_get('job/v3/recommend_filter_level_three')
    .then(readAs(record({ position_to_level3: mapOf(text) })))
    .then(({ position_to_level3 = {} }) => position_to_level3)

const autoPopup = record({
  isShowPopup: number,
  timesInfo: record({ num: number }),
  currentValue: record({}),
})

/** Whether the member is asked for the state of the search now. */
export const getAutoPopup = () =>
  kel_get('sdk/jobs/settings/hunting/get_job_hunt_status_auto_popup_v2', null, AppConfig.node).then(readAs(autoPopup))

/** The same three requests for callers that read the replies themselves. */
export const preferenceService = {
  getPreference: () => ktGet('/job/v3/preference/opportunity/info_v2', { incoherent_meta: 1, configurable: 1 }),
  setPreference: (query: object) =>
    ktGet('/job/v3/preference/update/hunt_state', query, undefined, { outlivesPage: true }),
  getMcList: () => ktGet('/job/v3/mc/get_available_jobs'),
}
