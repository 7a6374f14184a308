import type { World } from '../createWorld'
import { gossips } from '../gossip/gossips'
import { worldPart } from '../worldPart'
import type { FeedEntry } from './homePages'
import { posts } from './posts'

/** What members have read, the last first. Others than the first member have just begun. */
const all = worldPart((world: World) => new Map([[1001, sample(world)]]))

export function historyOf(world: World, member: number) {
  const own = all(world).get(member) ?? []
  all(world).set(member, own)
  return own
}

/** 25 entries: after each three posts comes an anonymous one, and one of these has the number of a post. */
function sample(world: World): FeedEntry[] {
  const read = posts(world).slice(0, 19)
  const anonymous = gossips(world).slice(0, 6)
  return read.flatMap(({ id }, index): FeedEntry[] => {
    const gossip = index % 3 === 2 ? anonymous[(index - 2) / 3] : undefined
    return gossip ? [{ post: id }, { gossip: gossip.id, as: 'gossip' }] : [{ post: id }]
  })
}
