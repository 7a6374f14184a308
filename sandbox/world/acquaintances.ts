import { worldPart } from './worldPart'

/** Whom members have collected, and to whom they have written before they were friends, as `1001 1018`. */
export const collectedPeople = worldPart(() => new Set(['1001 1004', '1001 1120', '1001 1108']))
export const writtenTo = worldPart(() => new Set(['1001 1018']))

/** How often a member was told where the collection is. */
export const collectHints = worldPart(() => new Map<number, number>())
