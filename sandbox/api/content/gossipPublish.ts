import { type Context, Hono } from 'hono'
import { identities } from '../../world/gossip/identities'
import type { ApiEnv } from '../ApiEnv'
import { addReview } from '../company/addReview'
import { ok } from '../reply'
import { addGossip } from './addGossip'

/** Anonymous posts that no editor of the host has seen. */
export const gossipPublish = new Hono<ApiEnv>().basePath('/open/gossip/v3')

gossipPublish.post('/publish', c => ok(c, { gossip: addReview(c) ?? addGossip(c, chosenName(c) ?? '匿名同事') }))

/** 6 is the true name, 1 the nickname. */
function chosenName({ var: { world, member, params } }: Context<ApiEnv>) {
  if (params.username_type === '6') return member.name
  if (params.username_type === '1') return identities(world).get(member.id)?.nickname
}

gossipPublish.get('/publish_authority', c => ok(c, { community_identity_publish_forbidden: 0 }))
