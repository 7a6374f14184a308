/*
 * Carries out choices about a friendship over the network, and fetches the member's friends in a
 * ranked order. A choice is looked up by its type, sent as a request and answered with a toast;
 * some successes are also broadcast to the pages. Both functions turn a failed request into an
 * empty reply, so the defaults given where the reply is read decide what follows.
 */
import { AppConfig } from '@/core/config/AppConfig'
import { readJson } from '@/core/host/Json'
import type { FriendLevelEntry } from '@/core/host/methods/ContactMethods'
import { appendParams } from '@/core/util/urls'
import { broadcast } from './broadcast'
import type { HostParts } from './HostParts'
import { networkOf } from './methods/requests'

interface Friend {
  id?: number
  ktid?: string
}

interface Action {
  path: string
  done: string
  /** What pages are told. */
  tell?: (friend: Friend, entry: FriendLevelEntry) => { action: string; data: object }
}

/** By the `type` of an entry in the menu of levels. */
const actions: Record<number, Action> = {
  8: {
    path: 'complete_task',
    done: '已通过',
    tell: (_, { id }) => ({ action: 'task_mid_is_done', data: { id, type: 8, done: 1 } }),
  },
  200004: { path: 'break', done: '已解除好友关系', tell: friend => ({ action: 'unfriend', data: friend }) },
  200022: { path: 'init_inclv', done: '已发送申请' },
  200023: { path: 'init_declv', done: '已降级' },
}

/** Does what the member has chosen about a friendship. */
export async function changeFriendLevel(host: HostParts, friend: Friend, entry: FriendLevelEntry) {
  const action = actions[entry.type]
  // A type that the table lacks ends here, with neither a request nor a toast.
  if (!action) return
  const query = { u2: friend.ktid ?? friend.id, id: entry.id, lv: entry.lv, type: entry.type }
  const address = appendParams(`${AppConfig.online_url}contact/v3/${action.path}`, query)
  const reply = await networkOf(host)(address, { add_common_params: true }).then(
    response => response.text(),
    () => '',
  )
  const { result, error_msg = '操作失败' } = readJson<{ result?: string; error_msg?: string }>(reply, {})
  host.overlays.set({ toast: { text: result === 'ok' ? action.done : error_msg } })
  // Stays falsy after a refusal or where the action has no `tell`. So 200022 shows its toast and
  // broadcasts nothing, while type 8 also sends `task_mid_is_done`.
  const news = result === 'ok' && action.tell?.(friend, entry)
  if (news) broadcast(host.emit, news.action, news.data)
}

/** The member's friends, or those of the given members who are, in the order of `rank`. */
export async function sortFriends(host: HostParts, uids: string[], rank = '') {
  const address = appendParams(`${AppConfig.node}n/platform/api/network/sorted_friends`, { rank })
  const reply = await networkOf(host)(address, { add_common_params: true }).then(
    response => response.text(),
    () => '',
  )
  const { ids = [] } = readJson<{ ids?: number[] }>(reply, {})
  // The reply holds numbers and `uids` strings, hence the conversion first. The reply's order is
  // kept: 3, 1, 2 with `uids` of 1 and 3 gives 3, 1. Empty `uids` let every id through.
  return ids.map(String).filter(id => uids.length === 0 || uids.includes(id))
}
