/*
 * Finds the topic a request names and turns a post of either kind into a list record. ownTopic
 * builds on findTopic and adds the check that the member made the topic, so a missing topic fails
 * with 30023 before the 403 can arise.
 */
import type { Context } from 'hono'
import type { AnonymousPost } from '../../world/gossip/gossips'
import type { Post } from '../../world/posts/Post'
import { topics } from '../../world/topics'
import type { ApiEnv } from '../ApiEnv'
import { ApiError } from '../reply'
import { listItem } from './feedItem'
import { gossipRecord } from './gossipRecord'

export type Ask = Context<ApiEnv>

export function findTopic({ var: { world, params } }: Ask, id = params.topic_id ?? params.id) {
  const topic = topics(world).find(topic => String(topic.id) === id)
  if (!topic) throw new ApiError(30023, '话题不存在或已下线')
  return topic
}

/** Of a topic that the member made. */
export function ownTopic(c: Ask) {
  // Passing id makes it win over topic_id here, while findTopic by itself prefers topic_id.
  const topic = findTopic(c, c.var.params.id)
  if (topic.by !== c.var.member.id) throw new ApiError(403, '只有话题的创建者可以这样做')
  return topic
}

/** A post as lists of either kind have it. */
export const topicPostRecord = (post: Post | AnonymousPost, { var: { world, member } }: Ask) =>
  'state' in post ? gossipRecord(post, world, member) : listItem(post, world, member)
