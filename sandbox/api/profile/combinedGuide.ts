import { Hono } from 'hono'
import { serverPaths } from '@/page/person/data/serverPaths'
import { ownUser } from '../../world/ownUser'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'

/** What a member still lacks for a resume. */
export const combinedGuide = new Hono<ApiEnv>().basePath('/web/sdk/profile/get_user_combined_guide_info_v1')

combinedGuide.get('/', c => {
  const { email, work_exp = [], education = [], identity_type } = ownUser(c.var.world, c.var.member.id)
  return ok(c, {
    data: {
      work: { complete: work_exp.length > 0 },
      education: { complete: education.length > 0 },
      base_info: { complete: Boolean(email) },
      is_student: identity_type === 4,
    },
  })
})

/** Whom an invitation reached, and that they are interested. */
export const receiverIntention = new Hono<ApiEnv>().basePath('/open/job/v3/generic_recommend/save_receiver_intention')
receiverIntention.get('/', c => ok(c))

/** Whoever has offered the job hears of it. */
export const guideFollowUp = new Hono<ApiEnv>().basePath(`/web/${serverPaths.guideFollowUp}`)
guideFollowUp.get('/', c => ok(c))
