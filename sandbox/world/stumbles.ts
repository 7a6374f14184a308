import { worldPart } from './worldPart'

/** Requests that the server refuses once, each by a name of its own. */
export const stumbles = worldPart(
  () => new Set(['page 1 of the earlier posts about AI', 'award 2', 'page 2 of a search']),
)
