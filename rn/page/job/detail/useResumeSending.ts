import { use, useRef, useState } from 'react'
import { GroundContext } from '@/components/touch/Ground'
import { broadcastOf } from '@/core/events/broadcastOf'
import { useSending } from '@/core/form/useSending'
import { toast } from '@/core/message/toast'
import { openNodePage } from '@/core/navigation/openers/openNodePage'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { flag, text } from '@/core/record/values'
import { ping as track } from '@/core/tracking/ping'
import type { JobDetailValue } from '@/page/job/detail/JobDetailState'
import { deliveredText, sendResume } from '@/page/job/sendResume'
import { useSlideAdvance } from '@/page/job/slide/slideAdvance'

const route = record({
  ejid: text,
  traceid: text,
  fr: text,
  from: text,
  isFromOutside: text,
  spread_uid: text,
  jsid: text,
  direct_delivery: text,
  nfrs: text,
  inviteType: text,
  is_active_invite: text,
})

/** For lists of deliveries on web pages. */
const deliveriesChanged = broadcastOf<undefined>({ action: 'jobs_delivery_record_update' })

/** A toast was read by then, and a job that was leafed to has come to rest. */
const pause = 500

interface Options {
  ejid: string
  detail: JobDetailValue
  slideList: boolean
  goSlideNext?: (ejid: string) => void
}

/** The resume for a job, sent from its page, and what follows it: the next job, or others like this one. */
export function useResumeSending({ ejid, detail, slideList, goSlideNext }: Options) {
  const { auth_info } = usePageContext()
  const opened = useRoute(route)
  const { fr, from = fr, isFromOutside, spread_uid, jsid, direct_delivery, is_active_invite } = opened
  const { job = {}, data, ping, dispatch } = detail
  const goNextSlideJob = useSlideAdvance({ ejid, slideList, goSlideNext })
  const [followUp, setFollowUp] = useState<'success' | 'similar'>()
  const isInView = useRef(false)
  const ground = use(GroundContext)

  const openResumeWebPage = (further: object = {}) => {
    const { nfrs, inviteType, is_active_invite }: Record<string, unknown> = { ...opened, ...data }
    const resume = { ejid, fr, nfrs, uid2: auth_info.u, inviteType, is_active_invite }
    openNodePage('resume', { ...further, ...resume }, { flag: false })
  }

  const { isSending, send: sendResumeFromJobDetail } = useSending(async (skipsCheck = false) => {
    ping('job_detail_send_resume_send', { type: 2 })
    const isSent = await sendResume({
      job: { ...job, ejid, traceid: (ejid === opened.ejid && opened.traceid) || job.traceid },
      fr: from,
      reportedFr: fr,
      query: {
        isFromOutside,
        spread_uid,
        ...(flag(jsid) && { jsid }),
        ...(flag(is_active_invite) && { resume_verifier: 0 }),
      },
      resume_check: skipsCheck ? 0 : undefined,
      success: slideList ? '' : undefined,
      openResume: openResumeWebPage,
      onSent() {
        if (flag(isFromOutside)) deliveriesChanged.send(undefined)
        track('jobs_candidate_send_resume', { direct_delivery })
      },
    })
    if (!isSent) return
    dispatch({ type: 'set-bottom-button-type', payload: { value: 2 } })
    if (!slideList) setTimeout(() => setFollowUp('similar'), pause)
    else if (isInView.current) setFollowUp('success')
    // The member has moved on, and hears of it there.
    else toast(deliveredText)
  })

  const onSendSuccessSheetHide = () => {
    setFollowUp(undefined)
    goNextSlideJob()
    // Its button comes to lie where that of the sheet was: another tap for the next job would send a resume for this one.
    setTimeout(() => ground?.disturb(), pause)
  }
  const closeSimilarJobs = () => setFollowUp(undefined)
  return { isSending, sendResumeFromJobDetail, followUp, isInView, onSendSuccessSheetHide, closeSimilarJobs }
}
