import { useEffect, useMemo, useReducer } from 'react'
import { BlockLoader } from '@/components/page/BlockLoader'
import { readJson } from '@/core/host/Json'
import { open_contact_detail } from '@/core/navigation/openers/open_contact_detail'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { ping as track } from '@/core/tracking/ping'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { JobDetailContext, jobDetailReducer } from '@/page/job/detail/JobDetailState'
import { JobDetailView } from '@/page/job/detail/JobDetailView'
import { getJobDetailMainData, type JobDetail } from '@/page/job/detail/jobDetailRequests'
import { type JobPing, ping as sharedPing } from '@/page/job/jobPing'
import { sendResume } from '@/page/job/sendResume'

interface Props {
  ejid: string
}

/** What the opener knew shows until the job has loaded. */
const knownJob = (packed: unknown) =>
  typeof packed === 'string' ? readJson<Pick<JobDetail, 'job'>>(packed, {}).job : undefined

/** One job's page, alone or among those that the member leafs through. */
export function JobDetailBody({ ejid }: Props) {
  const { auth_info, req, react_id } = usePageContext()
  const { fr, traceid, spread_uid, jsid, isFromOutside, is_active_invite, withData } = req.query ?? {}
  const [state, dispatch] = useReducer(jobDetailReducer, { status: 'loading', job: knownJob(withData) })

  const load = useEffectEvent(async () => {
    dispatch({ type: 'update-loading-status', payload: { value: 'loading' } })
    const data = await getJobDetailMainData({ ejid, fr, traceid })
    dispatch(
      data
        ? { type: 'set-job-detail-basic-info', payload: { value: { data, auth_info } } }
        : { type: 'update-loading-status', payload: { value: 'error' } },
    )
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: another job is loaded anew
  useEffect(() => void load(), [ejid])

  const ping: JobPing = useEffectEvent((event_name, fields) =>
    sharedPing(event_name, { ejid, fr, req, scene: 'job_detail', ...fields }),
  )
  const value = useMemo(() => ({ ...state, ping, dispatch }), [state])
  const { job, job_user_card: creator, status, bottomButtonType } = state
  if (!job) {
    const isGone = status === 'finished'
    return (
      <BlockLoader
        status={isGone ? 'empty' : status === 'error' ? 'error' : 'loading'}
        emptyText="职位已下线"
        onErrorClick={load}
      />
    )
  }

  const send = async () => {
    ping('job_detail_send_resume_send', { type: 2 })
    const query = {
      isFromOutside,
      spread_uid,
      ...(Number(jsid) ? { jsid } : undefined),
      ...(Number(is_active_invite) ? { resume_verifier: 0 } : undefined),
    }
    if (!(await sendResume({ job: { ...job, ejid, traceid }, fr, query }))) return
    track('jobs_candidate_send_resume', { fr, jid: job.id })
    dispatch({ type: 'set-bottom-button-type', payload: { value: 2 } })
  }
  return (
    <JobDetailContext value={value}>
      <JobDetailView
        job={job}
        creator={creator}
        isSent={bottomButtonType === 2}
        onSend={send}
        onProgress={() => openSchemaThrottle({ react_id }, screenRoute('ApplyJobManagement'))}
        onCreator={() => open_contact_detail({ uid: creator?.id, from: 'job_detail' })}
      />
    </JobDetailContext>
  )
}
