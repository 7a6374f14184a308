import { broadcastOf } from '@/core/events/broadcastOf'
import type { Follow } from '@/core/list/Follow'
import { record } from '@/core/record/record'
import { flag, id, text } from '@/core/record/values'
import { changeById } from '@/core/store/sharedRecord'
import { publishSucceeded } from '@/page/content/publish/publishListeners'
import { writtenTopics } from '@/page/content/publish/queue/publishedFromPage'
import type { GlobalTopic } from '@/page/record/topic/GlobalTopic'
import { JoinStatus } from '@/page/record/topic/JoinStatus'

/** The member has made a topic, or handed one in again. */
export const topicCreated = broadcastOf({
  tag: 'global_topic_created',
  data: record({ id, topic_name: text, webcid: id }),
})

export const broadcastCreateTopic = topicCreated.send

export const topicFollowed = broadcastOf({
  tag: 'global_topic_followed',
  data: record({ id, is_followed: flag }, 'id'),
})

/** A post of the member is online: the topics into which it was written, if any. */
export const topicsPosted = {
  hear: (handler: (topics: readonly { id: number | string }[]) => void) =>
    publishSucceeded.hear(({ gossip_topics }) => {
      const topics = writtenTopics(gossip_topics)
      if (topics.length) handler(topics)
    }),
}

/** Whoever writes into a topic takes part in it. */
export const followJoins: Follow<GlobalTopic> = change =>
  topicsPosted.hear(topics =>
    change(shown => {
      for (const { id } of topics) changeById(shown, id, { join_status: JoinStatus.joined })
    }),
  )
