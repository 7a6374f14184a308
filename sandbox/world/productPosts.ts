import { worldPart } from './worldPart'

/** The posts with which sales members advertise what they sell, by their ids. */
export const productPosts = worldPart(() => new Set<number>())
