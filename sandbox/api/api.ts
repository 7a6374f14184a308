import { createWorld } from '../world/createWorld'
import { families } from './families'
import { routerOf } from './routerOf'
import { worldHeader } from './worldHeader'

const router = routerOf(families)

/** The demo API over a world of its own. Requests to the open-API host begin with `/open`, to the web host with `/web`. */
export const createApi = (world = createWorld()) => ({
  request: (path: string, init?: RequestInit) => router.request(path, init, { world }),
  fetch: (request: Request) => router.fetch(request, { world }),
})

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
