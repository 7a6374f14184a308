import { worldPart } from '../worldPart'

/** Why somebody did not fit the last time, by recruiter. */
export const lastReasons = worldPart(() => new Map<number, string>())

/** Which of the lists of people who can be written to a recruiter has looked at: "1003 2". */
export const seenLists = worldPart(() => new Set<string>())
