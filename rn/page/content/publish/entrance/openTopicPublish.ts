import { toJson } from '@/core/host/Json'
import type { PageContextValue } from '@/core/page/PageContext'
import { type GossipPublishParams, publish } from '@/page/content/publish/entrance/publish'

interface TopicPost {
  context: Pick<PageContextValue, 'react_id'>
  /** The topic, as the editor names it, and the company in whose circle it lies. */
  dataStore: { $gossip_topics?: unknown; webcid?: number | string }
  resetParams?: GossipPublishParams
}

/** Opens the same editor with a topic that is chosen already. */
export function openTopicPublish({ context, dataStore: { $gossip_topics = [], webcid }, resetParams }: TopicPost) {
  const gossip_topics = typeof $gossip_topics === 'string' ? $gossip_topics : toJson($gossip_topics)
  publish(context.react_id, webcid, { gossip_topics, show_vote: true, ...resetParams })
}
