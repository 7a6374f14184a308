/*
 * Answers what pages ask about a member's friends, partly with cards and partly with bare ids or
 * counts. Apart from `/friends`, which takes the ids from the request, the routes build on
 * `friendsOf` and narrow, sort or count it. The three routes about sought-after friends share
 * `soughtAfter` and `isOccupied`, so they agree on who is occupied.
 */
import { sortBy } from 'es-toolkit'
import { type Context, Hono } from 'hono'
import { strangersTo } from '../../world/recommendations'
import { seeded } from '../../world/seeded'
import type { ApiEnv } from '../ApiEnv'
import { pageOf } from '../pageOf'
import { viewedPerson } from '../profile/basic'
import { ok } from '../reply'
import { friendsOf, peopleOf } from './friendsOf'
import { personCard } from './personCard'
import { relationsTo } from './relationsTo'

/** The member's own friends. */
export const friendLists = new Hono<ApiEnv>().basePath('/web/n/platform/api/network')

/** Whom the network recommends outside of its own tab. */
friendLists.get('/recommend', c => {
  // The friends are handed over as a set of ids to be left out. At most ten strangers are shown,
  // and `remain` is 0 so that no further page is asked for.
  const found = strangersTo(c.var.member.id, new Set(friendsOf(c).map(({ id }) => id)))
  return ok(c, { contacts: found.slice(0, 10).map(person => personCard(c, person)), remain: 0 })
})

friendLists.get('/friends_count', c => ok(c, { count: friendsOf(c).length }))

/** For the application itself, which sorts friends for its pages. */
friendLists.get('/sorted_friends', c => {
  const { rank = '' } = c.var.params
  // Only the length of `rank` goes into the seed, so two ranks of the same length sort alike.
  // Without a rank each friend gets 0, and the order of `friendsOf` stays.
  const inOrder = sortBy(friendsOf(c), [({ id }) => (rank ? seeded(id + rank.length)() : 0)])
  return ok(c, { ids: inOrder.map(({ id }) => id) })
})

const relationOf: Record<string, string> = { colleagues: '同事', schoolmates: '校友', hometown: '同乡', major: '同行' }

friendLists.get('/get_multi_d1_types', c => {
  const { world, member, params } = c.var
  // A type that is not in the table turns into an empty array and drops out, so `colleagues,other`
  // looks for one relation only. If none is known, nobody is found.
  const wanted = (params.dtypes ?? '').split(',').flatMap(type => relationOf[type] ?? [])
  const found = friendsOf(c).filter(friend => relationsTo(world, member, friend).some(text => wanted.includes(text)))
  return ok(c, { data: found.map(({ id }) => id) })
})

friendLists.get('/friends', c => {
  // Empty pieces have to go before the conversion, since `Number` would turn them into the id 0.
  const ids = (c.var.params.friends ?? '').split(',').filter(Boolean).map(Number)
  return ok(c, { contacts: peopleOf(c, ids).map(friend => personCard(c, friend)) })
})

/** Friends who lead others, and whom more members want to know than they can answer. */
const soughtAfter = (c: Context<ApiEnv>) =>
  friendsOf(c).filter(({ position }) => /总监|负责人|经理|架构师/.test(position))
/**
 * Depends on the id alone, so a friend does not change between requests: 1001 is occupied, 1002 is
 * not.
 */
const isOccupied = ({ id }: { id: number }) => id % 2 === 1

friendLists.get('/friends_occupied', c => {
  const occupied = soughtAfter(c).filter(isOccupied)
  const { items, remain } = pageOf(c, occupied)
  // `friends_occupied_by` counts all who are occupied, not just those on this page.
  return ok(c, {
    friends_occupied: items.map(friend => personCard(c, friend)),
    has_more: remain > 0,
    friends_occupied_by: occupied.length,
  })
})

friendLists.get('/check_friend_occupied', c => {
  const { id } = viewedPerson(c, c.var.params.uid2)
  // Both conditions have to hold: somebody with an odd id who is no friend, or has no such
  // position, is not occupied.
  return ok(c, { isOccupied: soughtAfter(c).some(friend => friend.id === id && isOccupied(friend)) })
})

friendLists.get('/friends_high_cons', c => {
  // The cards stop at five while the counts cover everybody found: with eight friends the list has
  // 5 and `qualified` is 8.
  const found = soughtAfter(c)
  return ok(c, {
    qualified_list_on: found.length > 0,
    qualified_friends_list: found.slice(0, 5).map(friend => personCard(c, friend)),
    qualified: found.length,
    friends_occupied_by: found.filter(isOccupied).length,
  })
})
