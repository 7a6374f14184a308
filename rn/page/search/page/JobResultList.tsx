/*
 * Loads jobs for a word page by page and shows them as cards, below a list of services that comes
 * with the reply. A tap opens a job, or hands it to `onChoose` when the caller wants one picked.
 */
import { useMemo, useRef } from 'react'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { makeParts } from '@/components/parts/makeParts'
import { part, view } from '@/components/parts/Part'
import { usePagedList } from '@/core/list/usePagedList'
import { followJobs } from '@/page/job/card/followJobs'
import { JobListCard } from '@/page/job/card/JobListCard'
import { slidesOf } from '@/page/job/card/openJob'
import type { JobCardRecord } from '@/page/job/JobCardRecord'
import { JobSpeedupServiceList } from '@/page/member/JobSpeedupServiceList'
import { NothingFound } from '@/page/search/list/NothingFound'
import { fetchJobList } from '@/page/search/page/fetchJobList'

interface Props {
  word: string
  /** A tap chooses the job, in the place of opening it. */
  onChoose?: (job: JobCardRecord) => void
}

const { Ground, Services } = makeParts(tokens => ({
  Ground: view({ flex: 1, backgroundColor: tokens['bg-page'] }),
  Services: part(JobSpeedupServiceList, { marginHorizontal: 12, marginBottom: 14 }),
}))

/** The jobs that a word finds, on a page that looks for jobs alone. */
export function JobResultList({ word, onChoose }: Props) {
  const jobs = usePagedList({ fetcher: fetchJobList, filter: { query: word }, follow: followJobs })
  const { list, status, extra } = jobs
  // Holds the newest list for `getSlides`, which reads it when called. A card drawn when 20 jobs
  // were loaded thus still offers 40 after the next page, and `renderJob` need not change with the
  // list.
  const shown = useRef(list)
  shown.current = list

  const sid = extra?.sid
  // With `onChoose` the tap goes to the caller and the feedback entrance is hidden; without it the
  // card gets no callback. A caller should pass a stable function, as a new one at each render
  // undoes the memo.
  const renderJob = useMemo(
    () =>
      ({ item, index }: { item: JobCardRecord; index: number }) => (
        <JobListCard
          value={item}
          cardIndex={index}
          sid={sid}
          from="search_job_list"
          showFeedbackEntrance={!onChoose}
          jobClickCallback={onChoose && (() => onChoose(item))}
          getSlides={() => slidesOf(shown.current)}
        />
      ),
    [sid, onChoose],
  )
  // The services are the header of the list, so they do not appear when nothing was found.
  return (
    <Ground>
      {status === 'empty' ? (
        <NothingFound sid={sid} />
      ) : (
        <PagedFlatList
          pages={jobs}
          keyExtractor={keyOf}
          renderItem={renderJob}
          ListHeaderComponent={<Services data={extra?.accelerate_card} />}
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode="on-drag"
          style={room}
          footerText="没有更多职位了"
        />
      )}
    </Ground>
  )
}

const keyOf = ({ ejid, id }: JobCardRecord) => String(ejid ?? id)
/**
 * Kept outside the component so that the list gets the same style object at each render.
 */
const room = { paddingTop: 8 }
