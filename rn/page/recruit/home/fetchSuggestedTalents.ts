import { readAs, record } from '@/core/record/record'
import { listOf } from '@/core/record/values'
import { serverPaths } from '@/page/recruit/serverPaths'
import { type TalentItem, talentItem } from '@/page/recruit/talent/TalentItem'
import { workbenchGet } from '@/page/recruit/talent/workbenchGet'

const found = readAs(record({ data: record({ list: listOf(talentItem) }) }))

/** Who may interest a recruiter without a position. Without an answer there is nobody. */
export const fetchSuggestedTalents = (): Promise<readonly TalentItem[]> =>
  workbenchGet(serverPaths.suggestedTalents, { page: 0, size: 5 }).then(
    reply => found(reply).data?.list ?? [],
    () => [],
  )
