import { worldPart } from './worldPart'

/** Who lies under the cards of the wiping game, and how many each member has wiped today. */
export const hiddenPeople = [1032, 1022, 1010]
export const wipedCards = worldPart(() => new Map<number, number>())
