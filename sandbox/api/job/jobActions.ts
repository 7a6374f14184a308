/*
 * Changes what the world remembers about jobs: which ones a member has collected or refused, and
 * whether a posted job is open. The handlers collect and forget are shared by two groups of
 * routes, so both work on the same marks. Refusals are answered by throwing an ApiError.
 */
import type { Context } from 'hono'
import { Hono } from 'hono'
import type { JobFeedbackOption } from '@/page/job/feedback/JobFeedbackOption'
import { collectedJobs, refusedJobs } from '../../world/jobMarks'
import { type PositionState, positions } from '../../world/positions'
import type { ApiEnv } from '../ApiEnv'
import { ApiError, ok } from '../reply'
import { findJob } from './jobDetail'

/**
 * Member 1001 and job-62019 give "1001 job-62019". The job detail builds the same string to look
 * marks up, so the two must change together.
 */
const markOf = ({ var: { member, params } }: Context<ApiEnv>) => `${member.id} ${params.ejid}`

function collect(c: Context<ApiEnv>) {
  // Only a job that can still be found is collected. Taking the mark away needs no such check, so
  // it also works for a job that is gone.
  if (!findJob(c)) throw new ApiError(1, '职位已下线')
  collectedJobs(c.var.world).add(markOf(c))
  return ok(c)
}

function forget(c: Context<ApiEnv>) {
  collectedJobs(c.var.world).delete(markOf(c))
  return ok(c)
}

/** The job as it is offered, and the position in the showcase of its owner. */
function setState(c: Context<ApiEnv>, state: PositionState) {
  const job = findJob(c)
  // One check refuses both cases: for a job that was not found, the left side is undefined and
  // equals no member id.
  if (job?.by !== c.var.member.id) throw new ApiError(1, '只能操作自己发布的职位')
  const own = positions(c.var.world).find(({ id }) => id === job.id)
  // The offered job and the position with the same id both take the state, so they do not
  // disagree. The position may be missing, hence the test.
  for (const entry of [job, own]) if (entry) entry.state = state
  return ok(c)
}

export const jobActions = new Hono<ApiEnv>().basePath('/web/sdk/jobs')
jobActions.post('/job/collection', collect)
jobActions.post('/job/cancel_collection', forget)
jobActions.post('/job/close', c => setState(c, 'closed'))
jobActions.post('/job/reopen', c => setState(c, 'open'))

// A GET that changes state. The ejid is stored without looking the job up.
jobActions.get('/set_jobs_negative_feedback', c => {
  refusedJobs(c.var.world).add(markOf(c))
  return ok(c)
})

// Feedback is acknowledged by either method, but nothing of it is kept.
jobActions.on(['GET', 'POST'], '/job/send_feedback', c => ok(c))

/** The same from lists that were searched for. */
export const jobInterest = new Hono<ApiEnv>().basePath('/web/sdk/search')
jobInterest.get('/job_interest_ok', collect)
jobInterest.get('/job_interest_cancel', forget)

const reasons: JobFeedbackOption[] = [
  { code: '1', text: '职位', field: 'position', choices: ['职位方向不符', '职级不合适'], mismatch: '职位不合适：' },
  { code: '2', text: '地点', field: 'city', choices: ['城市不符', '通勤太远'], mismatch: '地点不合适：' },
  { code: '3', text: '薪资', field: 'salary', choices: ['薪资偏低', '薪资结构不清'], mismatch: '薪资不合适：' },
  { code: '4', text: '公司不感兴趣' },
  { code: '5', text: '重复推荐' },
  { code: '0', text: '其他原因' },
]

export const jobFeedbackReasons = new Hono<ApiEnv>().basePath('/web/jobs/job_feedback_modal_options')
jobFeedbackReasons.get('/', c => ok(c, { options: reasons }))
