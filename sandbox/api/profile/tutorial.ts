/*
 * Tells the app which step of the guide follows. The finished step and the option taken there lead
 * to the next one, whose texts and remaining chain go into the context. The other routes here only
 * acknowledge.
 */
import { Hono } from 'hono'
import { careers } from '../../world/careers'
import { stepsFrom, tutorials, tutorialTexts } from '../../world/tutorials'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'

/** The guide of a new member: what comes next is for the server to say. */
export const tutorial = new Hono<ApiEnv>().basePath('/open/other/v4/tutorial_update_context')

tutorial.get('/', c => {
  const { world, member, params } = c.var
  const { guide_type = '', option = '', variable = 'guide-1' } = params
  const next = tutorials(world).get(guide_type)?.[option as 'next']
  // An unknown step, or an option that leads nowhere, gets an empty context.
  if (!next) return ok(c, { context: {} })
  // The defaults cover members without a career, for whom both ids below become 0. Otherwise the
  // first job and the first study are meant.
  const { work_exp = [], education = [] } = careers(world).get(member.id) ?? {}
  const [title, sub_title] = tutorialTexts[next] ?? []
  const context = {
    guide_type: next,
    title,
    sub_title,
    work_exp_id: work_exp[0]?.id ?? 0,
    edu_exp_id: education[0]?.id ?? 0,
    check_chain: stepsFrom(world, next),
    sub_pages: [next],
    variable,
  }
  return ok(c, { context })
})

export const tutorialCallback = new Hono<ApiEnv>().basePath('/web/sdk/profile/forward/tutorial_callback')
tutorialCallback.get('/', c => ok(c))

export const afterUpdate = new Hono<ApiEnv>().basePath('/open/user/v3/guide_after_update_bg_callback')
afterUpdate.get('/', c => ok(c))

export const userIdentify = new Hono<ApiEnv>().basePath('/open/other/v4/user_identify')
userIdentify.post('/', c => ok(c))
