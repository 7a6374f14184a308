import { worldPart } from './worldPart'

/** How many calls by a number of the network's a member has left. */
export const phoneCoupons = worldPart(
  () =>
    new Map([
      [1001, 1],
      [1003, 20],
    ]),
)

/** Members who take no more calls today, and those who take them for nothing. */
export const unreachable = worldPart(() => new Set([1007, 1008]))
export const freeToCall = worldPart(() => new Set([1016]))
