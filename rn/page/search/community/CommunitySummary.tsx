import { useRecord } from '@/core/list/useRecord'
import { AISummaryPreviewBlock } from '@/page/search/summary/AISummaryPreviewBlock'
import { fetchCommunityAISummary, shouldFetchCommunityAISummary } from '@/page/search/summary/communitySummary'

interface Props {
  query: string
  content_type?: string
}

const fetchSummary = async (search: Props) =>
  shouldFetchCommunityAISummary(0, search) ? fetchCommunityAISummary(search) : null

/** What members say about the company that a word names, if it names one. */
export function CommunitySummary({ query, content_type }: Props) {
  const { data } = useRecord({ fetcher: fetchSummary, filter: { query, content_type } })
  return data ? <AISummaryPreviewBlock {...data} /> : null
}
