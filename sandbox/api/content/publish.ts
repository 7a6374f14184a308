import { Hono } from 'hono'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'
import { addGossip } from './addGossip'
import { addPost } from './addPost'
import { feedItem } from './feedItem'

/** What the native application itself asks for: the app never does. */
export const publish = new Hono<ApiEnv>().basePath('/open/host')

publish.post('/publish', c => {
  const { world, member, params } = c.var
  return ok(c, params.alias ? { gossip: addGossip(c, params.alias) } : { feed: feedItem(addPost(c), world, member) })
})
