/*
 * Answers with the signed-in member's own card, joined from the member, the membership and the
 * company's name.
 */
import { Hono } from 'hono'
import type { MyCard } from '@/core/member/MyCard'
import { noMembership } from '../world/memberships'
import type { ApiEnv } from './ApiEnv'
import { avatarUrl } from './pictures/urls'
import { ok } from './reply'

export const user = new Hono<ApiEnv>()

user.get('/mycard', c => {
  const { world, member } = c.var
  const { id, name, position } = member
  // Without a membership the fields of `noMembership` fill in, and without a known company its
  // name is empty.
  return ok<{ mycard: MyCard }>(c, {
    mycard: {
      id,
      ...(world.memberships.get(id) ?? noMembership),
      trackable_token: `track-${id}`,
      encode_ktid: `kt-${id}`,
      avatar: avatarUrl(id),
      name,
      company: world.companies.get(member.company ?? 0)?.name ?? '',
      position,
    },
  })
})
