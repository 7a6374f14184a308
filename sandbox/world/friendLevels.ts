import { worldPart } from './worldPart'

const pair = (one: number, other: number) => [one, other].sort().join(' ')

/** How close friends are: from level 2 on they see one another's phone number. Who is not named is at 1. */
const levels = worldPart(() => new Map([[pair(1001, 1005), 2]]))

type World = Parameters<typeof levels>[0]

export const friendLevel = (world: World, one: number, other: number) => levels(world).get(pair(one, other)) ?? 1

export const setFriendLevel = (world: World, one: number, other: number, lv: number) =>
  void levels(world).set(pair(one, other), lv)

export interface LevelRequest {
  id: number
  lv: number
}

/** Who wants to be closer to whom, as `1016 1001`. */
export const levelRequests = worldPart(
  () =>
    new Map<string, LevelRequest>([
      ['1016 1001', { id: 7101, lv: 2 }],
      ['1001 1039', { id: 7102, lv: 2 }],
    ]),
)
