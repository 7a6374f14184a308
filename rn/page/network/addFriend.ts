/*
 * Sends one request for a contact to `contact/v4/init_req` on the host in `fconf` and resolves to
 * the reply, of which only `taskid` is read.
 */
import type { AppConfig } from '@/core/config/AppConfig'
import type { AuthInfo } from '@/core/page/AuthInfo'
import { readAs, record } from '@/core/record/record'
import { idIfAny } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'

export interface FriendRequest {
  /** Whom to ask. */
  u2: number | string
  lv: number
  auth_info: Partial<AuthInfo>
  fconf: Pick<typeof AppConfig, 'online_url'>
  /** The words by which he was found. */
  acc?: string
  attach?: string
  from?: string
  intent_msg?: string
  have_intent_msg?: boolean
  extra?: { sid?: string }
}

/** Sends one friend request, without any of the checks of `tryAddFriend`. */
export function addFriend({
  u2,
  lv,
  auth_info,
  fconf,
  acc = '',
  attach = '',
  from,
  intent_msg = '',
  have_intent_msg = false,
  extra,
}: FriendRequest) {
  // An empty `from` becomes 'task_list' just as a missing one does. `auth_info` is spread last, so
  // its keys win over the fields before it.
  const params = { lv, u2, acc, attach, from: from || 'task_list', intent_msg, have_intent_msg, ...auth_info }
  return kel_get(
    'contact/v4/init_req',
    { ...params, ...(extra?.sid && { sid: extra.sid }), ...(from === 'still' && { gen_ign_req: 1 }) },
    fconf.online_url,
  ).then(readAs(record({ taskid: idIfAny })))
}
