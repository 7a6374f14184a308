import { ping } from '@/core/tracking/ping'
import {
  getPrivacyInitialStatus,
  getUserConfig,
  getUserNameInfo,
  type NameInfo,
  type PrivacySettings,
} from '@/page/person/settings/privacyApi'

export interface Privacy extends PrivacySettings, NameInfo {}

/** What the privacy page shows. It decides nothing: by which name others know a member is for the member to say. */
export async function loadPrivacy(): Promise<Privacy> {
  const [{ data }, user_name_info, initial_status] = await Promise.all([
    getUserConfig(),
    getUserNameInfo(),
    getPrivacyInitialStatus().catch(() => undefined),
  ])
  ping('profile_pravicy.privacy_status_init.show', { initial_status, user_name_info, source: 'privacy_page' })
  return { ...data, ...user_name_info }
}
