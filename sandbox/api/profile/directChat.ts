/*
 * Marks that the member has written to somebody by storing the pair of ids, sender first, so the
 * order of the two matters.
 */
import { Hono } from 'hono'
import { writtenTo } from '../../world/acquaintances'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'
import { viewedPerson } from './basic'

/** The first message of a recruiter to a talent. */
export const newDirectChat = new Hono<ApiEnv>().basePath('/web/sdk/jobs/new_direct_chat')
newDirectChat.get('/send', c => {
  const { world, member, params } = c.var
  writtenTo(world).add(`${member.id} ${viewedPerson(c, params.u2).id}`)
  return ok(c)
})
