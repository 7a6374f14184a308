/*
 * Draws one graduate job of a result list, handing the row's position and the search's sid on to
 * the shared job card.
 */
import { makeParts } from '@/components/parts/makeParts'
import { part, view } from '@/components/parts/Part'
import { CampusJobCard } from '@/page/job/HuntStateGuideCard'
import type { JobCardRecord } from '@/page/job/JobCardRecord'

interface Props {
  job: JobCardRecord
  index: number
  sid: string
  from?: string
}

/**
 * The card is square by itself, and at index 0 its top corners are rounded by 8 to match the box
 * that clips it.
 */
const { Box, Card } = makeParts(tokens => ({
  Box: view({ overflow: 'hidden', marginHorizontal: 12, borderRadius: 8, backgroundColor: tokens['bg-card'] }),
  Card: part(CampusJobCard, { borderRadius: 0 }, { first: { borderTopLeftRadius: 8, borderTopRightRadius: 8 } }),
}))

/** A job for graduates that was found. */
export const CampusJobRow = ({ job, index, sid, from = 'big_search_job_tab' }: Props) => (
  <Box>
    <Card first={index === 0} value={job} cardIndex={index} from={from} dataType="new" sid={sid} />
  </Box>
)
