/*
 * Loads the hot topics and shows them together in one inspiration card. The record's status
 * decides what is drawn: an empty one takes the block off the page, and the others are left to
 * `RecordLoader`.
 */
import { RecordLoader } from '@/components/page/RecordLoader'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { useRecord } from '@/core/list/useRecord'
import { getHotTopicApi } from '@/page/content/creator/api/creatorCenterApi'
import { creatorIdeas } from '@/page/content/creator/center/centerRecords'
import { readAnswer } from '@/page/content/creator/readAnswer'
import { TopicInspirationCard } from '@/page/content/creator/widget/TopicInspirationCard'

const { Place } = makeParts(() => ({ Place: view({ marginTop: 8 }) }))

async function askIdeas() {
  const { data } = await getHotTopicApi().then(readAnswer(creatorIdeas))
  // A missing list and an empty one both end as undefined.
  return data?.length ? data : undefined
}

/** What a creator might write about. */
export function IdeasBlock() {
  const ideas = useRecord({ fetcher: askIdeas })
  // Returning before `Place` drops its top margin as well, so no gap stays behind.
  if (ideas.status === 'empty') return null
  return (
    <Place>
      <RecordLoader record={ideas}>{data => <TopicInspirationCard data={data} />}</RecordLoader>
    </Place>
  )
}
