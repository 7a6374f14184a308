/*
 * Serves the feed of a live room, which is the posts of the one person who speaks there. The room
 * number picks the speaker, and feedPage does the paging and the shaping.
 */
import { Hono } from 'hono'
import { posts } from '../../world/posts/posts'
import type { ApiEnv } from '../ApiEnv'
import { ApiError, ok } from '../reply'
import { feedPage } from './feedEntries'

export const feedLive = new Hono<ApiEnv>().basePath('/open/msg/v5')

/** Who talks in a room, by the room's number. */
const speakers: Record<string, number | undefined> = { 1: 1027, 2: 1037, 3: 1002 }

feedLive.get('/get_live_feeds', c => {
  const { world, params } = c.var
  const speaker = speakers[params.room_id ?? '']
  // An unknown room and a missing room_id end here alike. Room 3, by contrast, lists the posts of
  // 1002.
  if (!speaker) throw new ApiError(30404, '直播已经结束')
  const entries = posts(world)
    .filter(({ author }) => author === speaker)
    .map(({ id }) => ({ post: id }))
  return ok(c, feedPage(c, entries))
})
