/*
 * Turns the skills from a person's jobs into tags with counts, naming a skill once even if several
 * jobs have it.
 */
import { Hono } from 'hono'
import { careers } from '../../world/careers'
import { seeded } from '../../world/seeded'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'
import { viewedPerson } from './basic'

/** What others say that a member is good at: the skills of the jobs. */
export const userTags = new Hono<ApiEnv>().basePath('/web/tag/user_tag')

userTags.get('/', c => {
  const { world, params } = c.var
  const { id } = viewedPerson(c, params.tagu)
  const chance = seeded(id)
  const tags = new Set(
    careers(world)
      .get(id)
      ?.work_exp.flatMap(({ tags = [] }) => tags),
  )
  // Counts are drawn before the list is cut, so the limit does not change them. Person 12's third
  // tag gets id 122.
  const data = [...tags].map((tag, place) => ({ id: id * 10 + place, tag, cnt: Math.floor(chance() * 30) }))
  return ok(c, { data: data.slice(0, Number(params.limit ?? 6)) })
})
