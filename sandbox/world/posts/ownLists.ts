import { accounts } from '../accounts'
import type { World } from '../createWorld'
import { worldPart } from '../worldPart'

type PostSets = Map<number, Set<number>>

const setOf = (part: (world: World) => PostSets) => (world: World, member: number) => {
  const sets = part(world)
  const own = sets.get(member) ?? new Set<number>()
  sets.set(member, own)
  return own
}

const usual = Number(accounts.member.u)

/** The posts that a member has collected, the latest last. */
export const collectionOf = setOf(worldPart((): PostSets => new Map([[usual, new Set([52209, 52201])]])))

/** The posts that a member does not want to see. */
export const unwantedOf = setOf(worldPart((): PostSets => new Map()))

/** Whose posts a member has chosen not to see: a headhunter, a company that hires, and who behaves oddly. */
export const hiddenAuthorsOf = setOf(worldPart((): PostSets => new Map([[usual, new Set([1127, 1133, 1128])]])))
