import { worldPart } from './worldPart'

/** Who asked whom, as `1001 1005`, with the number of the request. */
export const friendRequests = worldPart(
  () =>
    new Map([
      ['1001 1012', 7001],
      ['1011 1001', 7002],
      ['1113 1001', 7201],
      ['1106 1001', 7202],
      ['1127 1001', 7203],
      ['1122 1001', 7204],
      ['1124 1001', 7205],
      ['1118 1001', 7206],
      ['1119 1001', 7207],
    ]),
)

const newest = new Set([7205, 7206, 7207])

/** How many wait for the member's answer who have asked since he was here last. */
export const countNewRequests = (world: Parameters<typeof friendRequests>[0], member: number) =>
  [...friendRequests(world)].filter(([key, id]) => key.endsWith(` ${member}`) && newest.has(id)).length

/** Members who take no more requests, and those who cost one of a special quota. */
export const closedTo = worldPart(() => new Set([1007]))
export const costQuota = worldPart(() => new Set([1008]))
