import { worldPart } from './worldPart'

/** The members who get the weekly report of their friends. */
export const weeklySubscribers = worldPart(() => new Set<number>())
