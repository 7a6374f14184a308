import { newPeople } from './newPeople'
import { type people, samplePeople } from './people'
import { worldPart } from './worldPart'

type World = Parameters<typeof people>[0]

/** Whom a member does not want to see again, as `1001 1101`. */
export const dismissed = worldPart(() => new Set<string>())

/** Some thirty people a member does not know. */
export const strangersTo = (member: number, known: ReadonlySet<number>) =>
  [...newPeople, ...samplePeople].filter(({ id }) => id !== member && !known.has(id)).slice(0, 39)

/** The tab that has news for a member, until it is opened. */
export const tabHints = worldPart(() => new Map([[1001, 'schoolmates']]))

const batches = worldPart(() => new Map<string, number[]>())

/**
 * A list that stays as it was when its first page was asked for: who is met or dismissed meanwhile moves nobody from one
 * page to the next.
 */
export function batchOf(world: World, key: string, isFirstPage: boolean, make: () => number[]) {
  const kept = isFirstPage ? undefined : batches(world).get(key)
  const batch = kept ?? make()
  batches(world).set(key, batch)
  return batch
}

/** Pages that have yet to fail, once each. */
export const troubledPages = worldPart(() => new Set(['recommend 2']))

/** Members for whom the network knows nobody in the same line of work. */
export const withoutPeers = new Set([1001])

/** Tips that a member has seen, as `1001 exposure`. */
export const seenTips = worldPart(() => new Set<string>())
