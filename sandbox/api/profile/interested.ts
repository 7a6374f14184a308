/*
 * Suggests people to a viewer, ranked by how near they are to some member. Three routes share
 * `answerPeople` and differ in whom they rank around and how they count pages: the first two take
 * a viewed person and pages from 0, the last takes the viewer and an `offset` from 1.
 */
import { sortBy } from 'es-toolkit'
import { type Context, Hono } from 'hono'
import { friendRequests } from '../../world/friendRequests'
import { friends } from '../../world/friends'
import { people, samplePeople } from '../../world/people'
import { tradeOf } from '../../world/trades'
import type { ApiEnv } from '../ApiEnv'
import { contactCard } from '../contactCard'
import { avatarUrl } from '../pictures/urls'
import { ok } from '../reply'
import { distance, viewedPerson } from './basic'

const pageSize = 4

/** People whom the viewer may want to know, with the friends that they share. */
function answerPeople(c: Context<ApiEnv>, around: number, page: number) {
  const { world, member } = c.var
  const own = friends(world).get(member.id) ?? new Set()
  const known = friends(world).get(around) ?? new Set()
  // Leaves out the viewer, the member ranked around, and whoever is already a friend of the
  // viewer.
  const strangers = samplePeople.filter(({ id }) => id !== member.id && id !== around && !own.has(id))
  const { position = '' } = people(world).get(around) ?? {}
  // Friends of that member come first, then those of the same trade, then others.
  const inOrder = sortBy(strangers, [
    ({ id }) => !known.has(id),
    person => tradeOf(person.position) !== tradeOf(position),
  ])
  // At most 12 people are ever offered, so pages 0 to 2 can hold some, and page 3 is empty however
  // many strangers there are.
  const data = inOrder.slice(0, 3 * pageSize).slice(page * pageSize, (page + 1) * pageSize)
  return ok(c, {
    data: data.map(person => {
      const shared = [...(friends(world).get(person.id) ?? [])].filter(id => own.has(id))
      return {
        ...contactCard(person, world, member.id),
        dist: distance(c, person.id),
        cmf: shared.length,
        common_friends: shared.slice(0, 3).map(id => ({ avatar: avatarUrl(id) })),
        frMeWantHe: friendRequests(world).has(`${member.id} ${person.id}`),
      }
    }),
  })
}

const pageOf = (c: Context<ApiEnv>) => Number(c.var.params.page ?? 0)

export const interestedByToken = new Hono<ApiEnv>().basePath('/web/profile/interest_contact')
interestedByToken.get('/', c => answerPeople(c, viewedPerson(c).id, pageOf(c)))

export const interestedById = new Hono<ApiEnv>().basePath('/web/contact/interest_contact')
interestedById.get('/:id', c => answerPeople(c, viewedPerson(c, c.req.param('id')).id, pageOf(c)))

export const ofSameField = new Hono<ApiEnv>().basePath('/web/profile/major_contact')
// Offset 1 is page 0. Ranked around the viewer, `known` equals `own`, whose people are already
// left out, so trade alone decides the order.
ofSameField.get('/', c => answerPeople(c, c.var.member.id, Number(c.var.params.offset ?? 1) - 1))
