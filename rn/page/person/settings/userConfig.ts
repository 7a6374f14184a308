import { askHost } from '@/core/host/askHost'
import { KeltoNative } from '@/core/host/KeltoNative'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { id, number } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'

const config = record({
  show_online_time: number,
  hide_online_time: number,
  msg_dist: number,
  no_mb_search: number,
  /** Which of the home's tabs comes first. */
  default_home_tab: id,
})

/** The switches of the member's account. */
export interface UserConfig extends Shaped<typeof config> {}

const usual: UserConfig = { show_online_time: 1, msg_dist: 0, no_mb_search: 0 }

/** What the member switched is sent, whatever becomes of the page. */
const lasting = { outlivesPage: true }

export async function fetchUserConfig(): Promise<UserConfig> {
  const { user } = await kel_get<{ user?: { config?: unknown } }>('user/v3/get')
  // Pages change the record that they show.
  return config(user?.config) ?? { ...usual }
}

export async function updateUserConfig(fields: object) {
  await kel_get('user/v3/update_config', fields, undefined, lasting)
}

/** Whether the member looks at profiles unseen. */
export const fetchAnonymousVisit = async () =>
  number((await kel_get<{ st?: unknown }>('talent/v3/uh/get_invisible_st')).st)

export async function updateAnonymousVisit(st: number) {
  await kel_get('talent/v3/uh/set_invisible_st', { st }, undefined, lasting)
}

/** Whether others may write to the member without paying. */
export const fetchOpenlinkStatus = async () =>
  number((await kel_get<{ openlink_status?: unknown }>('member/uh/get_openlink_status')).openlink_status)

export async function updateOpenlinkStatus(openlink_status: number) {
  await kel_get('member/uh/update_openlink_status', { openlink_status }, undefined, lasting)
}

export const fetchWxSetting = () => kel_get<object>('user/v4/wxtip')

export const fetchDebugMode = async () => ({
  isDebugMode: Number(await askHost(KeltoNative.isDebugMode)) === 1,
  nextDevPageUrl: '',
})
