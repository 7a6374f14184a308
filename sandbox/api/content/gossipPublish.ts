import { Hono } from 'hono'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'
import { addGossip } from './addGossip'

/** Anonymous posts that no editor of the host has seen. */
export const gossipPublish = new Hono<ApiEnv>().basePath('/open/gossip/v3')

gossipPublish.post('/publish', c => ok(c, { gossip: addGossip(c, '匿名同事') }))

gossipPublish.get('/publish_authority', c => ok(c, { community_identity_publish_forbidden: 0 }))
