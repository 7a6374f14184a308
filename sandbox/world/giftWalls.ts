import type { Sign } from '../api/pictures/signs'
import type { World } from './createWorld'
import { people } from './people'
import { worldPart } from './worldPart'

export const giftKinds: readonly { id: number; name: string; sign: Sign }[] = [
  { id: 1, name: '一朵玫瑰', sign: 'rose' },
  { id: 2, name: '一杯咖啡', sign: 'coffee' },
  { id: 3, name: '一块蛋糕', sign: 'cake' },
  { id: 4, name: '一团火', sign: 'fire' },
  { id: 5, name: '一枚火箭', sign: 'rocket' },
]

export interface GiftWall {
  isOpen: boolean
  gifts: number[]
}

const walls: Record<number, GiftWall> = {
  1001: { isOpen: true, gifts: [2, 1, 3, 5] },
  1002: { isOpen: false, gifts: [] },
  1005: { isOpen: true, gifts: [5, 2, 4, 1, 3] },
  1008: { isOpen: true, gifts: [] },
}

/** The gifts that people have got, the last first, by their id. Most keep them to themselves. */
export const giftWalls = worldPart(
  (world: World) =>
    new Map([...people(world).keys()].map(id => [id, walls[id] ?? { isOpen: id % 3 === 0, gifts: [1 + (id % 5)] }])),
)
