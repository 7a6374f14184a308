import { careers } from './careers'
import type { World } from './createWorld'
import type { Person } from './people'
import { worldPart } from './worldPart'

interface Exposure {
  /** The school of the member is certified. */
  isCertified?: boolean
  /** How often they were told so. */
  toldCount: number
}

const all = worldPart(() => new Map<number, Exposure>())

/** How far an intern has come who wants to be seen by big companies. */
export function exposureOf(world: World, { id }: Person) {
  const known = all(world).get(id) ?? { toldCount: 0 }
  all(world).set(id, known)
  return known
}

/** Only who still studies can be an intern. */
export const isStudent = (world: World, { id }: Person) =>
  Boolean(
    careers(world)
      .get(id)
      ?.education.some(({ end_date = '' }) => Date.parse(end_date) > world.start),
  )
