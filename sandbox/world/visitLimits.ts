import { worldPart } from './worldPart'

/** Members who have looked at too many profiles, and for how many seconds from the start they may see no more. */
export const visitLimits = worldPart(
  () =>
    new Map([
      [1001, 3725],
      [1002, 3],
      [1018, 26 * 3600],
    ]),
)
