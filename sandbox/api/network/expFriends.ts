/*
 * Finds strangers who worked at a given company or studied at a given school, by looking through
 * the career of each.
 */
import { Hono } from 'hono'
import { serverPaths } from '@/page/network/data/serverPaths'
import { careers } from '../../world/careers'
import { companies } from '../../world/companies'
import { friends } from '../../world/friends'
import { strangersTo } from '../../world/recommendations'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'
import { personCard } from './personCard'

export const expFriends = new Hono<ApiEnv>().basePath('/web')

/** Whom a member may know from a job or from studies. Companies go by their short names too. */
expFriends.get(serverPaths.savedExpPeople, c => {
  const { world, member, params } = c.var
  const { company, school } = params
  // Careers are compared by the full name, so a short name is exchanged for it first. A text that
  // is no company's short name is used as it came.
  const { fullName = company } = [...companies(world).values()].find(({ name }) => name === company) ?? {}
  const known = friends(world).get(member.id) ?? new Set()
  const found = strangersTo(member.id, known).filter(({ id }) => {
    const { work_exp = [], education = [] } = careers(world).get(id) ?? {}
    // A company goes before a school: when both are given, the school is not looked at. When
    // neither is given, the check of `school` keeps studies without a school from matching
    // undefined.
    return fullName
      ? work_exp.some(job => job.company === fullName)
      : Boolean(school) && education.some(studies => studies.school === school)
  })
  return ok(c, { contacts: found.map(person => personCard(c, person)) })
})
