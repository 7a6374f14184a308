import type { World } from '../createWorld'
import { worldPart } from '../worldPart'

const all = worldPart(() => new Map<number, Set<number>>())

/** Whose posts a member follows. */
export function cued(world: World, member: number) {
  const known = all(world).get(member) ?? new Set<number>()
  all(world).set(member, known)
  return known
}
