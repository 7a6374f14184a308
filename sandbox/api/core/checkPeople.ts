/*
 * Serves sample people as a list, as single records and as a form that can be refused. `card`
 * builds a person for all three readers and looks up the follow mark each time, so a switch made
 * through `/follow` shows in the next reply. Follows and notes are kept per world, apart from the
 * people themselves.
 */
import { Hono } from 'hono'
import type { World } from '../../world/createWorld'
import { people, samplePeople } from '../../world/people'
import { employerOf } from '../../world/workplace'
import { worldPart } from '../../world/worldPart'
import type { ApiEnv } from '../ApiEnv'
import { pageOf } from '../pageOf'
import { avatarUrl } from '../pictures/urls'
import { ApiError, ok } from '../reply'

/** What the sample screens of a list in pages, of one record and of a form ask for. */
export const checkPeople = new Hono<ApiEnv>().basePath('/open/check')

// Pages the ids first, so cards are built just for the people on the page.
checkPeople.get('/people', c => {
  const { items, remain } = pageOf(
    c,
    samplePeople.map(({ id }) => id),
  )
  return ok(c, { people: items.map(id => card(id, c.var.world)), remain })
})

checkPeople.get('/person', c => ok(c, { person: card(Number(c.var.params.id), c.var.world) }))

/** Whom the member follows. */
const followed = worldPart(() => new Set<number>())

checkPeople.get('/follow', c => {
  const { world, params } = c.var
  const ids = followed(world)
  if (params.followed === '1') ids.add(Number(params.id))
  else ids.delete(Number(params.id))
  return ok(c)
})

/** What the member keeps about people. */
const notes = worldPart(() => new Map<number, { relation?: string; note?: string }>())

checkPeople.get('/contact', c => {
  const { world, params } = c.var
  const id = Number(params.id)
  // Notes are spread over the card. For somebody without notes the spread adds nothing.
  return ok(c, { contact: { ...card(id, world), ...notes(world).get(id) } })
})

checkPeople.post('/contact_note', c => {
  const { world, params } = c.var
  const { id, relation, note } = params
  // Refused before anything is stored, so an earlier note survives.
  if (note?.includes('微信')) throw new ApiError(30033, '请不要留下联系方式')
  // Replaces the whole entry: a request with only `note` leaves no earlier `relation` behind.
  notes(world).set(Number(id), { relation, note })
  return ok(c)
})

/**
 * Throws for an unknown id, which gives `/person` and `/contact` their 404.
 */
function card(id: number, world: World) {
  const person = people(world).get(id)
  if (!person) throw new ApiError(404, '该用户不存在')
  const { name, position, motto } = person
  return {
    id,
    name,
    position,
    motto,
    company: employerOf(world, person),
    avatar: avatarUrl(id),
    followed: followed(world).has(id) ? 1 : 0,
  }
}
