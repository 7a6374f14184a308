import { AppConfig } from '@/core/config/AppConfig'
import { kel_get } from '@/core/request/kel_get'
import { unreadableText } from '@/core/request/RequestError'
import { type ProfileBasicData, profileBasicData } from '@/page/person/data/ProfileBasicData'

/** What this version of the page can show. */
const abilities = {
  featureCodeVersion: '0.0.2',
  is_need_ab_ip_location: 1,
  is_need_ab_myself_edit_business_card: 1,
  is_need_ab_myself_profile_update: 1,
  is_need_ab_profile_card: 1,
  is_need_ab_profile_card_v2: 1,
  is_need_ab_profile_privacy_protect: 1,
  is_need_ab_profile_ver: 1,
  is_need_ab_profile_window: 1,
  is_need_profile_sp_attention: 1,
}

type Id = string | number

/** What a profile shows first. `route` are the fields with which the page was opened. */
export async function fetchProfileData(
  self_uid: Id,
  dstu: Id,
  trackable_token?: string,
  route?: object,
): Promise<ProfileBasicData> {
  const { data } = await kel_get<{ data?: unknown }>(
    '/profile/basic',
    {
      ...route,
      component: 'ContactDetail',
      directChatFr: '',
      dstu,
      edit: 'false',
      ...abilities,
      jsononly: 1,
      only_recruiting: true,
      position: '',
      self_uid,
      trackable_token,
      uid: self_uid,
    },
    AppConfig.node,
  )
  const profile = profileBasicData(data)
  // Whoever waits for it would wait for ever.
  if (!profile) throw new Error(unreadableText)
  return profile
}
