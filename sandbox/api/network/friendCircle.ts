/*
 * Divides a member's friends into those chosen, those not cared about, and the rest. Only the
 * first two are stored, as sets of ids, and the lists filter the present friends by them, so an id
 * whose friendship has ended does not show up. The lists share one way of paging, and one route
 * moves friends between the sets.
 */
import { type Context, Hono } from 'hono'
import { friendCircle } from '../../world/friendCircles'
import type { Person } from '../../world/people'
import type { ApiEnv } from '../ApiEnv'
import { pageOf } from '../pageOf'
import { viewedPerson } from '../profile/basic'
import { ApiError, ok } from '../reply'
import { friendsOf } from './friendsOf'
import { personCard } from './personCard'

/** The friends whom a member counts as close. */
export const friendCircleApi = new Hono<ApiEnv>().basePath('/web/sdk/profile')

const circleOf = ({ var: { world, member } }: Context<ApiEnv>) => friendCircle(world, member.id)

/**
 * The shared form lets the search look up the right list by the name of a tab.
 */
type Choose = (c: Context<ApiEnv>) => Person[]

const chosen: Choose = c => friendsOf(c).filter(({ id }) => circleOf(c).chosen.has(id))
const notCared: Choose = c => friendsOf(c).filter(({ id }) => circleOf(c).notCared.has(id))
/**
 * Whoever is in neither set, such as a new friend, falls in here without being stored.
 */
const others: Choose = c => {
  const circle = circleOf(c)
  return friendsOf(c).filter(({ id }) => !circle.chosen.has(id) && !circle.notCared.has(id))
}

function answerPeople(c: Context<ApiEnv>, found: Person[]) {
  const { items, remain } = pageOf(c, found)
  return ok(c, { contacts: items.map(friend => personCard(c, friend)), recid: 'circle', remain })
}

friendCircleApi.get('/anquaint_friends_list', c => answerPeople(c, chosen(c)))
friendCircleApi.get('/recommend_anquaint_friends', c => answerPeople(c, others(c)))
friendCircleApi.get('/not_care_friends', c => answerPeople(c, notCared(c)))

const tabs: Record<string, Choose> = { acq_friend: chosen, unset_acq_friend: others, not_acq_friend: notCared }

friendCircleApi.get('/search_acquaint_friend', c => {
  const { tab = '', word = '' } = c.var.params
  // A tab that is not in the table gives an empty list and no error.
  const found = tabs[tab]?.(c) ?? []
  return answerPeople(
    c,
    found.filter(({ name }) => name.includes(word)),
  )
})

/** Takes several friends at once. Whoever is taken out of the circle is no longer cared about. */
friendCircleApi.get('/change_acquaint_friend', c => {
  const { uid2 = '', oper } = c.var.params
  const ids = uid2.split(',').map(id => viewedPerson(c, id).id)
  const known = new Set(friendsOf(c).map(({ id }) => id))
  // Everybody is checked before anybody is moved, so one stranger among the ids leaves the whole
  // circle as it was.
  if (!ids.every(id => known.has(id))) throw new ApiError(30061, '你们还不是好友')
  const circle = circleOf(c)
  for (const id of ids) {
    // Taking the id out of both sets first keeps it in one part at most, wherever it was before.
    circle.chosen.delete(id)
    circle.notCared.delete(id)
    // Only `add` chooses a friend; another value of `oper`, or none, puts the friend among those
    // not cared about.
    const part = oper === 'add' ? circle.chosen : circle.notCared
    part.add(id)
  }
  return ok(c)
})
