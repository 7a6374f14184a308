import { worldPart } from './worldPart'

/** Who was welcomed by whom, as `1001 1101`. */
export const welcomed = worldPart(() => new Set<string>())

/** What a member lets the network know, as `1001 1`. */
export const expansionAuths = worldPart(() => new Set<string>())

/** What a member wants from the network, by id. */
export const memberIntentions = worldPart(() => new Map<number, string[]>())
