import { AppConfig } from '@/core/config/AppConfig'
import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import type { AuthInfo } from '@/core/page/AuthInfo'
import { post } from '@/core/request/formPost'
import { parse_json_original_err } from '@/core/request/readReply'
import { appendParams } from '@/core/util/urls'
import type { BusinessCard } from '@/page/person/card/complete_business_card'

/** How the server judges what it is sent, by its names for the fields. */
export interface Judging {
  /** Of these the member has said already that he means them. */
  passed?: string[]
  /** Only these are judged. */
  needCheckList?: readonly string[]
}

/** Saves the changed fields of the member's card. The host has the new record before this resolves. */
export async function saveBusinessCard(
  infos: BusinessCard,
  source: string,
  context: { auth_info: Partial<AuthInfo> },
  { passed = [], needCheckList }: Judging = {},
) {
  const url = appendParams(`${AppConfig.online_url}user/v3/update_business_card`, context.auth_info)
  const suspect_pass_list = passed.length > 0 ? toJson(passed) : undefined
  const need_check_list = needCheckList && toJson(needCheckList)
  const body = { no_feed: 1, infos: toJson(infos), source, suspect_pass_list, need_check_list }
  const response = await post(url, { body })
  const reply = await parse_json_original_err<{ user?: object }>(response)
  if (reply?.user) KeltoNative.updateMyInfo?.(reply.user, true)
  return reply
}
