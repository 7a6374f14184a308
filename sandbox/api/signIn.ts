import { createMiddleware } from 'hono/factory'
import { people } from '../world/people'
import type { ApiEnv } from './ApiEnv'
import { loginExpired } from './reply'

/** Who is still registering has no session, but the token of the sign-up. */
const tokensOf = (u = '') => [`session-${u}`, `newcomer-${u}`]

/** Reads the parameters, and finds the member by what the host signs each request with. */
export const signIn = createMiddleware<ApiEnv>(async (c, next) => {
  const { u, access_token } = c.req.query()
  const member = people(c.var.world).get(Number(u))
  if (!member || !tokensOf(u).includes(access_token ?? '')) throw loginExpired()

  c.set('member', member)
  c.set('params', { ...c.req.query(), ...(await c.req.parseBody<Record<string, string>>()) })
  await next()
})
