import { worldPart } from './worldPart'

/** The circles that whoever looks after them has closed, by number; that of the interns is 10000. */
export const closedCircles = worldPart(() => new Set<number>())
