/*
 * Keeps for each member a set of company names to hide from. One route both adds and removes:
 * `set_privacy_open` 1 adds the name, and anything else takes it out.
 */
import { Hono } from 'hono'
import { worldPart } from '../../world/worldPart'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'

const hiddenFrom = worldPart(() => new Map<number, Set<string>>())

/** Companies that do not see a member's résumé. */
export const privateCompany = new Hono<ApiEnv>().basePath('/open/job/v3/privacy')

privateCompany.get('/save_private_company', c => {
  const { world, member, params } = c.var
  const companies = hiddenFrom(world).get(member.id) ?? new Set<string>()
  const { company = '', set_privacy_open } = params
  if (set_privacy_open === '1') companies.add(company)
  else companies.delete(company)
  // Needed for the first change, when the set was made just above.
  hiddenFrom(world).set(member.id, companies)
  return ok(c)
})
