/*
 * Answers the small questions around a recruiter's decisions: reasons for a refusal, verification,
 * time flags, and talents for those without a position. Verification is shared state: finishing
 * the face step sets `judged` to 1 on the recruiter record, which the status route here reports
 * and the publishing form reads. Several routes merely acknowledge the request.
 */
import { Hono } from 'hono'
import { serverPaths } from '@/page/recruit/serverPaths'
import { lastReasons } from '../../world/recruit/recruiterHabits'
import { recruiterOf } from '../../world/recruit/recruiters'
import { talents } from '../../world/recruit/talents'
import { timeFlags } from '../../world/timeFlags'
import type { ApiEnv } from '../ApiEnv'
import { pageOf } from '../pageOf'
import { ok } from '../reply'
import { talentRecords } from './talentRecord'

/** What goes with the decisions of recruiters. */
export const resumeAnswers = new Hono<ApiEnv>().basePath('/web')

const reasons = [
  { unmatch_type: 'skill', name: '专业技能不符' },
  { unmatch_type: 'experience', name: '工作经验不符' },
  { unmatch_type: 'degree', name: '学历不符' },
  { unmatch_type: 'salary', name: '薪资期望不符' },
  { unmatch_type: 'city', name: '工作地点不符' },
  { unmatch_type: 'all', name: '直接标记，以后不再询问原因' },
]

resumeAnswers.get(`/${serverPaths.unmatchInfo}`, c =>
  ok(c, { last_choose: lastReasons(c.var.world).get(c.var.member.id), by_reason: reasons }),
)

resumeAnswers.get('/sdk/profile/add_resume_motivate_lumet', c => ok(c))
resumeAnswers.get('/sdk/jobs/send_to_email', c => ok(c))

resumeAnswers.get('/contact/get_verify_status', c => {
  const { judged } = recruiterOf(c.var.world, c.var.member.id)
  // Exactly 1 counts as verified. Any other value gives 0 here, while `v_judged` passes it on as
  // it is.
  const isJudged = Number(judged === 1)
  return ok(c, { verified: isJudged, v_judged: judged, enterprise_st: isJudged })
})

resumeAnswers.get('/contact/auth_face_step1/done', c => {
  recruiterOf(c.var.world, c.var.member.id).judged = 1
  return ok(c)
})

resumeAnswers.get('/sdk/jobs/getTimeFlag', c => {
  const { world, member, params } = c.var
  // The key joins member id and flag name with a space, so members do not share flags; one that
  // was not set reads as 0.
  return ok(c, { data: timeFlags(world).get(`${member.id} ${params.flag}`) ?? 0 })
})

/** For who has no position yet. */
resumeAnswers.get(`/${serverPaths.suggestedTalents}`, c => {
  const { world, member, params } = c.var
  const { isSuggestedTo = false } = recruiterOf(world, member.id)
  // Takes the talents at places 100 to 129, thirty at most. Without the flag the list is empty and
  // `total` is 0, which is a normal reply and not an error.
  const found = isSuggestedTo ? [...talents(world).keys()].slice(100, 130) : []
  const { items } = pageOf(c, found, Number(params.size ?? 20))
  return ok(c, { data: { list: talentRecords(c, items), total: found.length } })
})

/**
 * Has a different base path from the routes above, hence a router of its own.
 */
export const recommendations = new Hono<ApiEnv>().basePath('/open/enterprise/project/talent/ai')
recommendations.get('/dashboard', c => ok(c, { code: 0, data: { new_count: 12 } }))
recommendations.get('/checker', c => ok(c, { code: 0, data: {} }))
