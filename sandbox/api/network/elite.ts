/*
 * Picks people of rank from those who are strangers to the member and answers with a page of their
 * cards. A second route takes reports of who was seen, and answers without keeping them.
 */
import { Hono } from 'hono'
import { friends } from '../../world/friends'
import { memberships } from '../../world/memberships'
import { strangersTo } from '../../world/recommendations'
import type { ApiEnv } from '../ApiEnv'
import { pageOf } from '../pageOf'
import { ok } from '../reply'
import { personCard } from './personCard'

/** People of rank, for members who pay for them. */
export const eliteNetwork = new Hono<ApiEnv>().basePath('/web/n/platform/api/network')

eliteNetwork.get('/elite', c => {
  const { world, member } = c.var
  // Either condition is enough: a membership with `mem_st` 1, or a position that contains one of
  // the words. Filtering comes before paging, so `remain` counts only people who fit.
  const found = strangersTo(member.id, friends(world).get(member.id) ?? new Set()).filter(
    ({ id, position }) => memberships(world).get(id)?.mem_st === 1 || /总监|负责人|经理|合伙人/.test(position),
  )
  const { items, remain } = pageOf(c, found)
  return ok(c, { contacts: items.map(person => personCard(c, person)), remain })
})

export const exposures = new Hono<ApiEnv>().basePath('/web/sdk/profile')
exposures.get('/upload_exposured_users', c => ok(c))
