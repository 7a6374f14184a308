/*
 * Takes a resume for a job or refuses it with an error that may name what is missing. The checks
 * run in order: the job must exist, the resume must be complete, and then a strict job applies its
 * own rule. Only a resume that passes them is marked as sent and gets an application entry.
 */
import { Hono } from 'hono'
import { toJson } from '@/core/host/Json'
import { applications } from '../../world/applications'
import { resumeFiles } from '../../world/attachedResumes'
import { strictJobs } from '../../world/notableJobs'
import { ownUser } from '../../world/ownUser'
import { refusedResumes, sentResumes } from '../../world/sentResumes'
import type { ApiEnv } from '../ApiEnv'
import { ApiError, ok } from '../reply'
import { findJob } from './jobDetail'

const day = 24 * 60 * 60 * 1000

export const resumes = new Hono<ApiEnv>().basePath('/web/sdk/jobs/job')

resumes.post('/send_resume', c => {
  const { world, member, params } = c.var
  const job = findJob(c)
  if (!job) throw new ApiError(1, '职位已下线')

  const { work_exp = [], education = [] } = ownUser(world, member.id)
  // Neither work nor education gives 9897, no work alone 97, no education alone 98, and a complete
  // resume 0. A resume_check of '0' passes over this refusal.
  const lacks = work_exp.length === 0 ? (education.length === 0 ? 9897 : 97) : education.length === 0 ? 98 : 0
  if (lacks && params.resume_check !== '0') throw new ApiError(1, '简历还不完整', 200, { missing_code: lacks })

  const key = `${member.id} ${params.ejid}`
  const strict = strictJobs[job.id]
  if (strict) {
    // Whoever has mended the resume since the first try may send it.
    const resume = toJson([work_exp, education, resumeFiles(world).get(member.id)])
    const refused = refusedResumes(world)
    // The first try is stored and stays the measure for later ones, so a resume put back to its
    // first form is refused again. A strict job without a missing_code refuses even a changed one.
    const before = refused.get(key) ?? resume
    refused.set(key, before)
    const { text, missing_code } = strict
    if (!missing_code || before === resume) {
      throw new ApiError(1, text, 200, { missing_code, work_exp: work_exp[0], work_exp_candidate: work_exp[0]?.id })
    }
  }
  sentResumes(world).add(key)
  // This is negative once the world has started: an hour later it is -1/24. Taking daysAgo days
  // off the start then gives the present moment again.
  applications(world).set(key, { state: 1, daysAgo: (world.start - Date.now()) / day })
  return ok(c)
})
