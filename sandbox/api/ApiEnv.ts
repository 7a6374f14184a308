import type { World } from '../world/createWorld'
import type { Person } from '../world/people'

/** What every handler finds in `c.var`. */
export interface ApiEnv {
  Variables: {
    world: World
    /** Who is signed in. */
    member: Person
    /** The request's parameters, from the query or the body. */
    params: Partial<Record<string, string>>
  }
  /** What comes with each request. */
  Bindings: { world: World }
}
