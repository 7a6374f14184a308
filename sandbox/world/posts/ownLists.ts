import type { World } from '../createWorld'
import { worldPart } from '../worldPart'

type PostSets = Map<number, Set<number>>

const setOf = (part: (world: World) => PostSets) => (world: World, member: number) => {
  const sets = part(world)
  const own = sets.get(member) ?? new Set<number>()
  sets.set(member, own)
  return own
}

/** The posts that a member has collected. */
export const collectionOf = setOf(worldPart((): PostSets => new Map()))

/** The posts that a member does not want to see. */
export const unwantedOf = setOf(worldPart((): PostSets => new Map()))

/** Whose posts a member has chosen not to see. */
export const hiddenAuthorsOf = setOf(worldPart((): PostSets => new Map()))
