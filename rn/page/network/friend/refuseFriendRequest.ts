/*
 * Explains a refused friend request by one of three routes. A forbidden request opens a dialog
 * whose second button leads to the chat or to the membership page, a refusal with a limit_state
 * goes to openAddFriendLimited, and the rest end in a toast. Forbidden is tested first, so it wins
 * over a limit_state.
 */
import { toast } from '@/core/message/toast'
import { openNodePage } from '@/core/navigation/openers/openNodePage'
import { pingbackV2 } from '@/core/tracking/ping'
import type { AddFriendOptions, DialogPresenter } from '@/page/network/AddFriendOptions'
import { openAddFriendLimited } from '@/page/network/friend/openAddFriendLimited'
import type { PreCheck } from '@/page/network/friend/PreCheck'

interface Refused {
  data: PreCheck
  u2: number | string
  from?: string
  options: AddFriendOptions
  dialog: DialogPresenter
}

/** Tells the member why somebody cannot be asked, and what else can be done. */
export async function refuseFriendRequest({ data, u2, from, options, dialog }: Refused) {
  const reason = data.error_msg || '暂时无法添加对方为好友'
  if (data.forbidden) return offerOtherWay({ reason, u2, from, options, dialog })

  // A function, because openAddFriendLimited also takes it as its fallback.
  const tell = () => toast(reason)
  const { limit_state, figure } = data
  // Only undefined ends in the toast; a limit_state of 0 goes on.
  if (limit_state === undefined) return tell()
  return openAddFriendLimited({ react_id: options.react_id, limit_state, figure, fallback: tell })
}

interface Forbidden extends Omit<Refused, 'data'> {
  reason: string
}

/** Members write to them at once; others can become members. */
function offerOtherWay({ reason, u2, from, options, dialog }: Forbidden) {
  const mem_st = options.mycard?.mem_st
  const isMember = mem_st === 1
  // The opened pages get this filled-in source, while the ping keeps from as it came.
  const source = from || 'add_friend_repeatedly_expired'
  const goOn = () => {
    pingbackV2('network_common_add_friend_request_result', { request_result: 'forbidden_click', u2, from, mem_st })
    if (isMember) openNodePage('uh_chat', { u2, from: source }, { title: '极速联系' })
    else openNodePage('uh_memlist', { fr: source }, { title: '购买会员' })
  }
  dialog.show('提示', reason, [{ text: '知道了' }, { text: isMember ? '极速联系' : '开通会员', onPress: goOn }])
}
