import { readAs, record } from '@/core/record/record'
import { listOf, number } from '@/core/record/values'
import type { JobFilterMap } from '@/page/recruit/recommend/recommendFilters'
import { serverPaths } from '@/page/recruit/serverPaths'
import { talentItem } from '@/page/recruit/talent/TalentItem'
import { workbenchGet } from '@/page/recruit/talent/workbenchGet'

const found = readAs(
  record({
    data: record({
      list: listOf(talentItem),
      total: number,
      remain: number,
      /** What stands where the moves end: 1 a higher membership, 2 a trial of the edition for companies. */
      dynamic_limit: number,
    }),
  }),
)

interface Query extends JobFilterMap {
  ejid?: string
  tsid?: number | string
  /** 1: only who has moved lately. */
  list_type: 0 | 1
  page: number
}

export const pageSize = 20

export const fetchRecommended = async (query: Query) =>
  found(await workbenchGet(serverPaths.subscriptionTalents, { ...query, size: pageSize })).data ?? {}

export type Recommended = Awaited<ReturnType<typeof fetchRecommended>>
