/*
 * Puts together the member's own card from the member, the stored membership and the employer.
 * Members without a stored membership get the fields of `noMembership`, so the card has them
 * either way.
 */
import { Hono } from 'hono'
import type { MyCard } from '@/core/member/MyCard'
import { memberships, noMembership } from '../../world/memberships'
import { avatarOf } from '../../world/ownUser'
import { employerOf } from '../../world/workplace'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'

export const user = new Hono<ApiEnv>().basePath('/web/n/platform/api/user')

user.get('/mycard', c => {
  const { world, member } = c.var
  const { id, name, position } = member
  // The fields after the spread win over any of the same name in the membership.
  return ok<{ mycard: MyCard }>(c, {
    mycard: {
      id,
      ...(memberships(world).get(id) ?? noMembership),
      trackable_token: `track-${id}`,
      encode_ktid: `kt-${id}`,
      avatar: avatarOf(world, id),
      name,
      company: employerOf(world, member) ?? '',
      position,
    },
  })
})
