import type { World } from './createWorld'
import { memberships } from './memberships'
import { worldPart } from './worldPart'

/** The kinds of membership that open people who are much sought after, and how many of them in a month. */
const monthly: Partial<Record<number, number>> = { 2: 1, 3: 3, 5: 3, 8: 0 }

/** Whom a member has opened, by member. */
export const openedTalents = worldPart(() => new Map<number, Set<number>>())

/** Whether a member may open such people, and how many more. The app gets the number as a text. */
export function highTalentEquity(world: World, member: number) {
  const { mem_id = 0, mem_st } = memberships(world).get(member) ?? {}
  const given = mem_st === 1 ? monthly[mem_id] : undefined
  const left = Math.max(0, (given ?? 0) - (openedTalents(world).get(member)?.size ?? 0))
  return { has_right: given !== undefined, left_num: String(left) }
}
