import { accounts } from './accounts'
import type { World } from './createWorld'
import { worldPart } from './worldPart'

interface OfMember {
  /** How strong the résumé is. */
  level: number
  /** The latest job is looked at by the network's people. */
  underReview: boolean
  taken: Set<string>
}

const all = worldPart(
  () =>
    new Map<number, OfMember>([
      [Number(accounts.member.u), { level: 0, underReview: true, taken: new Set() }],
      [Number(accounts.paying.u), { level: 2, underReview: false, taken: new Set(['special_card']) }],
    ]),
)

/** What a member has of the cards that let more people see a profile. */
export function exposureCards(world: World, id: number) {
  const known = all(world).get(id) ?? { level: 0, underReview: false, taken: new Set<string>() }
  all(world).set(id, known)
  return known
}
