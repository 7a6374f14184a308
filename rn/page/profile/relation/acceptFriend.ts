/*
 * Accepts a friend request on the server once two checks have passed: the host offers `getMyInfo`,
 * and the own card is complete enough. A check that fails ends the call early with a toast or a
 * dialog. Only a reply that could be read leads to the success toast and to `tellBefriended`. An
 * error of the request ends in a toast and a ping, not at the caller.
 */
import { AppConfig } from '@/core/config/AppConfig'
import { KeltoNative } from '@/core/host/KeltoNative'
import { getMyInfoPromise } from '@/core/member/getMyInfoPromise'
import { showProgressUntil } from '@/core/message/progress'
import { toast } from '@/core/message/toast'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { get } from '@/core/request/formPost'
import { parse_json } from '@/core/request/readReply'
import { ping_catch_error } from '@/core/tracking/ping'
import { appendParams } from '@/core/util/urls'
import { addFriendDialog } from '@/page/network/addFriendDialog'
import { tellBefriended } from '@/page/network/relations'
import { needCompleteCardExceptFigure } from '@/page/person/profileStatus'

const error_from = 'acceptFriend'

/** Accepts somebody's friend request, for a level. It never fails: what goes wrong is told here. */
export async function acceptFriend(u2: string | number, lv: number, query: object = {}, from = '') {
  if (!KeltoNative.getMyInfo) {
    toast('请升级客户端最新版本')
    ping_catch_error({ e: { message: '获取个人信息失败' }, error_from })
    return
  }
  const own = await getMyInfoPromise(error_from)
  // An empty `own` does not hold the member up: the request is still sent.
  if (own && needCompleteCardExceptFigure(own)) {
    addFriendDialog()
    return
  }
  // `query` is spread last, so a `from` or `lv` inside it replaces the argument.
  const address = appendParams(`${AppConfig.online_url}contact/v3/verify_req`, {
    u2,
    lv,
    from: from || 'default',
    ...query,
  })
  try {
    // Nothing comes back when the login has expired, whose dialog is open by then.
    if (!(await showProgressUntil('通过申请中...', get(address).then(parse_json)))) return
    toast('已通过好友请求')
    tellBefriended(u2)
  } catch (error) {
    toast_error_handler(error)
    ping_catch_error({ e: { message: '加好友请求失败' }, error_from })
  }
}
