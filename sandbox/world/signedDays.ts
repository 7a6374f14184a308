import { worldPart } from './worldPart'

/** On which day each member has signed in last. */
export const signedDays = worldPart(() => new Map<number, string>())
