import { plainReq } from '@/core/config/routeFields'
import type { OpenPage } from './PageStack'

/** How requests are signed for somebody who is still registering on this page; nothing where there is a login. */
export function newcomerOf(page?: Pick<OpenPage, 'req'>) {
  const { uid, register_token } = plainReq(page?.req)
  return register_token ? { u: uid, access_token: register_token } : undefined
}
