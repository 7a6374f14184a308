import { fetchAnonymousVisit, fetchOpenlinkStatus, fetchUserConfig, type UserConfig } from '@/page/profile/userConfig'

export interface AccountSettingsRecord extends UserConfig {
  anonymous_visit?: number
  openlink_status?: number
}

export async function loadAccountSettings(): Promise<AccountSettingsRecord> {
  const [config, anonymous_visit, openlink_status] = await Promise.all([
    fetchUserConfig(),
    fetchAnonymousVisit(),
    fetchOpenlinkStatus(),
  ])
  return { ...config, anonymous_visit, openlink_status }
}
