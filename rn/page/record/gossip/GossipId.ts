/**
 * Ids come as numbers or as text, so `===` can miss a match.
 */
export type GossipId = number | string
