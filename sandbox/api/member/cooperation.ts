/*
 * Names one company and counts its key persons. The cid of the request goes before the member's
 * own company, and an id that finds no company ends in an error. A company without an entry in
 * keyPersons counts 0.
 */
import { Hono } from 'hono'
import { companies } from '../../world/companies'
import { keyPersons } from '../../world/keyPersons'
import type { ApiEnv } from '../ApiEnv'
import { companyUrl } from '../pictures/urls'
import { ApiError, ok } from '../reply'

export const cooperation = new Hono<ApiEnv>().basePath('/web/sdk/member/cooperation/get_info')

/** Of the company that is asked for, or of the member's own. */
cooperation.get('/', c => {
  const { world, member, params } = c.var
  const cid = Number(params.cid ?? member.company)
  const company = companies(world).get(cid)
  if (!company) throw new ApiError(30061, '找不到这家公司')
  const key_person_count = keyPersons(world).get(cid)?.length ?? 0
  return ok(c, { data: { cid, name: company.name, logo: companyUrl(cid), key_person_count } })
})
