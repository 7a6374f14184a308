import type { World } from '../createWorld'
import { worldPart } from '../worldPart'
import { identities } from './identities'

interface MemberGossip {
  collected: Set<number>
  unwanted: Set<number>
  /** Own posts that stand on the anonymous profile. */
  shown: Set<number>
  /** The one of them that stands on top. */
  pinned?: number
  /** Anonymous authors whom the member follows. */
  authors: Set<string>
}

const all = worldPart(() => new Map<number, MemberGossip>())

const shownAtFirst: Record<number, number[]> = { 1001: [51307, 71002] }

/** What a member keeps of anonymous posts. */
export function memberGossip(world: World, member: number) {
  const known = all(world)
  const own = known.get(member) ?? {
    collected: new Set(),
    unwanted: new Set(),
    shown: new Set(shownAtFirst[member]),
    authors: new Set(),
  }
  known.set(member, own)
  return own
}

/** Who has just signed up has not chosen one yet. */
export const hasNickname = (world: World, member: number) => Boolean(identities(world).get(member)?.nickname)
