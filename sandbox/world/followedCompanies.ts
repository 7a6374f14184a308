import { worldPart } from './worldPart'

/** Which companies a member follows, by member id. */
export const followedCompanies = worldPart(() => new Map<number, Set<number>>())
