import { worldPart } from './worldPart'

export interface Spread {
  /** Posts and anonymous posts are numbered by themselves. */
  isGossip: boolean
  id: number
  title: string
  at: number
}

export interface Creator {
  level: number
  /** Traffic packs that are left. */
  packs: number
  hasNewPacks?: boolean
  /** The last one first. */
  spreads: Spread[]
  /** The ids of rights that were opened. */
  opened: Set<number>
  score: number
  /** Wants to be one of the best. */
  application?: 'sent' | 'accepted'
}

export const newCreator = (): Creator => ({ level: 0, packs: 0, spreads: [], opened: new Set(), score: 0 })

const hour = 3_600_000
const titles = [
  '今天的需求评审持续了 3 小时',
  '周报到底写给谁看',
  '第一次带新人，我把自己讲明白了',
  '为什么我们不再开站会',
]

const pastSpreads = (start: number) =>
  Array.from(
    { length: 14 },
    (_, index): Spread => ({
      isGossip: index % 3 === 2,
      id: 9000 + index,
      title: titles[index % titles.length] as string,
      at: start - (50 + index * 61) * hour,
    }),
  )

/** The members who have become creators. */
export const creators = worldPart(
  ({ start }) =>
    new Map<number, Creator>([
      [
        1001,
        {
          level: 2,
          packs: 3,
          hasNewPacks: true,
          spreads: pastSpreads(start),
          opened: new Set([1, 2]),
          score: 386,
        },
      ],
      [1003, { level: 4, packs: 3, spreads: [], opened: new Set([1, 2, 12]), score: 1290, application: 'accepted' }],
      [1004, newCreator()],
      [1018, { ...newCreator(), level: 1 }],
    ]),
)
