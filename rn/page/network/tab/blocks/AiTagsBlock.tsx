/*
 * Fetches the recommended tags once under a fixed SWR key and shows them in a module block, or
 * nothing when there are none.
 */
import useSWR from 'swr'
import { useArrival } from '@/page/network/module/ArriveTogether'
import { V7ModuleParts } from '@/page/network/module/V7ModuleParts'
import { RecommendedTags } from '@/page/network/tab/RecommendedTags'
import { getRecommendTagList } from '@/page/network/tag/tagApi'

const { ModuleBlock } = V7ModuleParts
const clipped = { overflow: 'hidden' } as const

/** Tags that lead to people. */
export function AiTagsBlock() {
  const { data, error } = useSWR('network_tab_tags', () => getRecommendTagList({}), { shouldRetryOnError: false })
  // Stands before the early return: an empty answer or an error also ends the waiting.
  useArrival(!data && !error)
  const tags = data?.recommend_tag_list ?? []
  if (tags.length === 0) return null
  return (
    <ModuleBlock style={clipped}>
      <RecommendedTags tags={tags} />
    </ModuleBlock>
  )
}
