import type { Sign } from '../api/pictures/signs'
import type { World } from './createWorld'
import { people } from './people'
import { worldPart } from './worldPart'

interface GiftKind {
  id: number
  name: string
  sign: Sign
  /** In coins. */
  kel_dian: number
  /** Nobody can buy it any more; some do not learn why. */
  refusal?: { reason?: string }
}

export const giftKinds: readonly GiftKind[] = [
  { id: 1, name: '一朵玫瑰', sign: 'rose', kel_dian: 1 },
  { id: 2, name: '一杯咖啡', sign: 'coffee', kel_dian: 10 },
  { id: 3, name: '一块蛋糕', sign: 'cake', kel_dian: 30 },
  { id: 4, name: '一团火', sign: 'fire', kel_dian: 66 },
  { id: 5, name: '一枚火箭', sign: 'rocket', kel_dian: 199 },
  { id: 6, name: '一只铃铛', sign: 'bell', kel_dian: 5, refusal: { reason: '这个礼物已售罄' } },
  { id: 7, name: '一个公文包', sign: 'briefcase', kel_dian: 5, refusal: {} },
]

export interface GiftWall {
  isOpen: boolean
  /** What the sample begins with; what came since stands in the records. */
  gifts: number[]
}

const makeWalls = (): Record<number, GiftWall> => ({
  1001: { isOpen: true, gifts: [2, 1, 3, 5] },
  1002: { isOpen: false, gifts: [] },
  1004: { isOpen: true, gifts: Array.from({ length: 23 }, (_, i) => 1 + ((i * 2) % 5)) },
  1005: { isOpen: true, gifts: [5, 2, 4, 1, 3] },
  1008: { isOpen: true, gifts: [] },
})

/** The gifts that people have got, the last first, by their id. Most keep them to themselves. */
export const giftWalls = worldPart((world: World) => {
  const walls = makeWalls()
  return new Map(
    [...people(world).keys()].map(id => [id, walls[id] ?? { isOpen: id % 3 === 0, gifts: [1 + (id % 5)] }]),
  )
})
