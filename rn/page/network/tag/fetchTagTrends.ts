import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { listOf, text } from '@/core/record/values'
import { kt_get } from '@/core/request/kt_get'
import { serverPaths } from '@/page/network/data/serverPaths'
import { trendCardItem } from '@/page/network/trend/TrendCardItem'

const reply = record({
  list: listOf(trendCardItem),
  /** What the member's record lacks, in the place of the trends, and where to complete it. */
  guide_text: text,
  guide_url: text,
})

export interface TagTrends extends Shaped<typeof reply> {}

/** What moves among the people whom the member may want to know. */
export const fetchTagTrends = (query: { from: string }) => kt_get(serverPaths.tagTrends, query).then(readAs(reply))
