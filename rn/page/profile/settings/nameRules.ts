import type { NameInfo } from '@/page/profile/settings/privacyApi'

const allowed = /^[\u4e00-\u9fa5a-z\s\-·]+$/i

/** Whether a name may be a true one: in Chinese or in Latin letters, never in both. */
export const isTrueName = (name = '') =>
  name.trim().length >= 2 && allowed.test(name) && !(/[\u4e00-\u9fa5]/.test(name) && /[a-z]/i.test(name))

/** Whether others see a nickname, for a member who has yet to decide. */
export function firstProtection({ realname = '', verified_realname, identification_name_status }: NameInfo) {
  const isProtected = verified_realname ? identification_name_status === 0 : isTrueName(realname)
  return { mask_realname: isProtected ? 1 : 0, profile_nickname: isProtected ? realname : '' }
}

/** The names after another nickname was saved. */
export const withNickname = (names: NameInfo, profile_nickname: string, isProtected: boolean) => ({
  profile_nickname,
  mask_realname: isProtected ? 1 : (names.mask_realname ?? 0),
  nickname_update_times: (names.nickname_update_times ?? 0) + (profile_nickname === names.profile_nickname ? 0 : 1),
})
