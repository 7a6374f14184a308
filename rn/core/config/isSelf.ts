import { readRoute } from '@/core/config/routeFields'
import { currentPage } from '@/core/page/currentPage'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { isSameId } from '@/core/util/isSameId'

const route = record({ uid: text })

/**
 * Whether the id, or the record's, is the signed-in member's. On a page whose route names the member everything is:
 * outside of profiles compare with `isSameId`.
 */
export function isSelf(member: unknown = {}) {
  const { auth_info, req } = currentPage
  const ids = [member, (member as { id?: unknown } | null)?.id, readRoute(req, route).uid]
  return Boolean(auth_info.u) && ids.some(id => isSameId(id, auth_info.u))
}
