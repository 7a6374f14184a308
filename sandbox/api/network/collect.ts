import { type Context, Hono } from 'hono'
import { collectedPeople, collectHints } from '../../world/acquaintances'
import type { ApiEnv } from '../ApiEnv'
import { viewedPerson } from '../profile/basic'
import { ok } from '../reply'

/** The members whom somebody has collected. */
export const collectApi = new Hono<ApiEnv>().basePath('/web/sdk/profile')

const pairOf = (c: Context<ApiEnv>) => `${c.var.member.id} ${viewedPerson(c, c.var.params.target).id}`

collectApi.get('/collect/contact/add', c => {
  collectedPeople(c.var.world).add(pairOf(c))
  return ok(c)
})

collectApi.get('/collect/contact/remove', c => {
  collectedPeople(c.var.world).delete(pairOf(c))
  return ok(c)
})

const hintsOf = ({ var: { world, member } }: Context<ApiEnv>) => collectHints(world).get(member.id) ?? 0

collectApi.get('/get_guide_collect_tip_number', c =>
  ok(c, { cacheArrNumber: Array.from({ length: hintsOf(c) }, () => 1) }),
)

collectApi.get('/set_guide_collect_tip_number', c => {
  collectHints(c.var.world).set(c.var.member.id, hintsOf(c) + 1)
  return ok(c)
})
