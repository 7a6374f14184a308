import { toJson } from '@/core/host/Json'
import type { PageContextValue } from '@/core/page/PageContext'
import { type GossipPublishParams, publish } from '@/page/content/publish/entrance/publish'

interface TopicPost {
  context: Pick<PageContextValue, 'react_id'>
  /** The topic, as the editor names it. */
  dataStore: { $gossip_topics?: unknown }
  resetParams?: GossipPublishParams
}

/** Opens the same editor with a topic that is chosen already. */
export function openTopicPublish({ context, dataStore: { $gossip_topics = [] }, resetParams }: TopicPost) {
  const gossip_topics = typeof $gossip_topics === 'string' ? $gossip_topics : toJson($gossip_topics)
  publish(context.react_id, '', { gossip_topics, show_vote: true, ...resetParams })
}
