import { Hono } from 'hono'
import { samplePeople } from '../../world/people'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'

/** People of the same company, of whom nobody has said yet that they work together. */
export const notVerifiedColleagues = new Hono<ApiEnv>().basePath('/web/sdk/profile/get_not_verified_colleagues')

notVerifiedColleagues.get('/', c => {
  const { member, params } = c.var
  const colleagues = samplePeople
    .filter(({ id, company }) => company && company === member.company && id !== member.id)
    .map(({ id, name, position }) => ({ id, name, position }))
  // Nobody is asked on the way to their circle, but for one member, so that it can be seen.
  const isAsked = params.source !== 'gossip' || member.id === 1004
  return ok(c, { show_page: isAsked && colleagues.length > 0, colleagues: colleagues.slice(0, 5) })
})
