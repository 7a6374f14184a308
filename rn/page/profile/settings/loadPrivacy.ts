import { flag } from '@/core/record/values'
import { ping } from '@/core/tracking/ping'
import { firstProtection } from '@/page/profile/settings/nameRules'
import {
  editUserName,
  getPrivacyInitialStatus,
  getUserConfig,
  getUserNameInfo,
  type NameInfo,
  type PrivacySettings,
} from '@/page/profile/settings/privacyApi'

export interface Privacy extends PrivacySettings, NameInfo {}

/** What the privacy page shows. Who has yet to decide about the name starts with a protected one, where that is true. */
export async function loadPrivacy(): Promise<Privacy> {
  const [{ data }, user_name_info, initial_status] = await Promise.all([
    getUserConfig(),
    getUserNameInfo(),
    getPrivacyInitialStatus(),
  ])
  ping('profile_pravicy.privacy_status_init.show', { initial_status, user_name_info, source: 'privacy_page' })

  const privacy = { ...data, ...user_name_info }
  const isUndecided = flag(initial_status.data) ?? initial_status.data
  if (!isUndecided && user_name_info.profile_nickname) return privacy
  const decided = firstProtection(user_name_info)
  return editUserName(decided).then(
    () => ({ ...privacy, ...decided }),
    () => privacy,
  )
}
