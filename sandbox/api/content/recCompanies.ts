/*
 * Suggests companies a member might follow and carries out the following itself.
 */
import { Hono } from 'hono'
import { companies } from '../../world/companies'
import { followedCompanies } from '../../world/followedCompanies'
import type { ApiEnv } from '../ApiEnv'
import { changeFollowing } from '../company/companyRecord'
import { companyUrl } from '../pictures/urls'
import { ApiError, ok } from '../reply'

export const recCompanies = new Hono<ApiEnv>().basePath('/open')

recCompanies.get('/social_feed/feed/v6/rec_cue_company', c => {
  const { world, member } = c.var
  const followed = followedCompanies(world).get(member.id)
  // A member who follows nothing may have no set at all; the optional call then gives undefined
  // and no company is dropped for it. The first ten left, in the map's own order, are suggested.
  const others = [...companies(world).values()].filter(({ id }) => id !== member.company && !followed?.has(id))
  const list = others
    .slice(0, 10)
    .map(({ id, name, about }) => ({ webcid: id, name, desc: about, logo: companyUrl(id) }))
  return ok(c, { list })
})

recCompanies.get('/cooperation/user_concern', c => {
  const { world, params } = c.var
  // A webcid that is missing or no number becomes NaN, finds no company and ends in the error
  // below.
  const company = companies(world).get(Number(params.webcid))
  if (!company) throw new ApiError(30404, '没有找到这家公司')
  changeFollowing(c, company.id, params.status)
  return ok(c)
})

/** The server only counts. */
recCompanies.get('/contact/feed/v5/feed_track', c => ok(c))
