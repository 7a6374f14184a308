import { Hono } from 'hono'
import { ownUser } from '../../world/ownUser'
import { sentResumes } from '../../world/sentResumes'
import type { ApiEnv } from '../ApiEnv'
import { ApiError, ok } from '../reply'

export const resumes = new Hono<ApiEnv>().basePath('/web/sdk/jobs/job')

resumes.post('/send_resume', c => {
  const { world, member, params } = c.var
  const { work_exp = [], education = [] } = ownUser(world, member.id)
  const lacks = work_exp.length === 0 ? (education.length === 0 ? 9897 : 97) : education.length === 0 ? 98 : 0
  if (lacks && params.resume_check !== '0') throw new ApiError(1, '简历还不完整', 200, { missing_code: lacks })
  sentResumes(world).add(`${member.id} ${params.ejid}`)
  return ok(c)
})
