/*
 * Keeps the people a member watches in one map for the whole world, keyed "watcher watched", with
 * the chosen options as the value. The list turns the keys back into people and then pages them.
 * Saving tests the membership rules first and writes last, so a refused request leaves the earlier
 * options as they were.
 */
import { type Context, Hono } from 'hono'
import { memberships } from '../../world/memberships'
import { specialAttention, watchedAtMost } from '../../world/specialAttention'
import type { ApiEnv } from '../ApiEnv'
import { pageOf } from '../pageOf'
import { viewedPerson } from '../profile/basic'
import { ApiError, ok } from '../reply'
import { peopleOf } from './friendsOf'
import { personCard } from './personCard'

/** The people whom a member watches closely. */
export const specialAttentionApi = new Hono<ApiEnv>().basePath('/web/sdk/profile/special_attention')

const forMembers = ['op_login_in', 'op_work_update']

export function watchedBy({ var: { world, member } }: Context<ApiEnv>) {
  // The key "3 8" becomes [3, 8], which yields 8 for member 3 and nothing for the others.
  const keys = [...specialAttention(world).keys()].map(key => key.split(' ').map(Number))
  return keys.flatMap(([watcher, watched = 0]) => (watcher === member.id ? watched : []))
}

specialAttentionApi.get('/list', c => {
  const { world, member } = c.var
  const { items, remain } = pageOf(c, peopleOf(c, watchedBy(c)))
  const contacts = items.map(person => ({
    ...personCard(c, person),
    follow_options: specialAttention(world).get(`${member.id} ${person.id}`),
  }))
  return ok(c, { contacts, remain })
})

/** No options at all end it. */
specialAttentionApi.get('/save', c => {
  const { world, member, params } = c.var
  const { id } = viewedPerson(c, params.uid2)
  const options = (params.options ?? '').split(',').filter(Boolean)
  const key = `${member.id} ${id}`
  if (options.length === 0) {
    specialAttention(world).delete(key)
    return ok(c)
  }
  const isPaying = memberships(world).get(member.id)?.mem_st === 1
  if (!isPaying && options.some(option => forMembers.includes(option))) throw new ApiError(30062, '开通会员后可用')
  const isNew = !specialAttention(world).has(key)
  // The limit counts for new entries alone: who has reached it can still change the options of
  // somebody already watched.
  if (!isPaying && isNew && watchedBy(c).length >= watchedAtMost) {
    throw new ApiError(30063, '特别关注人数已超上限\n升级会员，提高可关注人数')
  }
  specialAttention(world).set(key, options)
  return ok(c)
})
