import { readRoute } from '@/core/config/routeFields'
import { toast } from '@/core/message/toast'
import { toast_error_handler_with_throw } from '@/core/message/toast_error_handler'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import type { PageContextValue } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { id } from '@/core/record/values'
import { kt_get } from '@/core/request/kt_get'
import { err_to_msg } from '@/core/request/RequestError'
import { gossipAuthorFollowed } from '@/page/content/gossip/actions/gossipEvents'
import { followOneApi } from '@/page/content/gossip/api/gossipRequests'
import { cue } from '@/page/network/cue'
import { sendGossipFollowedBroadcast } from '@/page/post/actions/gossipNews'
import type { GossipId } from '@/page/record/gossip/GossipId'

const route = record({ gid: id })

/** Follows the post of a page with `status` 1, no longer with 0. */
export async function fetchFollowed({ context, status }: { context: PageContextValue; status: number }) {
  const { gid } = readRoute(context.req, route)
  const reply = await kt_get('gossip/v3/follow', { gid, status }).catch(toast_error_handler_with_throw)
  if (gid !== undefined) sendGossipFollowedBroadcast({ id: gid, status })
  return reply
}

const done = (follow: number) => toast(follow === 1 ? '关注成功' : '已取消关注')

function refuse(text?: string): Promise<never> {
  if (text) toast(text)
  return Promise.reject()
}

/** Follows an anonymous author, or no longer. Every refusal is told here, and fails with nothing, as does the next. */
export async function followCommunity(react_id: string, is_follow: number, target_guid: string) {
  const reply = await followOneApi({ is_follow, target_guid }).catch(error => refuse(err_to_msg(error, '网络异常')))
  const { follow_status, tips } = reply
  if (follow_status === 0) {
    // The member needs a nickname first.
    const refused = refuse(tips)
    openSchemaThrottle(react_id, screenRoute('GossipUniqNameEdit', { fr: 7 }))
    return refused
  }
  if (follow_status === 2) return refuse(tips)
  done(is_follow)
  gossipAuthorFollowed.send({ follow: is_follow, guid: target_guid })
}

/** Follows a member by their real name, or no longer. Fails with nothing, once the refusal was told. */
export async function followRealName(react_id: string, follow: number, cued_uid: GossipId): Promise<void> {
  if ((await cue({ react_id }, cued_uid, follow)) === undefined) return refuse()
}
