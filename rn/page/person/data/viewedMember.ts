import { readRoute } from '@/core/config/routeFields'
import type { PageContextValue } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'

const route = record({ dstu: text, uid: text, trackable_token: text })

type Page = Pick<PageContextValue, 'req' | 'auth_info'>

/** Whose profile a page shows, and who looks at it. Without a name in the route it is one's own. */
export function getUIDInfoFromContext({ req, auth_info }: Page) {
  const self_uid = String(auth_info.u ?? '')
  const { dstu, uid, trackable_token } = readRoute(req, route)
  return { dstu: dstu || uid || self_uid, trackable_token, self_uid }
}
