import { worldPart } from './worldPart'

/** How far the guide to the network has brought a member, in percent. The others begin at 70. */
export const guideProgress = worldPart(() => new Map([[1003, 94]]))

/** How often it was shown. */
export const guideShows = worldPart(() => new Map<number, number>())
