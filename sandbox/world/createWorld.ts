import { type Company, companies } from './companies'
import { type Membership, makeMemberships } from './memberships'
import { type Person, people } from './people'
import { type Position, positions } from './positions'
import { makeFreshPosts, makePosts } from './posts/makePosts'
import type { Post } from './posts/Post'

/** Everything that the demo API knows. Requests change it; a new one begins as the sample again. */
export interface World {
  people: Map<number, Person>
  companies: Map<number, Company>
  /** By member. */
  memberships: Map<number, Membership>
  positions: Position[]
  /** In the order of the home feed. */
  posts: Post[]
  /** Not posted yet. */
  upcoming: Post[]
  refreshes: number
}

/** The sample world. Its times count back from `now`, so that it never looks old. */
export const createWorld = (now = Date.now()): World => ({
  people: byId(people),
  companies: byId(companies),
  memberships: makeMemberships(),
  positions: structuredClone(positions),
  posts: makePosts(now),
  upcoming: makeFreshPosts(now),
  refreshes: 0,
})

const byId = <Item extends { id: number }>(items: Item[]) =>
  new Map(structuredClone(items).map(item => [item.id, item]))

/** Somebody looks for news. Every other time there is a new post on top, until all have come. */
export function refresh(world: World) {
  const next = world.refreshes % 2 === 0 && world.upcoming.shift()
  if (next) world.posts.unshift({ ...next, at: Date.now() })
  world.refreshes += 1
}
