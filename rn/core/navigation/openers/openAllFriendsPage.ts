/*
 * Asks the host whether it knows the friends route and opens that with the caller's parameters, or
 * else falls back to the native filter, which gets none of them.
 */
import { isSupportSchema } from '@/core/host/isSupportSchema'
import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import { openSchema } from '@/core/navigation/openSchema'
import { currentPage } from '@/core/page/currentPage'
import { appendParams } from '@/core/util/urls'

/** Opens the host's list of friends. */
export async function openAllFriendsPage(params: object = {}) {
  // Read before the wait, so the opener stays the page that was current at the call.
  const { react_id } = currentPage
  const route = 'vornkelto://friends'
  // The caller's parameters come last, so a `dtype` among them replaces "all".
  if (await isSupportSchema(route)) openSchema(react_id, appendParams(route, { dtype: 'all', ...params }))
  else KeltoNative.native_friends_filter?.(toJson({ title: '我的好友', key: 'all' }))
}
