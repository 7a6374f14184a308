import {
  fetchAnonymousVisit,
  fetchOpenlinkStatus,
  fetchUserConfig,
  type UserConfig,
} from '@/page/person/settings/userConfig'

export interface AccountSettingsRecord extends UserConfig {
  anonymous_visit?: number
  openlink_status?: number
}

/** What the record leaves out was never switched. The two that are asked alone may be missing: nobody knows them then. */
export async function loadAccountSettings(): Promise<AccountSettingsRecord> {
  const unknown = () => undefined
  const [config, anonymous_visit, openlink_status] = await Promise.all([
    fetchUserConfig(),
    fetchAnonymousVisit().catch(unknown),
    fetchOpenlinkStatus().catch(unknown),
  ])
  const unswitched = { no_mb_search: 0, show_online_time: 0, hide_online_time: 0 }
  return { ...unswitched, ...config, anonymous_visit, openlink_status }
}
