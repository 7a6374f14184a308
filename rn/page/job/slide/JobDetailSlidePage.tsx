/*
 * Shows the jobs of a handed list as native detail views in one pager. Each body reports its own
 * bar under its ejid, and the page draws the bar of the job in view. Bodies also drive the pager:
 * goSlideNext moves it on, and currentPageLeave takes a job out of it.
 */
import { useCallback, useState } from 'react'
import { LayoutAnimation } from 'react-native'
import { Page } from '@/components/page/Page'
import { Settling } from '@/components/touch/Settling'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { number, text } from '@/core/record/values'
import { JobDetailBody } from '@/page/job/detail/JobDetailBody'
import { type JobBar, JobTitleBar } from '@/page/job/detail/JobTitleBar'
import { useLeaveJob } from '@/page/job/detail/useLeaveJob'
import { jobSlid } from '@/page/job/jobBroadcasts'
import { ping } from '@/page/job/jobPing'
import { askForJobs } from '@/page/job/slide/askForJobs'
import { type HandedSlides, openPaging } from '@/page/job/slide/jobPaging'
import { SlideList } from '@/page/job/slide/SlideList'
import { useJobPager } from '@/page/job/slide/useJobPager'

const route = record({ fr: text, nextStartId: number })

interface Props {
  ejid: string
  slides: HandedSlides
}

/** Jobs of a list, side by side under one title bar. */
export function JobDetailSlidePage({ ejid, slides }: Props) {
  const { req } = usePageContext()
  const { fr, nextStartId } = useRoute(route)
  const { leave, popup } = useLeaveJob()
  // Neighbours are mounted as well and report their bars early, so a single shared value would let
  // them overwrite the bar in view.
  const [bars, setBars] = useState<Record<string, JobBar>>({})
  // Works from the previous state and so needs no dependencies; its fixed identity keeps renderJob
  // stable.
  const updateBar = useCallback((bar: JobBar) => setBars(bars => ({ ...bars, [bar.ejid]: bar })), [])

  const pager = useJobPager({
    start: openPaging(ejid, { ...slides, nextStartId: nextStartId || undefined }),
    ejid,
    ask: paging => askForJobs(req, paging, slides.filters),
    onSlide(slide) {
      // The log and the broadcast to other pages tell of the same slide, with the route's fr
      // added.
      const told = { ...slide, fr }
      ping('job_detail_slide_page.all.transverse_slide.click', told)
      jobSlid.send(told)
    },
  })
  const { entries, current, goSlideNext, remove } = pager
  const currentPageLeave = useCallback(
    (gone: string) => {
      // Applies to the next layout change only, so it has to be set before remove causes that
      // change.
      LayoutAnimation.configureNext({ duration: 400, update: { type: 'easeInEaseOut', property: 'scaleXY' } })
      remove(gone)
    },
    [remove],
  )
  // A new identity would make the near panes draw their jobs again.
  const renderJob = useCallback(
    (shown: string) => (
      <JobDetailBody
        ejid={shown}
        slideList
        updateBar={updateBar}
        goSlideNext={goSlideNext}
        currentPageLeave={currentPageLeave}
      />
    ),
    [updateBar, goSlideNext, currentPageLeave],
  )
  // On the pane behind the last job there is no entry, and the title bar gets no bar.
  return (
    <Page CustomTitleBar={<JobTitleBar bar={bars[entries[current]?.ejid ?? '']} leave={leave} />}>
      <Settling after={entries[current]?.ejid}>
        <SlideList pager={pager} renderJob={renderJob} leave={leave} />
      </Settling>
      {popup}
    </Page>
  )
}
