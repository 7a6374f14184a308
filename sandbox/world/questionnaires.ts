import { worldPart } from './worldPart'

/** Who has said how content he was with which search, as `1001 产品`. */
export const answeredSearches = worldPart(() => new Set<string>())
