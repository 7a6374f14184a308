/*
 * Lets a member open a person from the high talents against an allowance, and tells a member whose
 * membership has ended that there is something to renew. The unlock route finds the person, checks
 * what is left, records the opening and then asks for the allowance again, so the reply is worked
 * out after the write.
 */
import { Hono } from 'hono'
import { highTalentEquity, openedTalents } from '../../world/highTalents'
import { memberships } from '../../world/memberships'
import { people } from '../../world/people'
import type { ApiEnv } from '../ApiEnv'
import { ApiError, ok } from '../reply'

export const highTalents = new Hono<ApiEnv>().basePath('/web/sdk/jobs/recruiter')

highTalents.get('/high_talent_unlock', c => {
  const { world, member, params } = c.var
  const person = people(world).get(Number(params.uid2))
  if (!person) throw new ApiError(30050, '找不到这个人')
  const opened = openedTalents(world).get(member.id) ?? new Set<number>()
  // Whoever is open already costs nothing: an answer may have been lost on its way.
  if (!opened.has(person.id) && highTalentEquity(world, member.id).left_num === '0') {
    throw new ApiError(30051, '本月解锁次数已用完')
  }
  // `add` returns the set itself, so this also stores the set made for a member's first unlock,
  // which would be lost otherwise. Opening the same person again leaves the set as it was.
  openedTalents(world).set(member.id, opened.add(person.id))
  const { left_num } = highTalentEquity(world, member.id)
  return ok(c, { name: person.name, trackable_token: `track-${person.id}`, left_num })
})

/** Whose membership has ended is told what it would open. */
export const unlockOffer = new Hono<ApiEnv>().basePath('/web/n/platform/api/search/visit_consume_popup')

unlockOffer.get('/', c => {
  // A member without a membership entry gives undefined here, which is not 2, so `show_pop_up` is
  // 0 just as for one whose membership still runs.
  const hasEnded = memberships(c.var.world).get(c.var.member.id)?.mem_st === 2
  return ok(c, { show_pop_up: Number(hasEnded), pop_up_type: hasEnded ? 'renew' : '' })
})
