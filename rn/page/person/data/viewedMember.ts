import { getReqFieldCompatibility } from '@/core/config/routeFields'
import type { PageContextValue } from '@/core/page/PageContext'

type Page = Pick<PageContextValue, 'req' | 'auth_info'>

/** Whose profile a page shows, and who looks at it. Without a name in the route it is one's own. */
export function getUIDInfoFromContext({ req, auth_info }: Page) {
  const self_uid = String(auth_info.u ?? '')
  const dstu = getReqFieldCompatibility(req, 'dstu') || getReqFieldCompatibility(req, 'uid') || self_uid
  return { dstu: String(dstu), trackable_token: getReqFieldCompatibility(req, 'trackable_token'), self_uid }
}
