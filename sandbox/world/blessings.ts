import type { World } from './createWorld'
import { worldPart } from './worldPart'

const given = worldPart(() => new Map<string, number>())

/** So much may one member give to one wish in a day. */
export const mostBlessings = 100

const keyOf = (member: number, wish: number) => `${member} ${wish}`

/** What a member has given to a wish today. */
export const blessingsOf = (world: World, member: number, wish: number) => given(world).get(keyOf(member, wish)) ?? 0

/** Answers how much of it the wish got. */
export function bless(world: World, member: number, wish: number, value: number) {
  const before = blessingsOf(world, member, wish)
  const taken = Math.max(0, Math.min(value, mostBlessings - before))
  given(world).set(keyOf(member, wish), before + taken)
  return taken
}

const invited = worldPart(() => new Set<string>())

/** Answers whether the member has not been invited in that circle before. */
export function inviteToWish(world: World, member: number, circle: number) {
  const isNew = !invited(world).has(keyOf(member, circle))
  invited(world).add(keyOf(member, circle))
  return isNew
}
