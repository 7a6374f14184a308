import { worldPart } from '../worldPart'

/** Headhunters who have shown that companies let them hire. */
export const recruitPapers = worldPart(() => new Set<number>())
