import { Hono } from 'hono'
import { matchedRoutes } from 'hono/route'
import { createWorld } from '../world/createWorld'
import type { ApiEnv } from './ApiEnv'
import { check } from './check'
import { feed } from './feed'
import { files } from './files'
import { imitateMood } from './imitateMood'
import { jobs } from './jobs'
import { pbs } from './pbs'
import { pictures } from './pictures'
import { publish } from './publish'
import { replyError } from './reply'
import { signIn } from './signIn'
import { user } from './user'
import { worldHeader } from './worldHeader'

/** The demo API over a world of its own. Requests to the open-API host begin with `/open`, to the web host with `/web`. */
export function createApi(world = createWorld()) {
  const api = new Hono<ApiEnv>()
  api.onError(replyError)
  api.notFound(c => {
    const { method, path } = c.req
    return c.json({ result: 'error', error_code: 404, error_msg: `演示接口还没有 ${method} ${path}` }, 404)
  })

  api.use(async (c, next) => {
    c.set('world', world)
    // Before any mood or signature: whoever misses a path should learn just that.
    const built = matchedRoutes(c).some(({ method }) => method !== 'ALL')
    return built ? next() : c.notFound()
  })
  api.route('/pictures', pictures)

  api.use(imitateMood)
  api.route('/files', files)
  api.route('/open/pbs', pbs)

  api.use(signIn)
  api.route('/open/check', check)
  api.route('/open/feed', feed)
  api.route('/open/host', publish)
  api.route('/web/n/platform/api/user', user)
  api.route('/web/sdk/jobs', jobs)
  return api
}

const apis = new Map<string, ReturnType<typeof createApi>>()

/**
 * What the development server asks. Each start of the phone names a world of its own, so that a reload brings the sample
 * back, and phones that are open side by side do not disturb each other.
 */
export const api = {
  fetch(request: Request) {
    const name = request.headers.get(worldHeader) ?? ''
    const known = apis.get(name) ?? createApi()
    // The last few asked stay.
    apis.delete(name)
    apis.set(name, known)
    for (const old of [...apis.keys()].slice(0, -8)) apis.delete(old)
    return known.fetch(request)
  },
}
