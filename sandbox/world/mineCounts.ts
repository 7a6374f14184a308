import { accounts } from './accounts'
import { worldPart } from './worldPart'

/** What the me tab counts. `fresh` are the new ones: below 0 a dot in the place of a number. */
export interface MineCounts {
  exposure: number
  influence: number
  visitor: number
  fresh?: { influence?: number; feed?: number; visitor?: number }
  /** Of the entries, by the names that badges have. */
  entries?: Record<string, number>
}

const usual = { exposure: 860, influence: 12, visitor: 60 }

/** By member. */
export const mineCounts = worldPart(
  () =>
    new Map<number, MineCounts>([
      ...Object.values(accounts).map(({ u }): [number, MineCounts] => [Number(u), usual]),
      [
        1001,
        {
          exposure: 12_345,
          influence: 9999,
          visitor: 128,
          fresh: { influence: 3, visitor: 5 },
          entries: { service_message: 2, it_service: 1 },
        },
      ],
      [1002, { exposure: 0, influence: 0, visitor: 60 }],
      [1003, { exposure: 86_400, influence: 4210, visitor: 960, fresh: { feed: 1, visitor: 120 } }],
      [1004, { exposure: 125_000_000, influence: 100_000_000, visitor: 30_200, fresh: { visitor: -1 } }],
    ]),
)
