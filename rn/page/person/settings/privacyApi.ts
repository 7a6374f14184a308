import { toJson } from '@/core/host/Json'
import { currentPage } from '@/core/page/currentPage'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, number, text, textIfAny } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { unreadableText } from '@/core/request/RequestError'
import { getCacheData, setCacheData } from '@/core/storage/hostStorage'
import { serverPaths } from '@/page/person/data/serverPaths'

const privacy = record({
  /** Who may see what the jobs were about. */
  profile_dist: number,
  no_mb_search: number,
  /** 2 keeps colleagues, present and past, from being shown the member. */
  rec_co_exco: number,
})

export interface PrivacySettings extends Shaped<typeof privacy> {}

const names = record({
  result: text,
  realname: text,
  /** Set once that is verified. */
  verified_realname: flag,
  identification_name_status: number,
  /** 1 while others see the nickname. */
  mask_realname: number,
  profile_nickname: text,
  nickname_update_times: number,
  /** A nickname that is under review. */
  sus_name: textIfAny,
})

export interface NameInfo extends Shaped<typeof names> {}

/** Fails without settings: a switch must not show what nobody has said. */
export async function getUserConfig() {
  const { data } = await kel_get(serverPaths.privacySettings).then(readAs(record({ data: privacy })))
  if (!data) throw new Error(unreadableText)
  return { data }
}

export const getUserNameInfo = (): Promise<NameInfo> => kel_get(serverPaths.nameInfo).then(readAs(names))

/** Whether the member has yet to decide about the name. */
export const getPrivacyInitialStatus = () => kel_get<{ data?: unknown }>(serverPaths.privacyInitialStatus)

export async function editUserName(fields: { mask_realname: number; profile_nickname: string }) {
  await kel_get(serverPaths.editUserName, fields, undefined, { outlivesPage: true })
}

const shieldKey = () => `contact_shield_new_tag_${currentPage.auth_info.u ?? ''}`

/** Whether the member has been shown the way to the contact shield. */
export const getContactShieldNewTag = async () => toJson((await getCacheData<{ data?: number }>(shieldKey())) ?? {})
export const setContactShieldNewTag = async () => setCacheData(shieldKey(), { data: 1 })
