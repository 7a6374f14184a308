/*
 * Lists followers in one of two forms, chosen by type: community identities under their nicknames,
 * or contact cards of people. Both forms leave out the member who asks.
 */
import { Hono } from 'hono'
import { identities } from '../../world/gossip/identities'
import { identityOf } from '../../world/gossip/identityOf'
import { people } from '../../world/people'
import type { ApiEnv } from '../ApiEnv'
import { contactCard } from '../contactCard'
import { pageOf } from '../pageOf'
import { ok } from '../reply'

export const identityFollowers = new Hono<ApiEnv>().basePath('/open/go_tamsk/external/v2')

/** Who follows a nickname is known by a nickname too. */
identityFollowers.get('/get_followers', c => {
  const { world, member, params } = c.var
  // Only guid, name and avatar are picked from an identity, so the member behind it stays out of
  // the reply. For contact cards the ids divisible by 3 count as followers: 1002 does, 1003 does
  // not.
  const followers =
    params.type === 'follow_me_community'
      ? [...identities(world)]
          .filter(([id, { nickname }]) => id !== member.id && nickname)
          .map(([id, { nickname }]) => identityOf(world, nickname, id))
          .map(({ guid, name, avatar }) => ({ guid, name, avatar }))
      : [...people(world).values()]
          .filter(({ id }) => id !== member.id && id % 3 === 0)
          .map(person => contactCard(person, world, member.id))
  const { items, remain } = pageOf<object>(c, followers)
  return ok(c, { followers: items, remain })
})
