import { worldPart } from './worldPart'

/** Who has asked whom into the circle of their company. */
export const circleInvites = worldPart(() => new Set<string>())
