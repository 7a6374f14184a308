import { newPeople } from './newPeople'
import { worldPart } from './worldPart'

interface FriendCircle {
  /** Whose news the member sees first. */
  chosen: Set<number>
  notCared: Set<number>
}

const friendsOfPaying = newPeople.filter(({ knows }) => knows.includes(1004)).map(({ id }) => id)

const circles = worldPart(
  () =>
    new Map<number, FriendCircle>([
      [1001, { chosen: new Set([1005, 1016, 1039]), notCared: new Set([1025]) }],
      [1004, { chosen: new Set(friendsOfPaying.slice(0, 12)), notCared: new Set() }],
    ]),
)

/** Which friends a member counts as close, by the member's id. */
export function friendCircle(world: Parameters<typeof circles>[0], member: number) {
  const all = circles(world)
  const circle = all.get(member) ?? { chosen: new Set<number>(), notCared: new Set<number>() }
  all.set(member, circle)
  return circle
}
