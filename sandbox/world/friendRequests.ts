import { worldPart } from './worldPart'

/** Who asked whom, as `1001 1005`, with the number of the request. */
export const friendRequests = worldPart(
  () =>
    new Map([
      ['1001 1012', 7001],
      ['1011 1001', 7002],
    ]),
)

/** Members who take no more requests, and those who cost one of a special quota. */
export const closedTo = worldPart(() => new Set([1007]))
export const costQuota = worldPart(() => new Set([1008]))
