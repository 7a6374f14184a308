import { worldPart } from './worldPart'

/** Circles in which a member wants no more ready-made posts, as "member/circle". */
export const closedOffers = worldPart(() => new Set<string>())
