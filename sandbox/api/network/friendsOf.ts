/*
 * Turns stored ids into people of the world; an id that no person has drops out, so the result can
 * be shorter than the input.
 */
import type { Context } from 'hono'
import { friends } from '../../world/friends'
import { people } from '../../world/people'
import type { ApiEnv } from '../ApiEnv'

/** The people with these ids, in their order. */
export const peopleOf = (c: Context<ApiEnv>, ids: Iterable<number>) =>
  [...ids].flatMap(id => people(c.var.world).get(id) ?? [])

export const friendsOf = (c: Context<ApiEnv>) => peopleOf(c, friends(c.var.world).get(c.var.member.id) ?? [])
