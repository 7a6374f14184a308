/*
 * Serves prepared comments for a post in two groups, one for the top and one for between the
 * comments, and an empty list of recommended feeds.
 */
import { Hono } from 'hono'
import { readyComments } from '../../world/readyComments'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'

/** Ready-made comments, and the posts that go with those of the assistant. */
export const aiComments = new Hono<ApiEnv>().basePath('/open/go_gossip_zephrin/external/v2/ai_comment')

aiComments.get('/guide_comments', c => {
  const { content_id, content_type } = c.var.params
  // Only type '2' sets the second argument; a missing type counts like any other.
  const { above, between } = readyComments(Number(content_id), content_type === '2')
  return ok(c, {
    guide_comments_by_position: [
      { position: 'top', comments: above },
      { position: 'cmt_flow', comments: between },
    ],
  })
})

aiComments.get('/rec_feeds', c => ok(c, { feeds: [] }))
