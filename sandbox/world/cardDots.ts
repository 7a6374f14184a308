import { worldPart } from './worldPart'

/** Who has not yet followed the red dot at the way to the own card. */
export const cardDots = worldPart(() => new Set([1001]))
