import { memo, useEffect, useState } from 'react'
import { BlockLoader } from '@/components/page/BlockLoader'
import { isSelf } from '@/core/config/isSelf'
import { open_contact_detail } from '@/core/navigation/openers/open_contact_detail'
import { usePageContext } from '@/core/page/PageContext'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { JobDetailContext } from '@/page/job/detail/JobDetailState'
import { JobDetailView } from '@/page/job/detail/JobDetailView'
import type { JobBar } from '@/page/job/detail/JobTitleBar'
import { reportJob, shareJob, toggleCollection } from '@/page/job/detail/jobDetailActions'
import { AfterResume } from '@/page/job/detail/piece/AfterResume'
import { CompetitivenessBanner } from '@/page/job/detail/piece/CompetitivenessBanner'
import { JobButtons } from '@/page/job/detail/piece/JobButtons'
import { JobDetailTopTip } from '@/page/job/detail/piece/JobDetailTopTip'
import { JobExpiredView } from '@/page/job/detail/piece/JobExpiredView'
import { MemberGuideBanner } from '@/page/job/detail/piece/MemberGuideBanner'
import { RecommendedJobs, WhenInView } from '@/page/job/detail/piece/RecommendedJobs'
import { useJobDetailStore } from '@/page/job/detail/useJobDetailStore'
import { useResumeSending } from '@/page/job/detail/useResumeSending'

export interface JobDetailBodyProps {
  ejid: string
  /** It is one of several, through which the member leafs. */
  slideList?: boolean
  updateBar: (bar: JobBar) => void
  goSlideNext?: () => void
  /** The member does not want the job: it leaves those around it. */
  currentPageLeave?: (ejid: string) => void
}

/** One job's page, alone or among those that the member leafs through. */
export const JobDetailBody = memo(function JobDetailBody({ ejid, slideList = false, ...slides }: JobDetailBodyProps) {
  const context = usePageContext()
  const { fr } = context.req.query ?? {}
  const { value, load, loadSecondHalf } = useJobDetailStore(ejid)
  const { job, job_user_card: creator, data, status, bottomButtonType, isShowJDBanner, dispatch } = value
  const resume = useResumeSending({ ejid, detail: value, slideList, goSlideNext: slides.goSlideNext })
  const [isPast, setPast] = useState(false)

  const isLoaded = status === 'finished'
  const isMyJob = isSelf(job?.uid)
  const isCollected = Boolean(data?.is_collected)
  const collect = useEffectEvent(async () => {
    const is_collected = await toggleCollection(ejid, isCollected)
    dispatch({ type: 'set-refresh-data', payload: { value: { is_collected } } })
  })
  const isShown = isLoaded && job !== undefined
  const title = isPast && job?.position ? job.position : '职位详情'
  const id = job?.id
  const { updateBar } = slides
  useEffect(() => {
    const isOthers = isShown && !isMyJob
    updateBar({
      ejid,
      title,
      rightOptions: { collection: isOthers, share: isShown, report: isOthers, dislike: isOthers },
      isCollected,
      collect,
      share: () => shareJob(context, { ejid, fr }),
      report: () => reportJob(context, id),
      dislike: () => {},
    })
  }, [updateBar, context, ejid, fr, id, title, isShown, isMyJob, isCollected])

  if (isLoaded && !job) return <JobExpiredView />
  if (!job) return <BlockLoader status={status === 'error' ? 'error' : 'loading'} onErrorClick={load} />
  return (
    <JobDetailContext value={value}>
      <JobDetailView
        job={job}
        creator={creator}
        isLoaded={isLoaded}
        onCreator={() => open_contact_detail({ uid: creator?.id, from: 'job_detail' })}
        onScrollPast={setPast}
        tip={isLoaded ? <JobDetailTopTip context={context} ejid={ejid} isMyJob={isMyJob} /> : null}
        buttons={
          isLoaded ? (
            <JobButtons
              job={job}
              isMyJob={isMyJob}
              isSent={bottomButtonType === 2}
              isSending={resume.isSending}
              onSend={() => resume.sendResumeFromJobDetail()}
              onSwitched={load}
            />
          ) : null
        }
      >
        {isLoaded ? (
          <>
            <WhenInView run={loadSecondHalf} />
            {isMyJob ? null : isShowJDBanner ? <MemberGuideBanner /> : <CompetitivenessBanner />}
            <RecommendedJobs />
          </>
        ) : (
          <BlockLoader status={status === 'error' ? 'error' : 'loading'} onErrorClick={load} />
        )}
      </JobDetailView>
      <AfterResume {...resume} />
    </JobDetailContext>
  )
})
