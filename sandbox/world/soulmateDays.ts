import type { World } from './createWorld'
import { friends } from './friends'
import { samplePeople } from './people'
import { seeded, shuffled } from './seeded'
import { worldPart } from './worldPart'

/** The people whom a member meets today, and how many of them are behind. */
interface Day {
  uids: number[]
  seen: number
}

const days = worldPart(() => new Map<number, Day>())

/** Five strangers. The third likes the member back. */
export function soulmateDay(world: World, member: number) {
  const known = friends(world).get(member)
  const strangers = samplePeople.filter(({ id }) => id !== member && !known?.has(id)).map(({ id }) => id)
  const day = days(world).get(member) ?? { uids: shuffled(seeded(member), strangers).slice(0, 5), seen: 0 }
  days(world).set(member, day)
  return day
}

export const likesBack = ({ uids }: Day, person: number) => uids[2] === person
