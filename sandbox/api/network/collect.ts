/*
 * Keeps whom a member has collected, and how many hints about collecting were counted. All members
 * share one set of strings, each naming the collector and then the collected person, and the lists
 * are read back by splitting those strings.
 */
import { type Context, Hono } from 'hono'
import { collectedPeople, collectHints } from '../../world/acquaintances'
import { specialAttention } from '../../world/specialAttention'
import type { ApiEnv } from '../ApiEnv'
import { pageOf } from '../pageOf'
import { viewedPerson } from '../profile/basic'
import { ok } from '../reply'
import { peopleOf } from './friendsOf'
import { personCard } from './personCard'

/** The members whom somebody has collected. */
export const collectApi = new Hono<ApiEnv>().basePath('/web/sdk/profile')

/**
 * The order matters, as `collectedBy` reads the first id as the collector: 1001 collecting 1002
 * gives `1001 1002`. Adding and removing both build the string here, so that one finds what the
 * other wrote.
 */
const pairOf = (c: Context<ApiEnv>) => `${c.var.member.id} ${viewedPerson(c, c.var.params.target).id}`

collectApi.get('/collect/contact/add', c => {
  collectedPeople(c.var.world).add(pairOf(c))
  return ok(c)
})

collectApi.get('/collect/contact/remove', c => {
  collectedPeople(c.var.world).delete(pairOf(c))
  return ok(c)
})

/** The latest first. */
export function collectedBy({ var: { world, member } }: Context<ApiEnv>) {
  const pairs = [...collectedPeople(world)].map(pair => pair.split(' ').map(Number))
  // The set is read in the order of adding, so turning it round puts the latest first. Adding a
  // pair that is there already does not move it up.
  return pairs.flatMap(([by, id = 0]) => (by === member.id ? id : [])).toReversed()
}

collectApi.get('/collect/contact/list', c => {
  const { world, member } = c.var
  const { items, remain } = pageOf(c, peopleOf(c, collectedBy(c)))
  const list = items.map((person, place) => {
    const card = personCard(c, person)
    // Splitting an empty text still yields one empty piece, which would become a blank tag without
    // the filter.
    const tags = card.relations.split('，').filter(Boolean)
    return {
      uid: person.id,
      card,
      tags: tags.map(text => ({ text })),
      is_new: Number(place === 0),
      follow_options: specialAttention(world).get(`${member.id} ${person.id}`),
    }
  })
  return ok(c, { list, remain })
})

const hintsOf = ({ var: { world, member } }: Context<ApiEnv>) => collectHints(world).get(member.id) ?? 0

// The count travels as the length of an array of ones, so 3 is sent as `[1, 1, 1]`.
collectApi.get('/get_guide_collect_tip_number', c =>
  ok(c, { cacheArrNumber: Array.from({ length: hintsOf(c) }, () => 1) }),
)

collectApi.get('/set_guide_collect_tip_number', c => {
  collectHints(c.var.world).set(c.var.member.id, hintsOf(c) + 1)
  return ok(c)
})
