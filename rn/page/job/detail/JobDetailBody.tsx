/*
 * Puts one job's page together from its store and decides which parts may show yet. The store's
 * detail feeds the resume sending, the title bar and, through a context, the parts further down.
 * Without a job there is only a loader, or a notice that the job has expired. A job that is known
 * before loading has finished is shown at once, with the loader below it; the creator, the tip and
 * the buttons follow when it is done. The member's own job gets other buttons and no
 * recommendations.
 */
import { memo, useState } from 'react'
import { BlockLoader } from '@/components/page/BlockLoader'
import { useBroadcast } from '@/core/events/useBroadcast'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { isSameId } from '@/core/util/isSameId'
import { openJobCreator } from '@/page/job/contact/openJobChat'
import { JobDetailContext } from '@/page/job/detail/JobDetailState'
import { JobDetailView } from '@/page/job/detail/JobDetailView'
import type { JobBar } from '@/page/job/detail/JobTitleBar'
import { AfterResume } from '@/page/job/detail/piece/AfterResume'
import { CompetitivenessBanner } from '@/page/job/detail/piece/CompetitivenessBanner'
import { DislikePanel } from '@/page/job/detail/piece/DislikePanel'
import { JobButtons, OwnJobButton } from '@/page/job/detail/piece/JobButtons'
import { JobDetailTopTip } from '@/page/job/detail/piece/JobDetailTopTip'
import { JobExpiredView } from '@/page/job/detail/piece/JobExpiredView'
import { MemberGuideBanner } from '@/page/job/detail/piece/MemberGuideBanner'
import { RecommendedJobs, WhenInView } from '@/page/job/detail/piece/RecommendedJobs'
import { useJobBar } from '@/page/job/detail/useJobBar'
import { useJobDetailStore } from '@/page/job/detail/useJobDetailStore'
import { useResumeSending } from '@/page/job/detail/useResumeSending'
import { jobsRefused } from '@/page/job/jobBroadcasts'

const route = record({ fr: text })

interface Props {
  ejid: string
  /** It is one of several, through which the member leafs. */
  slideList?: boolean
  updateBar: (bar: JobBar) => void
  goSlideNext?: (ejid: string) => void
  /** The member does not want the job: it leaves those around it. */
  currentPageLeave?: (ejid: string) => void
}

/** One job's page, alone or among those that the member leafs through. */
export const JobDetailBody = memo(function JobDetailBody({ ejid, slideList = false, updateBar, ...slides }: Props) {
  const context = usePageContext()
  const { fr } = useRoute(route)
  const { value: detail, load, loadSecondHalf } = useJobDetailStore(ejid)
  const { job, job_user_card: creator, status, bottomButtonType, isShowJDBanner } = detail
  const resume = useResumeSending({ ejid, detail, slideList, goSlideNext: slides.goSlideNext })
  const [isPast, setPast] = useState(false)
  const [isDisliking, setDisliking] = useState(false)
  // Decides between the owner's view and that of somebody who may apply: buttons, tip, title bar
  // and what stands below all depend on it.
  const isMyJob = isSameId(job?.uid, context.auth_info.u)
  // Hooks like this one have to stay above the early return for a missing job, so that they run in
  // the same order on each render.
  useJobBar({ ejid, detail, isMyJob, isPast, updateBar, dislike: () => setDisliking(true) })
  // The broadcast carries several ids, and this page leaves only if its own is among them. A page
  // that stands alone may have no `currentPageLeave`, and then nothing happens.
  useBroadcast(jobsRefused, ejids => void (ejids.includes(ejid) && slides.currentPageLeave?.(ejid)))

  // Any status but 'error' shows as loading here, also one that is not set yet.
  const loader = <BlockLoader status={status === 'error' ? 'error' : 'loading'} onErrorClick={load} />
  const isLoaded = status === 'finished'
  // Finished without a job means that the server has none to show; before that, its absence says
  // nothing.
  if (!job) return isLoaded ? <JobExpiredView /> : loader
  // Until loading is finished this is `false`, and spreading `false` into the view adds no props.
  // So the creator, tip and buttons appear together.
  const whole = isLoaded && {
    creator,
    // The view shows the creator only if it gets this function, even where `creator` itself is
    // empty.
    onCreator: () => openJobCreator(ejid, creator?.id),
    tip: (
      <JobDetailTopTip
        context={context}
        ejid={ejid}
        isMyJob={isMyJob}
        isFilterOpened={Boolean(detail.data?.is_resume_filter_open)}
      />
    ),
    buttons: isMyJob ? (
      <OwnJobButton job={job} onSwitched={load} />
    ) : (
      <JobButtons
        job={job}
        isSent={bottomButtonType === 2}
        isSending={resume.isSending}
        onSend={() => resume.sendResumeFromJobDetail()}
      />
    ),
  }
  // The second half loads only when `WhenInView` runs it, so it costs nothing for a job whose end
  // is not reached.
  const others = isMyJob ? null : (
    <>
      <WhenInView run={loadSecondHalf} />
      {isShowJDBanner ? <MemberGuideBanner /> : <CompetitivenessBanner />}
      <RecommendedJobs />
    </>
  )
  const below = isLoaded ? others : loader
  // The panel and what follows a sent resume stand beside the view but inside the context, so they
  // can read the same detail.
  return (
    <JobDetailContext value={detail}>
      <JobDetailView job={job} onScrollPast={setPast} {...whole}>
        {below}
      </JobDetailView>
      <AfterResume {...resume} />
      {isDisliking ? <DislikePanel job={job} fr={fr} onClose={() => setDisliking(false)} /> : null}
    </JobDetailContext>
  )
})
