import {
  delTopicFeedApi,
  delTopTopicFeedApi,
  sendTopicFeedUpdate,
  topTopicFeedApi,
} from '@/page/content/topic/api/topicFeedApi'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { isGossip } from '@/page/record/feed/getCardType'

type Id = number | string

const requests = {
  pin: topTopicFeedApi,
  unpin: delTopTopicFeedApi,
  remove: (topic: Id, post: Id, isGossip: boolean) => delTopicFeedApi(topic, [post], isGossip),
}

/** Does something to a post of a topic, and tells all pages that show it. A refusal was a toast already. */
export async function managePost(action: keyof typeof requests, topic: Id, feed: FeedItem) {
  if (feed.id === undefined) return
  const reply = await requests[action](topic, feed.id, isGossip(feed)).catch(() => undefined)
  if (reply) sendTopicFeedUpdate({ id: topic, action, feed })
}
