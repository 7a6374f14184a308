/*
 * Keeps the saved talent searches of each recruiter, with their counts. A helper fills in blank
 * texts and spreads four numbers over the two statistics, and `subscriptionsOf` hands out the
 * stored list itself.
 */
import { worldPart } from '../worldPart'

export interface Subscription {
  id: number
  title: string
  positions: string
  query: string
  companys: string
  /** Matching talents, those looked at, and those with moves. */
  statistics_total: { all_cnt: number; view_cnt: number; has_dynamic_cnt: number }
  statistics_new_add: { has_dynamic_cnt: number }
}

type Counts = readonly [all: number, viewed: number, moved: number, fresh: number]

/**
 * The blanks come before `text`, so given texts replace them. Counts of [45, 12, 11, 3] become 45
 * in all, 12 viewed and 11 moved, with 3 in `statistics_new_add`.
 */
const subscription = (id: number, text: Partial<Subscription>, counts: Counts): Subscription => {
  const [all_cnt, view_cnt, has_dynamic_cnt, fresh] = counts
  return {
    id,
    title: '',
    positions: '',
    query: '',
    companys: '',
    ...text,
    statistics_total: { all_cnt, view_cnt, has_dynamic_cnt },
    statistics_new_add: { has_dynamic_cnt: fresh },
  }
}

const byRecruiter = worldPart(
  () =>
    new Map<number, Subscription[]>([
      [
        1003,
        [
          subscription(71001, { title: '资深前端' }, [45, 12, 11, 3]),
          subscription(71002, { positions: '后端工程师', companys: '百度,阿里,腾讯,青瓦软件' }, [12345, 1, 860, 0]),
          subscription(71003, { positions: '数据分析师', query: '增长', companys: '半亩地图' }, [38, 0, 0, 0]),
          subscription(71004, { query: '冷门技能' }, [0, 0, 0, 0]),
        ],
      ],
      [1012, [subscription(71101, { title: '测试负责人' }, [45, 20, 9, 2])]],
      [
        1036,
        Array.from({ length: 10 }, (_, at) =>
          subscription(71201 + at, { title: `芯片人才 ${at + 1}` }, [45, at, 9, at]),
        ),
      ],
    ]),
)

/** What somebody looks for, the newest first. Some cannot have more. */
export function subscriptionsOf(world: Parameters<typeof byRecruiter>[0], member: number) {
  const known = byRecruiter(world).get(member) ?? []
  // Stores the list even when it was just made empty, so that what a caller adds to it is still
  // there at the next call.
  byRecruiter(world).set(member, known)
  return known
}
