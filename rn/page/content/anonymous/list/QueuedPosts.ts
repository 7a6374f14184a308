import { useState } from 'react'
import { isSameId } from '@/core/util/isSameId'
import type { TopicTabFeedListStore } from '@/page/content/anonymous/list/TopicTabFeedListStore'
import type { AddedPosts } from '@/page/content/feed/list/queue/AddedPosts'
import { usePublishQueue } from '@/page/content/feed/list/queue/usePublishQueue'
import type { PublishQueueName } from '@/page/content/publish/publishListeners'
import { circlePublishTarget, publishTargets } from '@/page/content/publish/queue/publishTargets'
import type { Gossip } from '@/page/record/gossip/Gossip'

/** The host's queue for what members write into circles, whichever it is. */
const circleQueues: readonly PublishQueueName[] = [[publishTargets.GossipPublishContainer, circlePublishTarget]]

interface Props {
  store: TopicTabFeedListStore
  topic_id: number | string
}

/** Shows above the posts of a topic what the member has written into it and what waits or has failed, since whenever. */
export function QueuedPosts({ store, topic_id }: Props) {
  const isWrittenHere = ({ topics = [] }: Gossip) => topics.some(({ id }) => isSameId(id, topic_id))
  const [queued] = useState(() => ({
    onPublishTaskAdd: ({ feeds = [] }: AddedPosts) =>
      store.onPublishTaskAdd({ feeds: feeds.filter(post => isWrittenHere(post as Gossip)) }),
    onPublishTaskChange: store.onPublishTaskChange,
    onPublishTaskDelete: store.onPublishTaskDelete,
    // The list takes it from who tells the whole post.
    onPublishTaskSuccess: store.onPublishTaskDelete,
  }))
  usePublishQueue({ store: queued, queues: circleQueues })
  return null
}
