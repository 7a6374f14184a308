/*
 * Finds one job by its ejid and describes it for the member who asks. The detail routes share
 * describeJob and send either all of its result or a few fields, while a further route suggests
 * similar jobs. Opening the detail or the resume filter leaves a mark in the world, keyed by
 * member id and ejid.
 */
import type { Context } from 'hono'
import { Hono } from 'hono'
import { everyJob } from '../../world/internships'
import type { OfferedJob } from '../../world/jobMarket'
import { browsedJobs, collectedJobs, filteredJobs } from '../../world/jobMarks'
import { memberships, noMembership } from '../../world/memberships'
import { withdrawnJobs } from '../../world/notableJobs'
import { people } from '../../world/people'
import type { ApiEnv } from '../ApiEnv'
import { personCard } from '../network/personCard'
import { ok } from '../reply'
import { ejidOf, jobRecord } from './jobRecord'
import { jobsFor } from './recommendedJobs'

/**
 * The state is not checked here, and setState depends on that to find a closed job and reopen it.
 * Withdrawn jobs count as not found.
 */
export const findJob = (c: Context<ApiEnv>, ejid = c.var.params.ejid): OfferedJob | undefined =>
  everyJob(c.var.world).find(job => ejidOf(job) === ejid && !withdrawnJobs.has(job.id))

/** The job that a page is about. One that is gone is no failure: the reply lacks it. */
function describeJob(c: Context<ApiEnv>) {
  const job = findJob(c)
  if (!job) return {}
  const { world, member } = c.var
  const mark = `${member.id} ${ejidOf(job)}`
  const creator = people(world).get(job.by)
  const record = jobRecord(c, job)
  // The button type is 2 once a resume was sent, unless the record allows sending again. jobRecord
  // sets can_repet_send only through the notable jobs it lays over the card.
  return {
    job: record,
    job_user_card: creator && personCard(c, creator),
    bottom_right_button_show_type: record.deliver_status && !record.can_repet_send ? 2 : 1,
    is_collected: collectedJobs(world).has(mark),
    is_resume_filter_open: filteredJobs(world).has(mark),
  }
}

/** The membership of who looks. */
const viewer = ({ var: { world, member } }: Context<ApiEnv>) => {
  const { mem_id, mem_st } = memberships(world).get(member.id) ?? noMembership
  return { mem_id, mem_st }
}

export const jobDetail = new Hono<ApiEnv>().basePath('/web/jobs')
jobDetail.get('/job_detail', c => {
  const mark = `${c.var.member.id} ${c.var.params.ejid}`
  const browsed = browsedJobs(c.var.world)
  // A Set leaves an entry that is added again in its old place. Deleting it first moves the job to
  // the end, so the order is that of the latest visit.
  browsed.delete(mark)
  browsed.add(mark)
  return ok(c, { ...describeJob(c), uinfo: viewer(c), nfrs: 'job_detail' })
})
jobDetail.post('/update_flags', c => ok(c))

/** What the page of the filter does. */
jobDetail.get('/b/resume_filter/open', c => {
  // This is the mark that describeJob reports as is_resume_filter_open.
  filteredJobs(c.var.world).add(`${c.var.member.id} ${c.var.params.ejid}`)
  return ok(c)
})

export const jobDetailParts = new Hono<ApiEnv>().basePath('/web/sdk/jobs')

/** Whoever was interested in a job is shown others by the same title. */
jobDetailParts.get('/get_job_detail_secondary_data', c => {
  const job = findJob(c)
  // If the job is gone, its title is undefined and equals no other, so nothing is recommended.
  const similar = jobsFor(c).filter(({ id, title }) => id !== job?.id && title === job?.title)
  return ok(c, { recommendJobs: similar.slice(0, 6).map(other => jobRecord(c, other)) })
})

jobDetailParts.get('/get_job_detail_sub_data', c => {
  // For a job that is gone both fields are undefined and drop out of the JSON; the membership is
  // still sent.
  const { is_collected, is_resume_filter_open } = describeJob(c)
  return ok(c, { is_collected, is_resume_filter_open, uinfo: viewer(c) })
})

jobDetailParts.get('/get_job_detail', c => ok(c, { job: describeJob(c).job, feed: { id: 0 } }))
