import { AppConfig } from '@/core/config/AppConfig'
import { broadcastOf } from '@/core/events/broadcastOf'
import { readAs, record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { flag, idIfAny, number, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { huntingPreference } from '@/page/job/HuntingPreference'
import { serverPaths } from '@/page/job/serverPaths'

/** 1 while the member looks for work without the own company knowing, else 2. */
export type SafeSwitch = 1 | 2

const isSwitch: Shape<SafeSwitch> = value => ([1, 2] as const).find(st => st === Number(value))

/** Whether the search is hidden, as the server has it now. */
export const hidingChanged = broadcastOf({ action: 'safe_job_hunt_changed', data: record({ st: isSwitch }, 'st') })

const safeJobHuntStatus = record({
  st: isSwitch,
  /** It ends soon, unless the member says that it should go on. */
  needUpdate: flag,
  /** When it ends, in milliseconds. */
  auto_close_time: number,
})

export interface SafeJobHuntStatus extends Shaped<typeof safeJobHuntStatus> {}

const privacyCompanyData = record({
  /** Companies that the member has shielded. */
  count: number,
  /** The own one, where there is one. */
  current_cid: idIfAny,
  /** It is not among those that never see the member. */
  not_show_cur_cid: flag,
})

export interface PrivacyCompanyData extends Shaped<typeof privacyCompanyData> {}

const data = record({
  preferenceInfo: huntingPreference,
  safeJobHuntStatus,
  privacyCompanyData,
  antiHarassmentCnt: number,
  /** The next switching on is explained. */
  showSwithGuideDialog: flag,
  /** The preference is unfolded. */
  preferSettingsOpen: flag,
})

export interface SafeJobHuntData extends Shaped<typeof data> {}

export const getSafeJobHuntData = (fr?: string): Promise<SafeJobHuntData> =>
  kel_get('sdk/jobs/settings/safe_job_hunt_data', { fr }, AppConfig.node).then(readAs(data))

/** Answers the name of the member's company. */
export const switchSafeJobHunt = (st: SafeSwitch): Promise<string | undefined> =>
  kel_get(serverPaths.safeSwitch, { st }, AppConfig.node, { outlivesPage: true })
    .then(readAs(record({ user_company_str: text })))
    .then(({ user_company_str }) => user_company_str)

/** Notes that the preference is unfolded, for the next visit. Nobody waits for it. */
export const setPreferSettingsOpen = () =>
  void kel_get(serverPaths.safeCardOpened, null, AppConfig.node).catch(() => {})
