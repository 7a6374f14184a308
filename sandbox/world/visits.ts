import type { World } from './createWorld'
import { friendRequests } from './friendRequests'
import { samplePeople } from './people'
import { worldPart } from './worldPart'

interface Visit {
  id: number
  /** Who came, or whose profile was looked at. */
  person: number
  /** Hours before now. */
  ago: number
}

const count = 60

/** The latest visits to a member, or by him. Some people come several times, also at the border of two pages. */
export function visitsOf(world: World, member: number, isByMember = false): Visit[] {
  const others = samplePeople.map(({ id }) => id).filter(id => id !== member)
  const hasAsked = (id: number) => friendRequests(world).has(`${id} ${member}`)
  // Whoever wants to be a friend has just looked.
  const inOrder = isByMember ? others.toReversed() : [...others.filter(hasAsked), ...others.filter(id => !hasAsked(id))]
  return Array.from({ length: count }, (_, place) => {
    const person = inOrder[Math.floor((place * inOrder.length) / count)] ?? 0
    return { id: 900_000 + person, person, ago: place * place * 0.4 }
  })
}

interface Unlocks {
  equity_left: number
  /** 1 to 4: visitors are locked one by one. Without it some places of the list are blurred. */
  experiment_group?: number
}

/** By member. */
export const visitorUnlocks = worldPart(
  () =>
    new Map<number, Unlocks>([
      [1001, { experiment_group: 1, equity_left: 1 }],
      [1002, { experiment_group: 3, equity_left: 5 }],
      [1018, { equity_left: 0 }],
    ]),
)

/** Who has unlocked whom, as `1001 1005`. */
export const unlockedVisitors = worldPart(() => new Set<string>())
