/*
 * Lists the colleagues of a member with whether they have been invited into the circle of the
 * company, and records new invitations. Both routes use the keys in circleInvites, which name the
 * inviter before the invited, so a colleague shows as invited only to the member who asked them.
 */
import { Hono } from 'hono'
import { circleInvites } from '../../world/circleInvites'
import { people, samplePeople } from '../../world/people'
import type { ApiEnv } from '../ApiEnv'
import { pageOf } from '../pageOf'
import { avatarUrl } from '../pictures/urls'
import { ApiError, ok } from '../reply'

/** Colleagues whom a member asks into the circle of their company. */
export const invitesIntoCircles = new Hono<ApiEnv>().basePath('/open/gossip/v3/circles_invite')

invitesIntoCircles.get('/same_company_users', c => {
  const { world, member } = c.var
  const invited = circleInvites(world)
  const colleagues = samplePeople
    .filter(({ id, company }) => company === member.company && id !== member.id)
    .map(({ id, name, position }) => ({
      ...{ id, name, position, avatar: avatarUrl(id), invited: invited.has(`${member.id}/${id}`) ? 1 : 0 },
    }))
  return ok(c, { data: pageOf(c, colleagues, 50).items })
})

invitesIntoCircles.get('/', c => {
  const { world, member, params } = c.var
  const colleague = people(world).get(Number(params.invited_webuid))
  // An unknown or missing id gets the same error as somebody from another company, and nothing is
  // recorded.
  if (!colleague || colleague.company !== member.company) throw new ApiError(30404, '只能邀请同事')
  circleInvites(world).add(`${member.id}/${colleague.id}`)
  return ok(c)
})
