/*
 * Keeps, for a world, the set of authors that each member follows; only member 1001 starts with
 * some.
 */
import type { World } from '../createWorld'
import { worldPart } from '../worldPart'

const all = worldPart(() => new Map([[1001, new Set([1012, 1023, 1029, 1032, 1039])]]))

/** Whose posts a member follows. */
export function cued(world: World, member: number) {
  const known = all(world).get(member) ?? new Set<number>()
  // Stores a new empty set too, so that what a caller adds to it is kept.
  all(world).set(member, known)
  return known
}
