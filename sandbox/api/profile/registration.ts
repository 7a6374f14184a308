/*
 * Takes in what a newcomer enters and suggests industry, direction and place on the way.
 * `/register` judges the words, then writes workplace, name and the other changes, and answers
 * with the record read back. The suggestions change nothing; those for industry and direction give
 * an empty answer when the world knows no match.
 */
import { omit } from 'es-toolkit'
import { Hono } from 'hono'
import { careers } from '../../world/careers'
import { companies } from '../../world/companies'
import { directions, industries, pathByCodes, pathTo } from '../../world/industries'
import { mobilePlaces } from '../../world/mobilePlaces'
import { ownChanges, ownUser } from '../../world/ownUser'
import { people } from '../../world/people'
import { changeWork } from '../../world/workplace'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'
import { judgeWords } from './judgeWords'

/** What the sign-up asks the server. */
export const registration = new Hono<ApiEnv>().basePath('/open/user/v5')

/** The host hands over here what a newcomer has entered. */
registration.post('/register', c => {
  const { world, member, params } = c.var
  const infos = JSON.parse(params.infos ?? '{}') as Record<string, unknown>
  const { realname, company, position, pf2_path } = infos
  // Throws on refused words, so it must stay ahead of the writes.
  judgeWords(world, { realname, company, position }, infos.suspect_pass_list)
  changeWork(world, member.id, infos)
  if (typeof realname === 'string') member.name = realname
  // The paths come as a list of code lists, of which the first alone is used.
  const [codes] = Array.isArray(pf2_path) ? pf2_path : []
  const chosen = codes ? { profession2: pathByCodes(industries, codes) } : {}
  // `chosen` is spread last, so the path made from the codes replaces any `profession2` in the
  // input.
  const change = { ...omit(infos, ['company', 'position']), ...chosen }
  ownChanges(world).set(member.id, { ...ownChanges(world).get(member.id), ...change })
  return ok(c, { user: ownUser(world, member.id) })
})

/** The industries in which companies of that name work. */
registration.post('/predict_pf', c => {
  const { company = '' } = c.var.params
  const known = [...companies(c.var.world).values()].find(({ name, fullName }) => [name, fullName].includes(company))
  const [way] = pathTo(industries, known?.industry ?? '')
  // Offers a single way, the first that leads to the company's industry, along with the code of
  // its top level.
  return ok(c, way ? { top_pf: way[0]?.code, expand: 1, select: 1, profession: [way] } : {})
})

/** The direction that people with that position have. */
registration.post('/predict_mj', c => {
  const { world, params } = c.var
  // Searches the jobs of everybody in the world and stops at the first with exactly this title.
  const held = [...people(world).keys()]
    .flatMap(id => careers(world).get(id)?.work_exp ?? [])
    .find(({ position }) => position === params.position)
  const direction = held?.major2 ?? pathByCodes(directions, [])
  return ok(c, direction.length > 0 ? { major: direction, select: 1 } : {})
})

export const mobilePlace = new Hono<ApiEnv>().basePath('/open/other/v5')

// The last digit decides the place: a number ending in 7 is looked up under `7`.
mobilePlace.post('/mobile_loc', c => ok(c, mobilePlaces.get(c.var.params.mobile?.slice(-1) ?? '')))
