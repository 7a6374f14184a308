/*
 * Suggests names while somebody types: schools, subjects, positions and companies. Most handlers
 * turn their source into entries with a `text` and hand them to `found`, which filters and cuts
 * them. Schools that are not in the list can be submitted, and their state asked for later; both
 * handlers share the map that `submittedSchools` gives for the world.
 */
import { Hono } from 'hono'
import { companies } from '../../world/companies'
import { publicOffices, schoolNames, subjectNames, submittedSchools } from '../../world/nameDictionary'
import { people } from '../../world/people'
import { positionWays, usualPositions } from '../../world/positionCategories'
import type { ApiEnv } from '../ApiEnv'
import { companyUrl } from '../pictures/urls'
import { ok } from '../reply'
import { suggestionsFor } from '../search/suggestionsFor'

// Whoever registers writes these names too.

interface Entry {
  text: string
  [field: string]: unknown
}

/** A page of suggestions shows no more. */
const most = 20

/**
 * Ignores case, and an empty query matches every entry. `total` counts the matches before the cut:
 * 45 of them give 20 suggestions and a total of 45.
 */
function found(entries: Entry[], query = '') {
  const list = entries.filter(({ text }) => text.toLowerCase().includes(query.toLowerCase()))
  return { suggestions: list.slice(0, most), total: list.length }
}

export const names = new Hono<ApiEnv>().basePath('/open/sug')

names.get('/school_fullname', c => {
  const schools = schoolNames.map(({ id, text }) => ({ sid: id, text }))
  return ok(c, found(schools, c.req.query('query')))
})
names.get('/school_departments', c => ok(c, found(subjectNames, c.req.query('query'))))

names.get('/school_entry_state', c => {
  const school_entry_censor_id = submittedSchools(c.var.world).get(c.req.query('entry') ?? '')
  return ok(c, { data: { school_entry_censor_id } })
})
names.post('/submit_school_entry', async c => {
  const { entry } = await c.req.parseBody<{ entry: string }>()
  const submitted = submittedSchools(c.var.world)
  // A name submitted again keeps its number. A new one counts on from the size of the map: the
  // first gets 8801, the second 8802. The numbers stay distinct as long as nothing is removed.
  const school_entry_censor_id = submitted.get(entry) ?? 8801 + submitted.size
  submitted.set(entry, school_entry_censor_id)
  return ok(c, { data: { school_entry_censor_id } })
})

export const searches = new Hono<ApiEnv>().basePath('/open/search/web')

searches.get('/sug_job', c => {
  const held = [...people(c.var.world).values()].map(({ position }) => position)
  // The set keeps a title once when it is both held by somebody and usual. Held ones come first,
  // and the ids below follow that order, so they can shift when a member's position changes.
  const titles = new Set([...held, ...usualPositions.map(({ name }) => name)])
  const positions = [...titles].map((text, place) => ({
    id: 3201 + place,
    text,
    ext: positionWays.find(way => way.lv3_name === text),
  }))
  return ok(c, found(positions, c.req.query('query')))
})

searches.get('/suggest', c => {
  const { ptype = 'company', query = '' } = c.req.query()
  // Other kinds are matched by `suggestionsFor` and come without a `total`.
  if (ptype !== 'company') return ok(c, { suggestions: suggestionsFor(c.var.world, ptype, query) })
  const known = [...companies(c.var.world).values()].map(({ id, fullName }) => ({
    id,
    cid: id,
    text: fullName,
    avatar: companyUrl(id),
  }))
  return ok(c, found([...known, ...publicOffices], c.req.query('query')))
})
