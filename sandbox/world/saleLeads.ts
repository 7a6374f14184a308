import { worldPart } from './worldPart'

/** Who has claimed whom, by the lead. */
export const leadClaims = worldPart(
  () =>
    new Map<number, Set<number>>([
      [1101, new Set([1033])],
      [1102, new Set([1018])],
      [1103, new Set([1018, 1004])],
    ]),
)
