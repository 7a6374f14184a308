import { groupBy, partition } from 'es-toolkit'
import { Hono } from 'hono'
import { matchedRoutes } from 'hono/route'
import type { ApiEnv } from './ApiEnv'
import { type Family, pathsOf } from './families'
import { findRepeated } from './findRepeated'
import { imitateMood } from './imitateMood'
import { pictures } from './pictures'
import { ApiError, replyError } from './reply'
import { signIn } from './signIn'

/** Leads each request to the family that answers it. */
export function routerOf(families: Family[]) {
  const router = new Hono<ApiEnv>()
  const mount = (family: Family) => router.route('/', family.router)
  // The host signs what it asks for; the folder `unsigned` answers anybody.
  const [unsigned, signed] = partition(families, ({ name }) => name.startsWith('unsigned/'))

  router.onError(replyError)
  router.notFound(c => {
    const { method, path } = c.req
    return c.json({ result: 'error', error_code: 404, error_msg: `演示接口还没有 ${method} ${path}` }, 404)
  })

  router.use(async (c, next) => {
    c.set('world', c.env.world)
    // Before any mood or signature: whoever misses a path should learn just that.
    const built = matchedRoutes(c).some(({ method }) => method !== 'ALL')
    return built ? next() : c.notFound()
  })
  router.get('/paths', c => {
    // A file may hold several families.
    const files = Object.entries(groupBy(families, ({ name }) => name))
    return c.json(files.map(([name, own]) => ({ name, paths: own.flatMap(pathsOf) })))
  })
  router.route('/pictures', pictures)

  // Otherwise one would silently take the other's place.
  for (const { path, owners } of findRepeated(families)) {
    const [method = '', address = ''] = path.split(' ')
    router.on(method, address, () => {
      throw new ApiError(500, `演示接口有 ${owners.length} 个 ${path}：${owners.join('、')}`, 500)
    })
  }

  router.use(imitateMood)
  unsigned.forEach(mount)
  router.use(signIn)
  signed.forEach(mount)
  return router
}
