/*
 * Keeps the state of one job and the requests that fill it. The main data loads on mount, while
 * the second half waits for the caller to run loadSecondHalf. Later changes come from broadcasts:
 * a delivered resume turns the bottom button, and a bought membership or a visit to the resume
 * filter fetches part of the data anew. All of it passes through one reducer, whose state is
 * handed on together with ping and dispatch.
 */
import { isEmptyObject } from 'es-toolkit'
import { useEffect, useMemo, useReducer, useRef } from 'react'
import { MemId } from '@/components/member/MemId'
import { readRoute } from '@/core/config/routeFields'
import { membershipBought } from '@/core/events/membershipBought'
import { usePageSwitch } from '@/core/events/pageSwitch'
import { useBroadcast } from '@/core/events/useBroadcast'
import { readJson } from '@/core/host/Json'
import { usePageContext } from '@/core/page/PageContext'
import type { RouteRecord } from '@/core/page/RouteRecord'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { followJobs } from '@/page/job/card/followJobs'
import { type JobDetailState, type JobDetailValue, jobDetailReducer } from '@/page/job/detail/JobDetailState'
import {
  getJobDetailMainData,
  getJobDetailSecondaryData,
  type JobDetail,
  refreshJobDetailSubApiData,
} from '@/page/job/detail/jobDetailRequests'
import { resumeDelivered } from '@/page/job/jobBroadcasts'
import { type JobPing, ping as sharedPing } from '@/page/job/jobPing'

const route = record({
  ejid: text,
  fr: text,
  traceid: text,
  withData: text,
  useJdNewStyle: text,
  dcChatEntryExp: text,
  data_improvement_strategy: text,
  noResumeGuideExp: text,
})

/** What the opener knew shows until the job has loaded. */
function begin(req: RouteRecord, isInitialSlideJob: boolean): JobDetailState {
  const { withData = '', ...opened } = readRoute(req, route)
  const { useJdNewStyle, dcChatEntryExp, data_improvement_strategy, noResumeGuideExp } = opened
  // Only the job that the page was opened with can use the opener's data; one that was leafed to
  // starts without a job.
  const known = isInitialSlideJob ? readJson<Pick<JobDetail, 'job'>>(withData, {}).job : undefined
  const tried = { useJdNewStyle, dcChatEntryExp, data_improvement_strategy, noResumeGuideExp }
  return { ...tried, status: 'loading', job: known }
}

/** One job's state: it loads with its page, and its second half once the job is in view. */
export function useJobDetailStore(ejid: string) {
  const { auth_info, req } = usePageContext()
  const { fr, traceid, ejid: firstEjid } = useRoute(route)
  const isInitialSlideJob = ejid === firstEjid
  // The traceid belongs to the opened job, so requests for others go without it. Spreading false
  // adds no field.
  const asked = { ejid, fr, ...(isInitialSlideJob && { traceid }) }
  // The first state is made at mount alone: a later change of ejid would not start it afresh, so
  // each job needs an instance of its own.
  const [state, dispatch] = useReducer(jobDetailReducer, req, () => begin(req, isInitialSlideJob))
  const isDelivered = useRef(false)

  const set = (type: string, value: unknown) => dispatch({ type, payload: { value } })
  const load = useEffectEvent(async () => {
    // Read before the request. A reload over existing data shows no loading state, and if it fails
    // the old data stays; a retry after a failed first load still counts as first.
    const isFirst = !state.data
    if (isFirst) set('update-loading-status', 'loading')
    const data = await getJobDetailMainData(asked)
    // A job that is gone comes as a reply without it. A refusal says nothing of the job: there may be too many requests.
    if (!data || isEmptyObject(data)) return isFirst && set('update-loading-status', 'error')
    // Without uinfo the comparison holds as well, so the banner shows.
    const isShowJDBanner = data.uinfo?.mem_id !== MemId.CareerDevelopment
    set('set-job-detail-basic-info', { data, auth_info, isShowJDBanner })
    // The answer may be older than the resume.
    if (isDelivered.current) set('set-bottom-button-type', 2)
  })
  const loadSecondHalf = useEffectEvent(async () => {
    set('update-half-loading-status', 'loading')
    const jobs = await getJobDetailSecondaryData(asked)
    // An empty list is stored and ends as finished. A falsy reply ends as error and leaves the
    // earlier jobs in place.
    if (Array.isArray(jobs)) set('set-job-detail-recommend-jobs', jobs)
    set('update-half-loading-status', jobs ? 'finished' : 'error')
  })
  useEffect(() => void load(), [])

  useBroadcast(resumeDelivered, ejids => {
    if (!ejids.includes(ejid)) return
    // A ref, because a load under way must see it after its await. If the resume goes out during
    // the request, the button is set here at once and again after the reply.
    isDelivered.current = true
    set('set-bottom-button-type', 2)
  })
  const refresh = async () => {
    const newer = await refreshJobDetailSubApiData(asked)
    // A refresh that brings nothing leaves the state as it was.
    if (newer) set('set-refresh-data', newer)
  }
  useBroadcast(membershipBought, refresh)
  usePageSwitch(({ kt_page_name = '' }) => void (kt_page_name.includes('resume_filter') && refresh()))
  const { recommendJobs } = state
  // What followJobs returns goes to React as the effect's cleanup, run before the next list is
  // followed and on unmount.
  useEffect(() => recommendJobs && followJobs(apply => apply(recommendJobs)), [recommendJobs])

  // The caller's fields come last and may replace the common ones, such as scene.
  const ping: JobPing = useEffectEvent((event_name, fields) =>
    sharedPing(event_name, { ejid, fr, req, scene: 'job_detail', ...fields }),
  )
  // A new value comes only with a new state, so a render for another reason does not disturb those
  // who read it.
  const value = useMemo((): JobDetailValue => ({ ...state, ping, dispatch }), [state])
  return { value, load, loadSecondHalf }
}
